import type { BackButtonOption } from '../Base/useAndroidBackButton';
import { useScreenBase } from '../Base/useScreenBase';

/** What the screens of the way to the device begin with; `action` is that of Android's back key. */
export function useStartScreen(
  action: BackButtonOption['action'],
  customActionFunc?: () => void,
): void {
  useScreenBase({ backButtonOption: { action, ...(customActionFunc && { customActionFunc }) } });
}
