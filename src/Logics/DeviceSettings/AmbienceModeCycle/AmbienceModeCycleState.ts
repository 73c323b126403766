import { AmbienceModeCycle } from '../../../Models/DeviceSettingTypes';
import { deviceCell } from '../deviceCells';

/** The modes that the ambience key steps through. */
export const AmbienceModeCycleState = deviceCell<AmbienceModeCycle>(AmbienceModeCycle.UNSPECIFIED);
