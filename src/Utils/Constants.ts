/** Values that several areas share. */
export { isIOS, timezone } from '../Native/facts';

// Keys of the key-value storage
export const DidShowPresetInfo = 'DidShowPresetInfo';
export const FirebaseAnalyticsCollectionEnabled = 'FirebaseAnalyticsCollectionEnabled';
export const TapHomeTryTimes = 'TapHomeTryTimes';
export const LastConnectedDeviceID = 'LastConnectedDeviceID';

// Names on the event bus; neither event carries data
export const DeviceDisconnectedEvent = 'DeviceDisconnectedEvent';
export const FwUpdateNetworkErrorEvent = 'FwUpdateNetworkErrorEvent';

export const DEFALUT_COMMAND_TIMEOUT_MS = 5000;

export const NavigationTitleFontSize = 16;
export const QuickGuideTitleFontSize = 18;
export const SemiBoldFontWeight = '600';
/** A window lower than this counts as a small display. */
export const SmallDiaplayTH = 570;

export const BackgroundLightGray = '#F1F4F4';
/** @kept Of the maker's palette. */
export const LightGray = '#EFF2F2';
/** @kept Of the maker's palette. */
export const LineColor = 'rgb(197,205,205)';

/** The Bluetooth name of a left earbud that is linked on its own for a firmware update. */
export const NK_RESERVED = 'NK_Reserved';

/** The picture of each key-assign mode, by mode index. */
export const KeyAssignImages = ['keyassign_A', 'keyassign_B', 'keyassign_C'] as const;

export const APP_TITLE = 'Norvek | Quellin';
