import { getDefaultStore } from 'jotai';
import { logDebug } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { removeLrPrefixIfNeed, removePrefix } from '../../DeviceUtils/deviceNamePrefix';
import { readSetting } from '../settingAccess';
import { DeviceNameState } from './DeviceNameState';
import { readNameOnAndroid, readNameOnIos } from './nameFromPhone';

const store = getDefaultStore();

function init(): void {
  const device = getConnectedDevice();
  if (!device) return;
  store.set(DeviceNameState, removePrefix(device.leLocalName ?? device.modelInfo.modelName));
  logDebug('init: DeviceName');
}

const query = () =>
  readSetting(
    'getDeviceName',
    offers((features) => features.getDeviceName),
    (name) => {
      store.set(DeviceNameState, removeLrPrefixIfNeed(name.trim()));
      return `getDeviceName: ${name}`;
    },
  );

/** For devices that do not answer a name query and whose advertised name was cut. */
async function queryFromGatt(): Promise<void> {
  const device = getConnectedDevice();
  if (!device || device.modelInfo.supportFeatures.getDeviceName || device.isCompleteLeAdvName) {
    return;
  }
  if (isIOS()) await readNameOnIos(device);
  else {
    await readNameOnAndroid(device, () => getConnectedDevice()?.transport === device.transport);
  }
}

export const DeviceNameFunc = {
  init,
  query,
  queryFromGatt,
  getRefDeviceName: () => store.get(DeviceNameState),
};
