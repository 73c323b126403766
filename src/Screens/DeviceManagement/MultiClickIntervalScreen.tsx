import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { OptionRow } from '../../Components/settingRows';
import { TouchSensorSvg } from '../../Icons/system';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { MultiClickIntervalFunc } from '../../Logics/DeviceSettings/MultiClickInterval/MultiClickIntervalFunc';
import { getColor } from '../../Logics/Theme/getColor';
import { logDebugYellowBox } from '../../Utils/log';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useMultiClickInterval } from '../accessors/useMultiClickInterval';
import { useShowDeviceLoading } from '../accessors/useShowDeviceLoading';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

export function MultiClickIntervalScreen() {
  useScreenBase();
  useShowDeviceLoading();
  const features = useConnectedDevice()?.modelInfo.supportFeatures;
  const fastMs = features?.multiClickIntervalFastTime ?? 320;
  const slowMs = features?.multiClickIntervalSlowTime ?? 500;
  // A device may hold a time that is neither of the two.
  const chosenMs = useMultiClickInterval() === fastMs ? fastMs : slowMs;

  const choose = (ms: number) => {
    logDebugYellowBox(`set interval :${ms}ms`);
    MultiClickIntervalFunc.mutate(ms).catch(showSettingErrorPopup);
  };

  return (
    <Page title={messages.FU_CU_25}>
      <SettingOptionCell
        title={messages.FU_CU_25}
        image={<TouchSensorSvg color={getColor('$textSecondary')} />}
        note={messages.ME_197}
        hideBottomLine
      />
      <OptionRow
        options={[
          { id: slowMs, title: messages.OP_57_01 },
          { id: fastMs, title: messages.OP_57_02 },
        ]}
        chosen={chosenMs}
        onChoose={choose}
      />
    </Page>
  );
}
