/** Switches that ask before they change something else too; their screens and the home share them. */
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { confirmSetting } from '../../Logics/Alerts/confirmSetting';
import { BgmModeFunc } from '../../Logics/DeviceSettings/BgmMode/BgmModeFunc';
import { LowLatencyModeFunc } from '../../Logics/DeviceSettings/LowLatencyMode/LowLatencyModeFunc';

const confirmCodecChange = () =>
  confirmSetting({
    title: messages.FU_CU_15,
    message: messages.ME_132,
    yes: messages.BU_58,
    no: messages.BU_14,
  });

const confirmEqualizerOff = () =>
  confirmSetting({
    title: messages.BGM_ALERT_TITLE,
    message: messages.BGM_ALERT_NOTE,
    yes: messages.BU_58,
  });

export async function switchLowLatency(isOn: boolean, onStart?: () => void): Promise<void> {
  if (LowLatencyModeFunc.needCodecChange() && !(await confirmCodecChange())) return;
  onStart?.();
  await LowLatencyModeFunc.mutate(isOn).catch(showSettingErrorPopup);
}

export async function switchBgmMode(isOn: boolean): Promise<void> {
  if (isOn && !(await confirmEqualizerOff())) return;
  await BgmModeFunc.mutate(isOn).catch(showSettingErrorPopup);
}
