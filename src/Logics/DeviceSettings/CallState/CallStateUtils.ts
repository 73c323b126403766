import { offers } from '../../DeviceUtils/DeviceUtils';

export const CallStateUtils = { canGetCallState: offers((features) => features.callState) };
