import { nativeEvents, phone } from '../../../Native/phone';
import { listenFor } from '../../../Utils/BackgroundTimer';
import { BluetoothManagerAndroid } from '../../../Utils/BluetoothManagerAndroid';
import { DeviceDisconnectedEvent } from '../../../Utils/Constants';
import { eventBus } from '../../../Utils/events';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { isAuthorizedBluetoothPermission } from '../../Permissions/Permissions';
import { type ConnectionManagerContext, isNoAudioConnection } from '../ConnectionManagerContext';
import type { ConnectionManager } from '../ConnectionManagerFunc';
import { ConnectionStatusFunc } from '../ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../ConnectionStatus/ConnectionStatusState';
import {
  getIsDisconnected,
  onAppDisconnected,
  pauseConnectionManager,
  resumeConnectionManager,
} from '../commonHooks';
import { navigateByStatus } from '../navigateByStatus';
import { reconnectAndSync } from '../reconnectAndSync';
import { currentRun, setConnectionStatusEventCallbacks } from '../statusHandlers';
import { getA2dpDevices, getLeaDevices } from './audioLinks';
import { connectionStatusCallbacks } from './connectionStatusCallbacks';
import {
  onA2dpConnected,
  onA2dpDisconnected,
  onBtStatusChanged,
  onGpsSettingChanged,
  onLeaConnected,
  onLeaDisconnected,
} from './linkEvents';

const { BT_OFF, DETECTING_MODEL_TYPE, NOT_PERMITTED, NO_A2DP_CONNECTION } = ConnectionStatus;

let context: ConnectionManagerContext | undefined;

/** Finds out where to begin, unless the event of a link is quicker. */
async function checkSettingAndChangeStatus(target: ConnectionManagerContext): Promise<void> {
  logDebug('checkSettingAndChangeStatus: START');
  const run = currentRun();
  if (!(await isAuthorizedBluetoothPermission())) {
    ConnectionStatusFunc.setStatus(NOT_PERMITTED);
    return;
  }
  logDebug('checkSettingAndChangeStatus: Bluetooth Permission is authorized');
  target.isBtOff = !(await BluetoothManagerAndroid.isOn());
  if (target.isBtOff) {
    ConnectionStatusFunc.setStatus(BT_OFF);
    return;
  }
  logDebug('checkSettingAndChangeStatus: Bluetooth setting is enabled');
  await getLeaDevices(target);
  logDebug('checkSettingAndChangeStatus: getLeaDevices');
  await getA2dpDevices(target);
  logDebug('checkSettingAndChangeStatus: getA2dpDevices');
  run.moveTo(isNoAudioConnection(target) ? NO_A2DP_CONNECTION : DETECTING_MODEL_TYPE);
}

/** The permission may have been given in the system settings. */
async function onForeground(target: ConnectionManagerContext): Promise<void> {
  if (ConnectionStatusFunc.getRefStatus() === NOT_PERMITTED) {
    await checkSettingAndChangeStatus(target);
  }
}

/** For the life of the process. */
function listenToPhone(target: ConnectionManagerContext): void {
  const bluetooth = BluetoothManagerAndroid;
  const caught = (handling: Promise<void>) => void handling.catch(logDebugError);
  bluetooth.setOnA2dpConnected((link) => onA2dpConnected(target, link));
  bluetooth.setOnLeaConnected((link) => onLeaConnected(target, link));
  bluetooth.setOnA2dpDisconnected((link) => caught(onA2dpDisconnected(target, link)));
  bluetooth.setOnLeaDisconnected((link) => caught(onLeaDisconnected(target, link)));
  bluetooth.setOnStatusChange(() => caught(onBtStatusChanged(target)));
  eventBus.on(DeviceDisconnectedEvent, () => caught(onAppDisconnected(target)));
  nativeEvents('CommonModule').addListener('locationStatusChanged', () =>
    caught(onGpsSettingChanged()),
  );
  phone().app.addListener((state) => {
    if (state === 'active') caught(onForeground(target));
  });
}

async function startConnectionManagerAndroid(target: ConnectionManagerContext): Promise<void> {
  if (target.didStarted) {
    logDebug('ConnectionManager is already started');
    return;
  }
  context = target;
  target.didStarted = true;
  listenToPhone(target);
  setConnectionStatusEventCallbacks(target, connectionStatusCallbacks);
  await checkSettingAndChangeStatus(target);
}

/** A device that plays over LE Audio alone has no such link. */
async function waitForA2dpConnectionAndroid(timeoutMs: number): Promise<void> {
  logDebug('waitForA2dpConnection');
  const device = getConnectedDevice();
  if (!device) throw new Error('waitForA2dpConnection: connected device is null');
  const { connectionId } = device;
  if (context?.a2dpDevices.some(({ address }) => address === connectionId)) {
    logDebug('waitForA2dpConnection: a2dp device is already connected');
    return;
  }
  await listenFor<void>(
    (end) => {
      const subscription = BluetoothManagerAndroid.setOnA2dpConnected(({ address }) => {
        if (address !== connectionId) return;
        logDebug('waitForA2dpConnection: a2dp device is connected');
        end();
      });
      return () => subscription.remove();
    },
    timeoutMs,
    () => Promise.reject(new Error('waitForA2dpConnection: timeout')),
  );
}

export const connectionManagerAndroid: ConnectionManager = {
  start: startConnectionManagerAndroid,
  pause: pauseConnectionManager,
  resume: () => {
    if (context) resumeConnectionManager(context).catch(logDebugError);
  },
  reconnect: reconnectAndSync,
  isDisconnected: getIsDisconnected,
  waitForA2dpConnection: waitForA2dpConnectionAndroid,
  navigate: navigateByStatus,
};
