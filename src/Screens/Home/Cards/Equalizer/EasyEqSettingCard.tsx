import { messages } from '../../../../Localization/messages';
import { logDeviceEvent } from '../../../../Logics/Analytics/logAnalyticsEvent';
import { useLoadingOverlayWhile } from '../../../Base/useLoadingOverlay';
import { PresetPicture } from '../../../Equalizer/Easy/PresetPicture';
import { useEasyEq } from '../../../Equalizer/hooks/useEasyEq';
import { GainBars } from '../../../Equalizer/parts/EqThumbnail';
import { EqualizerSettingCardBase } from './EqualizerSettingCardBase';

const FLAT = [0, 0, 0, 0, 0];

const report = (method: string, preset: string, isEnabled: boolean) =>
  logDeviceEvent('SetEasyEqOnHome', { preset, isEnabled, method });

export function EasyEqSettingCard() {
  const eq = useEasyEq();
  useLoadingOverlayWhile(eq.isLoading);

  // A new device may play its original sound, which is none of the presets.
  const isChosen = eq.presetList.some(({ presetId }) => presetId === eq.currentPresetId);
  const preset = eq.currentPresetData;

  async function toggle(on: boolean): Promise<void> {
    await (on ? eq.enable() : eq.disable());
    report('toggle', isChosen ? preset.name : messages.OP_18, on);
  }

  const step = (by: 1 | -1) => async () => {
    await (by > 0 ? eq.setNextPreset() : eq.setPrevPreset());
    report(by > 0 ? 'next' : 'prev', eq.neighbour(by).name, eq.isEnabled);
  };

  return (
    <EqualizerSettingCardBase
      isEnabled={eq.isEnabled}
      onPressOnOff={toggle}
      presetIcon={isChosen ? <PresetPicture preset={preset} /> : <GainBars gains={FLAT} />}
      presetTitle={isChosen ? preset.name : messages.ORIGINAL_EQ}
      onPressPrev={step(-1)}
      onPressNext={step(1)}
    />
  );
}
