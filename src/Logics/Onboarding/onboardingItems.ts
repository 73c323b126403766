import { phone } from '../../Native/phone';
import { hasCameraDevice } from '../../Utils/Platform';
import type { PlainRoute } from '../../Utils/RouteName';
import { type DeviceAppSettings, getDeviceAppSetting } from '../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { DeviceColorUtils } from '../DeviceSettings/ColorId/DeviceColorUtils';
import { DeviceColor } from '../DeviceSettings/DeviceColor/DeviceColor';
import { MultipointFunc } from '../DeviceSettings/Multipoint/MultipointFunc';
import { MultipointUtils } from '../DeviceSettings/Multipoint/MultipointUtils';
import { NcPersonalizeFunc } from '../DeviceSettings/NcPersonalize/NcPersonalizeFunc';
import { NcPersonalizeUtils } from '../DeviceSettings/NcPersonalize/NcPersonalizeUtils';
import { VoiceAssistantUtils } from '../DeviceSettings/VoiceAssistant/VoiceAssistantUtils';
import { MisplaceAlertUtils } from '../MisplaceAlert/MisplaceAlertUtils';
import { is360raAndroidOptimized } from '../Rudi360ra/certifiedAndroid';
import { Rudi360raUtils } from '../Rudi360ra/Rudi360raUtils';

export interface OnboardingItem {
  /** Also the route of its step. */
  settingName: PlainRoute;
  isOffered: (device: NkDevice) => boolean | Promise<boolean>;
  /** Never counts as still to be set. */
  isOptional?: boolean;
  /** The device comes with the setting made. */
  isSetAlready?: () => boolean;
  /** In a release that kept no record of the steps. */
  wasPassed: (device: NkDevice) => boolean;
}

const hasKey = (key: keyof DeviceAppSettings) => () => getDeviceAppSetting(key) !== undefined;

/** In the order of the steps. */
export const onboardingItems: readonly OnboardingItem[] = [
  {
    settingName: 'OnboardingDeviceColor',
    isOffered: DeviceColorUtils.isColorSelectModel,
    isOptional: true,
    wasPassed: ({ deviceId }) => !DeviceColor.isFirstSetting(deviceId),
  },
  {
    settingName: 'OnboardingVoiceAssistant',
    isOffered: VoiceAssistantUtils.isSupport,
    isOptional: true,
    wasPassed: hasKey('voiceAssistantGuide'),
  },
  {
    settingName: 'OnboardingNcPersonalize',
    isOffered: NcPersonalizeUtils.isSupport,
    isSetAlready: NcPersonalizeFunc.getRefDidPersonalize,
    wasPassed: hasKey('personalizeGuide'),
  },
  {
    settingName: 'OnboardingRudi360ra',
    isOffered: async (device) =>
      !(await is360raAndroidOptimized()) &&
      Rudi360raUtils.isSupport(device) &&
      (await phone().network.isConnected()) &&
      hasCameraDevice,
    wasPassed: hasKey('rudi360raGuide'),
  },
  {
    settingName: 'OnboardingMultipoint',
    isOffered: MultipointUtils.isSupportState,
    isSetAlready: MultipointFunc.getRefIsMultipointEnabled,
    wasPassed: hasKey('multipointGuide'),
  },
  {
    settingName: 'OnboardingMisplaceAlert',
    isOffered: MisplaceAlertUtils.isSupport,
    wasPassed: hasKey('misplaceAlertGuide'),
  },
];
