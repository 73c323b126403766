import { getDefaultStore } from 'jotai';
import { DeviceModelType } from '../../../Models/ProductIds';
import { ServiceType } from '../../../Models/ServiceType';
import { nativeEvents } from '../../../Native/phone';
import { operations } from '../../../Transports/CommandTransport';
import { logDebug, logDebugError } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import { getConnectedDevice, isHeld } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { BudsInfoUtils } from '../../DeviceUtils/BudsInfoUtils';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { removeLrPrefixIfNeed, removePrefix } from '../../DeviceUtils/deviceNamePrefix';
import { resetCell, setAsTold } from '../deviceCells';
import { followSlowDevice, readSetting, supportingDevice } from '../settingAccess';
import { DeviceNameState } from './DeviceNameState';
import { DeviceNameUtils } from './DeviceNameUtils';
import { IosLastChangedName } from './IosLastChangedName';
import { readNameOnAndroid, readNameOnIos, renameStored } from './nameFromPhone';

const store = getDefaultStore();

const getRefDeviceName = () => store.get(DeviceNameState);

store.sub(DeviceNameState, () => logDebug(`DeviceNameState: ${getRefDeviceName()}`));

// An iPhone learns the name of a device that does not answer a name query in its own time.
if (isIOS()) {
  nativeEvents('GaiaV2Module').addListener('deviceNameChanged', ({ device_name }) => {
    const device = getConnectedDevice();
    if (!device || device.modelInfo.supportFeatures.getDeviceName) return;
    setAsTold(DeviceNameState, removePrefix(device_name));
  });
}

function init(): void {
  const device = getConnectedDevice();
  if (!device) return;
  resetCell(DeviceNameState, removePrefix(device.leLocalName ?? device.modelInfo.modelName));
  logDebug('init: DeviceName');
}

const query = () =>
  readSetting(
    operations.getDeviceName,
    offers((features) => features.getDeviceName),
    (name) => {
      setAsTold(DeviceNameState, removeLrPrefixIfNeed(name.trim()));
      return `getDeviceName: ${name}`;
    },
  );

/** For devices that do not answer a name query and whose advertised name was cut. */
async function queryFromGatt(): Promise<void> {
  const device = getConnectedDevice();
  if (!device || device.modelInfo.supportFeatures.getDeviceName || device.isCompleteLeAdvName) {
    return;
  }
  const readName = isIOS() ? readNameOnIos : readNameOnAndroid;
  await readName(device, () => isHeld(device));
}

/** Older devices want spaces after the name. */
function suffixOf({ modelInfo, modelType }: NkDevice): string {
  if (modelInfo.supportFeatures.deviceNameNoNeedSuffix) return '';
  return ' '.repeat(modelType === DeviceModelType.NKP_QEN2 ? 6 : 4);
}

/** Takes a trimmed name that is valid and not too long. The cell changes when the device has it. */
async function mutate(name: string): Promise<void> {
  const device = supportingDevice(operations.setDeviceName, DeviceNameUtils.canChangeDeviceName);
  if (!device) return;
  BudsInfoUtils.throwNoSecondaryErrorIfNeed(device, ServiceType.ChangeName);
  // An iPhone may report the new name before the device has answered.
  const lastChangedName = getRefDeviceName();
  try {
    await device.transport.setDeviceName?.(name + suffixOf(device));
  } catch (error) {
    logDebugError(error);
    void followSlowDevice(device, query, query());
    throw error;
  }
  if (isIOS()) {
    IosLastChangedName.save({ deviceId: device.deviceId, lastChangedName }).catch(logDebugError);
  }
  if (isHeld(device)) {
    setAsTold(DeviceNameState, name);
    renameStored(name);
  }
  logDebug(`setDeviceName: ${name}`);
}

export const DeviceNameFunc = { init, query, queryFromGatt, mutate, getRefDeviceName };
