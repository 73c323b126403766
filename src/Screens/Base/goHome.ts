import { includesStack, navigate } from '../../Utils/navigation';

/** To the home of the moment: during a call that is the calling home, above the usual one. */
export const goHome = () => navigate(includesStack('CallingHome') ? 'CallingHome' : 'DeviceHome');
