import { logDebug, logDebugError } from '../../Utils/log';
import {
  getCurrentScreenName,
  includesStack,
  popTo,
  popToTop,
  replace,
} from '../../Utils/navigation';
import type { PlainRoute, RouteName } from '../../Utils/RouteName';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { AppStatus } from '../AppManager/AppStatusState';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { enableUpdateForAllModel } from '../DeveloperSettings/DebugFlags';
import { CallStateFunc } from '../DeviceSettings/CallState/CallStateFunc';
import { needForceUpdate } from '../DeviceUtils/DeviceUtils';
import { OnboardingFunc } from '../Onboarding/OnboardingFunc';
import type { ConnectionManagerContext } from './ConnectionManagerContext';
import { ConnectionStatusFunc } from './ConnectionStatus/ConnectionStatusFunc';
import type { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';

const screensFollow = () => AppStatusFunc.getRefStatus() === AppStatus.ACTIVE;

async function chooseHome(device: NkDevice): Promise<PlainRoute> {
  const isInCall = CallStateFunc.getRefCallIsActive();
  if (device.modelInfo.isHs || isInCall) {
    OnboardingFunc.recallShouldSetList();
    return 'DeviceHome';
  }
  if (needForceUpdate(device) && !(await enableUpdateForAllModel())) {
    logDebug('push to ForceFwUpdate');
    return 'ForceFwUpdate';
  }
  const open = await OnboardingFunc.initOnboardingList(device);
  return open.length > 0 ? 'Onboarding' : 'DeviceHome';
}

/** The device is ready: whatever fails here must not keep the user on "Synchronizing…" for good. */
const homeOf = (device: NkDevice): Promise<PlainRoute> =>
  chooseHome(device).catch((error: unknown) => {
    logDebugError(error);
    return 'DeviceHome';
  });

/** Any of them may be in front when the device is ready, since none follows the status under the menu. */
const ON_THE_WAY: readonly string[] = [
  'BluetoothPermissionAlert',
  'BluetoothOffAlert',
  'GpsOffAlert',
  'NoA2dpConnection',
  'DeviceDetection',
  'DetectionFailure',
  'DeviceConnection',
  'ConnectionFailure',
] satisfies RouteName[];

async function showHome(): Promise<void> {
  const device = getConnectedDevice();
  if (!device) return;
  if (device.modelInfo.forceCommandTest) {
    replace('SendNkCommand');
    return;
  }
  const change = ConnectionStatusFunc.getRefChanges();
  const route = await homeOf(device);
  // While the choice waited, the device may have gone, or new screens have begun with their splash.
  if (change !== ConnectionStatusFunc.getRefChanges() || !screensFollow()) return;
  if (!includesStack(route)) {
    // A menu that was opened meanwhile goes too: replaced alone, it would leave the greeting below the home.
    popToTop();
    replace(route);
  }
  // A tap that ended just after the link had gone has opened a screen, and so kept the home below.
  else if (ON_THE_WAY.includes(getCurrentScreenName())) popTo(route);
}

const showConnecting = (connectingDevice: NkDevice | null) => {
  if (connectingDevice) replace('DeviceConnection', { connectingDevice });
};

type Show = (context: ConnectionManagerContext) => void;

const screens: Readonly<Record<ConnectionStatus, Show>> = {
  NOT_PERMITTED: () => replace('BluetoothPermissionAlert'),
  BT_OFF: () => {
    popToTop();
    replace('BluetoothOffAlert');
  },
  GPS_OFF: () => replace('GpsOffAlert'),
  NO_A2DP_CONNECTION: () => replace('NoA2dpConnection'),
  DETECTING_MODEL_TYPE: () => replace('DeviceDetection'),
  CONNECTING: ({ connectingDevice }) => showConnecting(connectingDevice),
  SYNCHRONIZING: () => showConnecting(getConnectedDevice()),
  SYNCHRONIZED: () => {
    showHome().catch(logDebugError);
  },
  DETECTION_FAILURE: () => replace('DetectionFailure'),
  DETECTION_SUSPENDED: () => replace('DetectionFailure', { isShowSupportList: true }),
  CONNECTION_FAILURE: ({ connectionErrorInfo }) =>
    replace('ConnectionFailure', { errorInfo: connectionErrorInfo }),
  DISCONNECTED: popToTop,
  // Android has built the screens anew meanwhile, and the end of a pause shows none.
  PAUSED: () => {
    if (getCurrentScreenName() === 'Splash') replace('DeviceHome');
  },
};

/** Shows the screen of the current status, while the app lets its screens follow the connection. */
export function navigateByStatus(context: ConnectionManagerContext): void {
  const status = ConnectionStatusFunc.getRefStatus();
  if (screensFollow()) screens[status](context);
}
