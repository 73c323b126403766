/** Developers slow the connection down or make it fail, to see its screens. */
import {
  isEnabledConnectionDelayMode,
  isEnabledConnectionFailureMode,
  isEnabledDetectionFailureMode,
} from '../DeveloperSettings/DebugFlags';

let synchronizingDelay: number | undefined;

export const developerSwitches = {
  /** Milliseconds before detection begins. */
  get DETECTION_DELAY() {
    return isEnabledDetectionFailureMode() ? 3000 : 0;
  },
  get DETECTION_FAILURE_TEST() {
    return isEnabledDetectionFailureMode();
  },
  /** Milliseconds before each try. */
  get CONNECTION_DELAY() {
    if (isEnabledConnectionDelayMode()) return 6000;
    return isEnabledConnectionFailureMode() ? 1000 : 0;
  },
  get CONNECTION_FAILURE_TEST() {
    return isEnabledConnectionFailureMode();
  },
  /** Milliseconds before the settings are read; set once per run of the app. */
  get SYNCHRONIZING_DELAY() {
    synchronizingDelay ??= isEnabledConnectionDelayMode() ? 6000 : 0;
    return synchronizingDelay;
  },
};

/** For builds of developers; all off in a release. */
export const buildSwitches = {
  /** Known devices are looked for, but not taken. */
  DETECTION_FORCE_UNKNOWN: false,
  /** Only the scan finds devices. */
  DETECTION_FORCE_BLE: false,
  /** The pick list also offers devices whose name is not that of an audio route. */
  DISABLE_BLE_NAME_FILTER_IOS: false,
  SYNCHRONIZING_FAILURE_TEST: false,
  SYNCHRONIZING_DISCTONNECTION_TEST: false,
};
