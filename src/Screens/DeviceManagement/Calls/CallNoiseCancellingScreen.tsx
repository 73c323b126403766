import { ScrollView } from 'react-native';
import { SwitchRow } from '../../../Components/settingRows';
import { CallSvg } from '../../../Icons/sound';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { confirmRestart } from '../../../Logics/Alerts/confirmSetting';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { CallNoiseCancellingFunc } from '../../../Logics/DeviceSettings/CallNoiseCancelling/CallNoiseCancellingFunc';
import { SystemControlFunc } from '../../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { ProtocolType } from '../../../Models/ProductIds';
import { useCallNoiseCancelling } from '../../accessors/useCallNoiseCancelling';
import { useCallState } from '../../accessors/useCallState';
import { useShowDeviceLoading } from '../../accessors/useShowDeviceLoading';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { CallingRecorder } from './CallingRecorder';

async function change(isOn: boolean): Promise<void> {
  const needsRestart = getConnectedDevice()?.modelInfo.protocolType === ProtocolType.AIROHA;
  if (needsRestart && !(await confirmRestart(messages.ME_071))) return;
  await CallNoiseCancellingFunc.mutate(isOn);
  if (needsRestart) await SystemControlFunc.rebootAndWaitDisconnection();
}

export function CallNoiseCancellingScreen() {
  useScreenBase();
  useShowDeviceLoading();
  return (
    <Page title={messages.CALL_MIC}>
      <ScrollView>
        <SwitchRow
          title={messages.OP_05}
          icon={CallSvg}
          note={messages.NOISE_REDUCTION_DESCRIPTION}
          isOn={useCallNoiseCancelling()}
          disable={useCallState()}
          onChange={(isOn) => change(isOn).catch(showSettingErrorPopup)}
        />
      </ScrollView>
      <CallingRecorder />
    </Page>
  );
}
