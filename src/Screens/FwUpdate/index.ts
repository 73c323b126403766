/** These come on first use, so that the five ways to update stay out of the app's start. */

export { FirmwareUpdateNotificationBar } from './FirmwareUpdateNotificationBar';
export { ForceUpdateScreen } from './ForceUpdateScreen';
export { VpSwitchScreen } from './VpSwitchScreen';
export { VpUpdateIndexScreen } from './VpUpdateIndexScreen';
export { VpUpdateScreen } from './VpUpdateScreen';
