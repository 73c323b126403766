import { atom } from 'jotai';
import { AmbienceModeCycle } from '../../../Models/DeviceSettingTypes';

/** The modes that the ambience key steps through. */
export const AmbienceModeCycleState = atom<AmbienceModeCycle>(AmbienceModeCycle.UNSPECIFIED);
