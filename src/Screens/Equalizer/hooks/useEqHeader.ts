import { messages } from '../../../Localization/messages';
import { useHeaderBack } from '../../Base/useHeaderBack';
import { useHeaderTitle } from '../../Base/useHeaderTitle';

/** The title of all equalizer screens, beside a back button with an action of the screen's own. */
export function useEqHeader(onPressBack: () => void): void {
  useHeaderTitle(messages.FU_CU_11);
  useHeaderBack(onPressBack);
}
