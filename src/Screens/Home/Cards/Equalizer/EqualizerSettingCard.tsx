import { useLanguage } from '../../../../Localization/messages';
import { EqUtils, isEqV2 } from '../../../../Logics/DeviceSettings/Equalizer/EqUtils';
import { useAppTheme } from '../../../../Logics/Theme/Theme';
import { useConnectedDevice } from '../../../accessors/useConnectedDevice';
import { EasyEqSettingCard } from './EasyEqSettingCard';
import { EqualizerV1SettingCard } from './EqualizerV1SettingCard';
import { EqualizerV2SettingCard } from './EqualizerV2SettingCard';

/** The card of the connected model's kind of equalizer. */
export function EqualizerSettingCard() {
  useAppTheme('EqualizerSettingCard');
  useLanguage();
  const device = useConnectedDevice();
  if (!isEqV2(device)) return <EqualizerV1SettingCard />;
  return EqUtils.supportsEqV2Easy(device) ? <EasyEqSettingCard /> : <EqualizerV2SettingCard />;
}
