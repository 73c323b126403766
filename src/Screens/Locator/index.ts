/** The screens of locator and alert come in one script, on first use. */
export { MisplaceAlertSettingScreen } from '../MisplaceAlert/MisplaceAlertSettingScreen';
export { LocatorListScreen } from './LocatorListScreen';
export { LocatorSettingScreen } from './LocatorSettingScreen';
export { LocatorMapScreen } from './Map/LocatorMapScreen';
export { NotificationSettingScreen } from './NotificationSettingScreen';
