import { messages } from '../../../Localization/messages';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EqUtils, isEqV1, isEqV2 } from '../../../Logics/DeviceSettings/Equalizer/EqUtils';
import { int16HighByte } from '../../../Utils/Converters';
import {
  useEqAppParameterId,
  useEqCurrentBank,
  useEqCurrentNickname,
  useEqIsEnabled,
} from '../../accessors/useEq';

/** Names the equalizer's setting in menus and on cards, such as "ON : Bass Boost". */
export function useEqNameString(): string {
  const bank = useEqCurrentBank();
  const isEnabled = useEqIsEnabled();
  const presetId = int16HighByte(useEqAppParameterId());
  const nickname = useEqCurrentNickname() ?? messages.ORIGINAL_EQ;
  const device = getConnectedDevice();

  if (isEqV1(device)) {
    const info = EqUtils.getEqV1BankInfo(bank);
    return info?.type === 'Customize' ? nickname : (info?.name ?? messages.ORIGINAL_EQ);
  }
  if (!isEqV2(device)) return '';
  if (!isEnabled) return messages.OP_18;
  const presets = device?.modelInfo.supportFeatures.easyEqPresets?.();
  const name = EqUtils.supportsEqV2Easy(device)
    ? presets?.find((preset) => preset.presetId === presetId)?.name
    : nickname;
  return name === undefined ? messages.OP_17 : `${messages.OP_17} : ${name}`;
}
