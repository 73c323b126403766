/** What a screen reader finds on the screen, by the props that reach the kit's native side. */
import type { TestInstance } from 'test-renderer';
import { phone } from './phone';

type View = TestInstance;

/** Of each property the one that the phone goes by. */
const isHidden = ({ props }: View): boolean =>
  phone.os === 'ios'
    ? props.accessibilityElementsHidden === true
    : props.importantForAccessibility === 'no-hide-descendants';

const isField = ({ type }: View) => type === 'TextInput';
const isSwitch = ({ type }: View) => /Switch$/.test(type);
/** Drawn by the test kit, which takes a name as the app gives it. */
const isMocked = (view: View) => isField(view) || view.type === 'Image';

const labelOf = (view: View): string | undefined =>
  view.props.accessibilityLabel || (isMocked(view) && view.props['aria-label']);

function spokenName(view: View | string): string {
  if (typeof view === 'string') return view;
  if (isHidden(view)) return '';
  return labelOf(view) || view.children.map(spokenName).join(' ').trim();
}

/** Android's readers also stop at whatever a keyboard reaches. */
const isStop = (view: View) =>
  view.props.accessible === true ||
  (phone.os === 'android' && view.props.focusable === true) ||
  isField(view) ||
  isSwitch(view);

/** The user can do something with it. */
const isControl = (view: View) =>
  isStop(view) &&
  !view.props.accessibilityState?.disabled &&
  (isField(view) ||
    isSwitch(view) ||
    'onClick' in view.props ||
    'onAccessibilityAction' in view.props);

function faultsOf(view: View): string[] {
  const { role, accessibilityRole, accessibilityValue, ...props } = view.props;
  const kind = role ?? accessibilityRole;
  const isTurned = kind === 'slider' || kind === 'adjustable';
  const takesSteps = phone.os === 'ios' || props.accessibilityActions?.length === 2;
  return [
    isStop(view) && !spokenName(view) && 'has no name',
    // An iPhone does not know the newer word.
    isTurned && !(kind === 'adjustable' && takesSteps) && 'cannot be turned',
    isTurned && !accessibilityValue?.text && 'does not say its value',
  ].filter((fault) => fault !== false);
}

/** All that is wrong with what the reader can reach. */
export function readerFaults(root: View): string[] {
  const faults: string[] = [];
  const visit = (view: View | string, around?: View) => {
    if (typeof view === 'string' || isHidden(view)) return;
    const name = spokenName(view) || view.props.testID || view.type;
    faults.push(...faultsOf(view).map((fault) => `"${name}" ${fault}`));
    // An iPhone takes an element for one thing, with all that lies in it.
    if (around && phone.os === 'ios' && isControl(view)) {
      faults.push(`"${name}" is out of reach in "${spokenName(around)}"`);
    }
    for (const child of view.children) visit(child, isStop(view) ? view : around);
  };
  visit(root);
  return faults;
}
