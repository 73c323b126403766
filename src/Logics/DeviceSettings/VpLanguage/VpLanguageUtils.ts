import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';

export const VpLanguageUtils = {
  isSupportVpSwitch: offers((features) => features.vpSwitch),
  supportVpSwitchLanguage: (device: NkDevice | null | undefined) =>
    device?.modelInfo.supportFeatures.vpSwitchLanguage?.() ?? [],
};
