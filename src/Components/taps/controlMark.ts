/** On a phone, a touched view tells only its id, its parent and its text: controls are known by their id. */
import { useId } from 'react';
import type { HostInstance } from 'react-native';
import { BACK, type Control } from '../../Utils/oneTap';
import { testId } from '../testId';

const MARK = 'control ';

interface Named {
  role?: string | undefined;
  'aria-label'?: string | undefined;
  testID?: string | undefined;
}

/** The id of a control, with what it is called. */
export function useControlMark({ role, 'aria-label': label, testID }: Named): string {
  return [MARK, useId(), role, label, testID].join(' ');
}

export function controlAround(touched: HostInstance): Control {
  type Around = HostInstance['parentElement'];
  for (let element: Around = touched; element; element = element.parentElement) {
    const { id, textContent: name } = element;
    if (id.startsWith(MARK)) return { identity: id.endsWith(testId.back) ? BACK : id, name };
  }
  return { identity: touched, name: '' };
}
