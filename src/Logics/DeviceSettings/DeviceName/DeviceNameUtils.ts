import { isPrintableAscii } from '../../../Utils/Converters';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { removeLrPrefixIfNeed, removePrefix } from '../../DeviceUtils/deviceNamePrefix';

const USUAL_MAX_LENGTH = 26;

const offersRenaming = offers((features) => features.deviceNameSetting);

export const DeviceNameUtils = {
  canChangeDeviceName: (): boolean => offersRenaming(getConnectedDevice()),
  getMaxLength: (): number =>
    getConnectedDevice()?.modelInfo.supportFeatures.brEdrNameMaxLength ?? USUAL_MAX_LENGTH,
  isValidName: (name: string): boolean =>
    [...name].every((character) => isPrintableAscii(character.charCodeAt(0))),
  removePrefix,
  removeLrPrefixIfNeed,
};
