/** The platform and time zone of this phone, fixed for the life of the process. */
import { phone } from './phone';

export const isIOS = phone().os === 'ios';
export const timezone = phone().locale.timeZone;
