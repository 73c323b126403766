import { getDefaultStore } from 'jotai';
import type {
  DeviceModelInfo,
  FlagByFirmware,
  QuickGuideVersion,
  SupportFeatures,
} from '../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { isOffered } from '../../Models/isOffered';
import { KeyTypeId, keyAssignScreenType } from '../../Models/KeyTypes';
import { DeviceModelType } from '../../Models/ProductIds';
import type { ServiceType } from '../../Models/ServiceType';
import { isAndroid, isIOS } from '../../Utils/Platform';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { KnownDevices } from '../ConnectionManager/KnownDevices';
import { enableUpdateForAllModel } from '../DeveloperSettings/DebugFlags';
import { FirmwareVersionState } from '../DeviceSettings/FirmwareVersion/FirmwareVersionState';
import { removePrefix } from './deviceNamePrefix';

type MaybeDevice = NkDevice | null | undefined;

export const primaryFirmware = () => getDefaultStore().get(FirmwareVersionState).primaryVersion;

const featuresOf = (device: MaybeDevice) => device?.modelInfo.supportFeatures;

/** The rule whether a device has a capability: `offers((features) => features.vpSetting)`. */
export const offers =
  (capability: (features: SupportFeatures) => FlagByFirmware | undefined) =>
  (device: MaybeDevice): boolean =>
    !!device && isOffered(capability(device.modelInfo.supportFeatures), primaryFirmware());

// Names

export const getModelName = (productId: number): string =>
  DEVICE_MODEL_INFO_LIST.get(productId)?.modelName ?? '';

/** The name under which pictures, FAQ, manuals and guides are filed. */
export const getModelNameForAPI = (modelName: string): string => modelName.replace('-', '_');

/** An advertised name as lists show it; one that the device had to cut ends in an ellipsis. */
export function toShortenedDeviceName(
  name: string,
  { supportFeatures }: DeviceModelInfo,
  keepLr = false,
): string {
  const { brEdrNameMaxLength = 26, leLocalNameMaxLength: cutLength = 19 } = supportFeatures;
  const prefixLength = name.trim().length - removePrefix(name).length;
  const isCut = brEdrNameMaxLength + prefixLength > cutLength && name.length >= cutLength;
  return removePrefix(isCut ? `${name.slice(0, cutLength - 1)}…` : name, keepLr);
}

// Firmware update

export async function canFwUpdate(device: MaybeDevice): Promise<boolean> {
  const version = primaryFirmware();
  if (!device || !Number.isFinite(version)) return false;
  if (await enableUpdateForAllModel()) return true;
  const { fwUpdate, minFwUpdatableVersion = 0 } = device.modelInfo.supportFeatures;
  return !!fwUpdate && version >= minFwUpdatableVersion;
}

/** These earbuds do not work with an iPhone until they are updated. */
export const needForceUpdate = (device: NkDevice): boolean =>
  isIOS() && device.modelType === DeviceModelType.NKP_LUN1 && primaryFirmware() <= 0x1000;

export const supportFwUpdateV2 = (device: MaybeDevice): boolean =>
  featuresOf(device)?.fwUpdateMethod !== 'V1';

export const supportVpUpdate = offers((features) => features.vpUpdate);

// Screens and settings

export const supportKeyAssignType = (device: MaybeDevice): keyAssignScreenType =>
  featuresOf(device)?.keyAssignType?.(primaryFirmware()) ?? keyAssignScreenType.V1;

export const getDeviceKeyTypes = (device: MaybeDevice): readonly KeyTypeId[] =>
  featuresOf(device)?.keyTypes ?? [KeyTypeId.Switch];

export function supportQuickGuideType(device: MaybeDevice): QuickGuideVersion {
  const version = featuresOf(device)?.quickGuideVersion ?? 'NONE';
  return typeof version === 'function' ? version(primaryFirmware()) : version;
}

/** Does not ask whether the secondary bud is there. */
export const needSlaveForSetting = (device: MaybeDevice, service: ServiceType): boolean =>
  device?.modelInfo.needSlaveForSetting?.includes(service) ?? false;

/** Otherwise the volume sliders drive the phone's own volume. */
export const canUseDeviceVolumeControl = (device: MaybeDevice): boolean =>
  !!featuresOf(device)?.volumeLevel &&
  (isAndroid() || isOffered(featuresOf(device)?.multipointManagement, primaryFirmware()));

// Model lists

export const getDeviceModelTypeListForUtility = () => DEVICE_MODEL_INFO_LIST.getProductIdList(true);

/** A model that the user owns is shown in every time zone. */
export const salesRegionByTimezone = (
  { productId, salesRegion }: DeviceModelInfo,
  timezone: string,
): boolean =>
  !salesRegion || salesRegion.includes(timezone) || KnownDevices.isKnownModelType(productId);

export const isDisabledDevice = (device: NkDevice): boolean =>
  device.modelInfo.disableDetection?.() ?? false;
