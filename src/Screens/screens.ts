import type { Screens } from '../Navigation/MainNavigation';
import { onFirstUse } from '../Utils/onFirstUse';
import { AppSetupScreen } from './AppSetup/AppSetupScreen';
import { AppSetupUpdatedScreen } from './AppSetup/AppSetupUpdatedScreen';
import { DeviceHomeScreen } from './Home/DeviceHomeScreen';
import { BluetoothOffAlertScreen } from './StartFlow/BluetoothOffAlertScreen';
import { BluetoothPermissionAlertScreen } from './StartFlow/BluetoothPermissionAlertScreen';
import { ConnectionFailureScreen } from './StartFlow/ConnectionFailureScreen';
import { DetectionFailureScreen } from './StartFlow/DetectionFailureScreen';
import { DeviceConnectionScreen } from './StartFlow/DeviceConnectionScreen';
import { DeviceDetectionScreen } from './StartFlow/DeviceDetectionScreen';
import { GpsOffAlertScreen } from './StartFlow/GpsOffAlertScreen';
import { NoA2dpConnectionScreen } from './StartFlow/NoA2dpConnectionScreen';
import { SplashScreen } from './StartFlow/SplashScreen';

/**
 * The screen of each route; a screen joins the app with its line here. One that few users open, or that
 * brings a large library, comes on first use: `lazy(() => import('./…'))`.
 */
export const screens: Screens = onFirstUse<Screens>({
  Splash: () => SplashScreen,

  AppSetup: () => AppSetupScreen,
  AppSetupUpdated: () => AppSetupUpdatedScreen,

  BluetoothPermissionAlert: () => BluetoothPermissionAlertScreen,
  BluetoothOffAlert: () => BluetoothOffAlertScreen,
  GpsOffAlert: () => GpsOffAlertScreen,
  NoA2dpConnection: () => NoA2dpConnectionScreen,
  DeviceDetection: () => DeviceDetectionScreen,
  DetectionFailure: () => DetectionFailureScreen,
  DeviceConnection: () => DeviceConnectionScreen,
  ConnectionFailure: () => ConnectionFailureScreen,

  DeviceHome: () => DeviceHomeScreen,
});
