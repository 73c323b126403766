import { isIOS } from '../../../Utils/Platform';

/** How much wider than its track the platform's slider is. */
export const trackMargins = (): number => (isIOS() ? 16 : 30);

export const trackProps = {};
