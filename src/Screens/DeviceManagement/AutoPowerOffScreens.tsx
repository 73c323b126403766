import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { OptionList, Section, SwitchRow } from '../../Components/settingRows';
import { AutoOffTimeSvg } from '../../Icons/system';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { AutoPowerOffOnDisconnectFunc } from '../../Logics/DeviceSettings/AutoPowerOffOnDisconnect/AutoPowerOffOnDisconnectFunc';
import { AutoPowerOffOnIdleFunc } from '../../Logics/DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleFunc';
import { useAutoPowerOffIdle } from '../accessors/useAutoPowerOffIdle';
import { useAutoPowerOffOnDisconnect } from '../accessors/useAutoPowerOffOnDisconnect';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

export function AutoPowerOffOnDisconnectScreen() {
  useScreenBase();
  return (
    <Page title={messages.FU_CU_06}>
      <SwitchRow
        title={messages.FU_CU_06}
        icon={AutoOffTimeSvg}
        isOn={useAutoPowerOffOnDisconnect()}
        onChange={(isOn) => AutoPowerOffOnDisconnectFunc.mutate(isOn).catch(showSettingErrorPopup)}
      />
    </Page>
  );
}

/** The other half is read at the tap: two quick changes must not undo each other. */
function change(half: { isEnabled: boolean } | { timeoutMin: number }): void {
  const { isEnabled, timeoutMin = 0 } = {
    ...AutoPowerOffOnIdleFunc.getRefAutoPowerOffOnIdle(),
    ...half,
  };
  AutoPowerOffOnIdleFunc.mutate(isEnabled, timeoutMin).catch(showSettingErrorPopup);
}

export function AutoPowerOffOnIdleScreen() {
  useScreenBase();
  const { isEnabled, timeoutMin = 0 } = useAutoPowerOffIdle();
  const times = useConnectedDevice()?.modelInfo.supportFeatures.autoPowerOffOnIdleTimeoutList ?? [];

  return (
    <Page title={messages.FU_CU_06}>
      <ScrollPage>
        <SwitchRow
          title={messages.FU_CU_06}
          icon={AutoOffTimeSvg}
          note={messages.AUTO_POWER_OFF_ON_IDLE_NOTE}
          isOn={isEnabled}
          onChange={(isOn) => change({ isEnabled: isOn })}
        />
        <Divider />
        <Section label={messages.AUTO_POWER_OFF_ON_IDLE_TIMEOUT} isDimmed={!isEnabled}>
          <OptionList
            options={times.map((minutes) => ({
              id: minutes,
              title: `${minutes}${messages.MINUTES}`,
            }))}
            chosen={timeoutMin}
            onChoose={(minutes) => change({ timeoutMin: minutes })}
            disable={!isEnabled}
          />
        </Section>
      </ScrollPage>
    </Page>
  );
}
