import { messages } from '../../../Localization/messages';
import { AmbienceModeCycle } from '../../../Models/DeviceSettingTypes';

/** What the ambience key does under this cycle. */
export function getAmbienceDescription(cycle: AmbienceModeCycle): string {
  switch (cycle) {
    case AmbienceModeCycle.OFF_HT:
      return messages.GU_AMB_NOTE_HT_OFF;
    case AmbienceModeCycle.NC_OFF:
      return messages.GU_AMB_NOTE_NC_OFF;
    case AmbienceModeCycle.NC_HT:
      return messages.GU_AMB_NOTE_NC_HT;
    default:
      return messages.GU_AMB_NOTE;
  }
}
