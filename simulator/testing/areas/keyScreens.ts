/** For tests of the screens about keys and voice assistants. */
import { fireEvent, screen } from '@testing-library/react-native';
import { type DeviceRecord, type KeyEntry, merge, type Patch } from '../../devices/DeviceRecord';
import { modelByCode, newRecord } from '../../devices/newRecord';
import { after } from '../after';
import { phone } from '../phone';
import { openScreen } from '../screen';

/** Long enough for a silent device to miss a write and the question after it. */
export const SILENCE_MS = 20_000;

/** The last of those that show this text. */
export const tap = (text: string | RegExp, ms?: number) =>
  after(() => fireEvent.press(screen.getAllByText(text).at(-1) ?? screen.getByText(text)), ms);

export const press = (role: 'button' | 'radio' | 'checkbox', name: string | RegExp, ms?: number) =>
  after(() => fireEvent.press(screen.getByRole(role, { name })), ms);

export const goBack = () => press('button', 'Back');

/** All that the screen in front says, without the long notes. */
export const shownTexts = () =>
  screen
    .getAllByText(/./)
    .map(({ props }) => String(props.children))
    .filter((text) => !text.trim().endsWith('.'))
    .join(' | ');

/** Opens a row of the customize menu, for a device with its factory keys that the app has not seen yet. */
export async function openFromMenu(row: string, code: string, patch: Patch<DeviceRecord> = {}) {
  const { keys, voice, ambience, firmware, buds } = newRecord(modelByCode(code));
  const factory: Patch<DeviceRecord> = { keys, voice, ambience, firmware, buds };
  for (const key of phone.storage.keys()) {
    if (key.startsWith('DEVICE_APP_SETTINGS_')) phone.storage.remove(key);
  }
  phone.foreground();
  phone.facilities.shown.opened = [];
  const { device } = await openScreen('Customize', code, merge(factory, patch));
  if (screen.queryByText('System')) await tap('System');
  await tap(row);
  return device;
}

function entriesIn(bytes: number[]): KeyEntry[] {
  const [operation, state, assigned, ...rest] = bytes;
  if (operation === undefined || state === undefined || assigned === undefined) return [];
  return [{ operation, state, function: assigned }, ...entriesIn(rest)];
}

/** The keys written since the last call, such as "L button: 33/1=19" for state/operation=function. */
export function takeKeyWrites(): string[] {
  const line = (bud: unknown, keyType: unknown, entries: KeyEntry[]) => {
    const slots = entries.map((entry) => `${entry.state}/${entry.operation}=${entry.function}`);
    return `${bud ? 'R' : 'L'} ${keyType ? 'button' : 'touch'}: ${slots.join(' ')}`;
  };
  return phone.calls.splice(0).flatMap(({ module, method, args }) => {
    if (method === 'setKeyAssignSettings') return line(args[0], args[1], args[2] as KeyEntry[]);
    if (!['GaiaV3Module 112/46', 'AirohaModule 112/35'].includes(`${module} ${args[0]}/${args[1]}`))
      return [];
    const [, bud, keyType, ...bytes] = args[2] as number[];
    return line(bud, keyType, entriesIn(bytes));
  });
}
