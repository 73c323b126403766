import { messages } from '../../../../Localization/messages';
import { logDeviceEvent } from '../../../../Logics/Analytics/logAnalyticsEvent';
import { useLoadingOverlayWhile } from '../../../Base/useLoadingOverlay';
import { PresetPicture } from '../../../Equalizer/Easy/PresetPicture';
import { useEasyEq } from '../../../Equalizer/hooks/useEasyEq';
import { EqualizerSettingCardBase } from './EqualizerSettingCardBase';

const report = (method: string, preset: string, isEnabled: boolean) =>
  logDeviceEvent('SetEasyEqOnHome', { preset, isEnabled, method });

export function EasyEqSettingCard() {
  const eq = useEasyEq();
  useLoadingOverlayWhile(eq.isLoading);

  async function toggle(on: boolean): Promise<void> {
    await (on ? eq.enable() : eq.disable());
    const current = eq.presetList.find(({ presetId }) => presetId === eq.currentPresetId);
    report('toggle', current?.name ?? messages.OP_18, on);
  }

  const step = (by: 1 | -1) => async () => {
    await (by > 0 ? eq.setNextPreset() : eq.setPrevPreset());
    report(by > 0 ? 'next' : 'prev', eq.neighbour(by).name, eq.isEnabled);
  };

  return (
    <EqualizerSettingCardBase
      isEnabled={eq.isEnabled}
      onPressOnOff={toggle}
      presetIcon={<PresetPicture preset={eq.currentPresetData} />}
      presetTitle={eq.currentPresetData.name}
      onPressPrev={step(-1)}
      onPressNext={step(1)}
    />
  );
}
