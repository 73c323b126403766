import { messages } from '../../Localization/messages';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { BudsTimerUtils } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerUtils';

/** A timer's sound is an index into these. */
export const alarmSoundLabels = (): string[] =>
  BudsTimerUtils.getAlarmSoundLabels(getConnectedDevice()) ??
  [1, 2, 3].map((number) => ` ${messages.SOUNDLABEL} ${number}`);
