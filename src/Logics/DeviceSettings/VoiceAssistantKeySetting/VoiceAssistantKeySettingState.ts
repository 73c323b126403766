import { BudId, KeyTypeId } from '../../../Models/KeyTypes';
import { deviceCell } from '../deviceCells';

/** Nobody, Google's assistant or Amazon's. */
export type KeyAssistant = 'None' | 'GAA' | 'AMA';

/** The key that is handed to a voice assistant. */
export interface VoiceAssistantKeySetting {
  readonly bud: BudId;
  readonly key: KeyTypeId;
  readonly value: KeyAssistant;
}

export const VoiceAssistantKeySettingState = deviceCell<VoiceAssistantKeySetting>({
  bud: BudId.R,
  key: KeyTypeId.Switch,
  value: 'None',
});
