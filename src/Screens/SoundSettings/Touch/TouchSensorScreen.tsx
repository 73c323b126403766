import { Button } from 'react-native';
import { Divider } from '../../../Components/Divider';
import { ScrollPage } from '../../../Components/ScrollPage';
import { OptionRow, Section, SwitchRow } from '../../../Components/settingRows';
import { TouchSensorSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { OperationLockUtils } from '../../../Logics/DeviceSettings/OperationLock/OperationLockUtils';
import { TouchSensitivityFunc } from '../../../Logics/DeviceSettings/TouchSensitivity/TouchSensitivityFunc';
import { navigate } from '../../../Utils/navigation';
import { useTouchSensitivity } from '../../accessors/useTouchSensitivity';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { TouchLock } from './TouchLock';

const sensitivities = () => [
  { id: 1, title: messages.OP_02_01 },
  { id: 2, title: messages.OP_02_02 },
  { id: 3, title: messages.OP_02_03 },
];

const setSensors = (isEnabled: boolean, sensitivity: number) =>
  TouchSensitivityFunc.mutate(isEnabled, sensitivity).catch(showSettingErrorPopup);

/** For developers. */
const RegisterSettingButton = () =>
  getConnectedDevice()?.modelInfo.supportFeatures.touchRegister?.() && (
    <Button title="REGISTER SETTING" onPress={() => navigate('TouchRegisterSetting')} />
  );

export function TouchSensorScreen() {
  useScreenBase();
  const { isEnabled, sensitivity } = useTouchSensitivity();

  return (
    <Page title={messages.FU_CU_19}>
      <ScrollPage>
        <SwitchRow
          title={messages.FU_CU_19}
          icon={TouchSensorSvg}
          isOn={isEnabled}
          onChange={(isOn) => setSensors(isOn, sensitivity)}
        />
        <Divider />
        <Section label={messages.OP_44} description={messages.ME_186} isDimmed={!isEnabled}>
          <OptionRow
            options={sensitivities()}
            chosen={sensitivity}
            onChoose={(level) => setSensors(isEnabled, level)}
            disable={!isEnabled}
          />
        </Section>
        {OperationLockUtils.isSupport(getConnectedDevice()) && (
          <>
            <Divider />
            <TouchLock isEnable={isEnabled} />
          </>
        )}
        <RegisterSettingButton />
      </ScrollPage>
    </Page>
  );
}
