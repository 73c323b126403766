/** The cards that are a title and a switch. */
import { ToggleSwitch } from '../../../Components/ToggleSwitch/ToggleSwitch';
import { testId } from '../../../Components/testId';
import { BgmModeSvg, LowLatencySvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showLeaModeError, showQhtError } from '../../../Logics/Alerts/Alerts';
import { logDeviceEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { useBgmMode } from '../../accessors/useBgmMode';
import { useLeaMode } from '../../accessors/useLeaMode';
import { useLowLatencyMode } from '../../accessors/useLowLatencyMode';
import { useQuickHearThroughIsOn } from '../../accessors/useQuickHearThrough';
import { switchBgmMode, switchLowLatency } from '../../SoundSettings/confirmedSwitches';
import { SettingCard } from './SettingCard';

function changeBgmMode(isOn: boolean): void {
  logDeviceEvent('SetBgmModeOnHome', { settingValue: isOn });
  void switchBgmMode(isOn);
}

export function BgmModeSettingCard() {
  const isOn = useBgmMode();
  return (
    <SettingCard
      title={messages.BGM_TITLE}
      icon={<BgmModeSvg />}
      toggle={
        <ToggleSwitch
          isSwitchOn={isOn}
          onChangeSwitch={changeBgmMode}
          style={null}
          testId={testId.bgmModeSettingCardOnOff}
        />
      }
    />
  );
}

const changeLowLatency = (isOn: boolean) =>
  void switchLowLatency(isOn, () => logDeviceEvent('SetLowLatencyOnHome', { settingValue: isOn }));

export function LowLatencyModeSettingCard() {
  const isOn = useLowLatencyMode();
  const isQuickHearThrough = useQuickHearThroughIsOn();
  const isLeaMode = useLeaMode();
  const refuse = isQuickHearThrough ? showQhtError : isLeaMode && showLeaModeError;
  return (
    <SettingCard
      title={messages.FU_CU_15}
      icon={<LowLatencySvg />}
      disabled={isQuickHearThrough || isLeaMode}
      toggle={
        <ToggleSwitch isSwitchOn={isOn} onChangeSwitch={refuse || changeLowLatency} style={null} />
      }
    />
  );
}
