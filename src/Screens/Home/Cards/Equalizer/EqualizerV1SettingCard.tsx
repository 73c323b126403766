import { Spacer } from '../../../../Components/Spacer';
import { logDeviceEvent } from '../../../../Logics/Analytics/logAnalyticsEvent';
import { EqUtils } from '../../../../Logics/DeviceSettings/Equalizer/EqUtils';
import { assert } from '../../../../Utils/log';
import { useConnectedDevice } from '../../../accessors/useConnectedDevice';
import { useLoadingOverlayWhile } from '../../../Base/useLoadingOverlay';
import { usePresetEq } from '../../../Equalizer/hooks/usePresetEq';
import { GainBars } from '../../../Equalizer/parts/EqThumbnail';
import { EqualizerSettingCardBase } from './EqualizerSettingCardBase';

export function EqualizerV1SettingCard() {
  const device = useConnectedDevice();
  const { preset, setPreset, nameOf, currentGains, needShowLoading } = usePresetEq();
  useLoadingOverlayWhile(needShowLoading);

  const step = (by: number, method: string) => async () => {
    const banks = device?.modelInfo.supportFeatures.eqInfo ?? [];
    const place = banks.findIndex(({ bank }) => bank === preset?.bank);
    const next = banks.at((place + by) % banks.length);
    assert(place >= 0 && next, 'Invalid EQ Bank number');
    if (!(await setPreset(next))) return;
    logDeviceEvent('SetEqV1OnHome', { preset: next.name, method });
  };

  return (
    <EqualizerSettingCardBase
      presetIcon={
        EqUtils.supportsOnlyPresetEq(device) ? (
          <Spacer size={32} />
        ) : (
          <GainBars gains={currentGains} />
        )
      }
      presetTitle={preset ? nameOf(preset) : ''}
      onPressPrev={step(-1, 'prev')}
      onPressNext={step(1, 'next')}
    />
  );
}
