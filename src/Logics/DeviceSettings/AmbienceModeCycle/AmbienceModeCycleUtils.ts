import { offers } from '../../DeviceUtils/DeviceUtils';

export const canSetAmbienceModeCycle = offers((features) => features.ambienceModeCycle);
