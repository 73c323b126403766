import { ScrollView } from 'react-native';
import { HeaderDescription } from '../../../Components/HeaderDescription';
import { OptionList } from '../../../Components/settingRows';
import { CallSvg } from '../../../Icons/sound';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { CallMicSettingFunc } from '../../../Logics/DeviceSettings/CallMicSetting/CallMicSettingFunc';
import { CallMicSettingUtils } from '../../../Logics/DeviceSettings/CallMicSetting/CallMicSettingUtils';
import { CallMicSetting } from '../../../Models/DeviceSettingTypes';
import { hasMicDevice } from '../../../Utils/Platform';
import { useCallMicSetting } from '../../accessors/useCallMicSetting';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { CallingRecorder } from './CallingRecorder';

const { NATURAL_MODE, NOISE_REDUCTION_MODE } = CallMicSetting;
const { getSettingName, getSettingNote } = CallMicSettingUtils;

const options = () => [
  {
    id: NATURAL_MODE,
    title: getSettingName(NATURAL_MODE),
    note: getSettingNote(NATURAL_MODE),
    icon: CallSvg,
  },
  {
    id: NOISE_REDUCTION_MODE,
    title: getSettingName(NOISE_REDUCTION_MODE),
    note: `${getSettingNote(NOISE_REDUCTION_MODE)}\n${messages.NOTE_NOISE_REDUCTION_MODE_2}`,
  },
];

const choose = (id: number) =>
  CallMicSettingFunc.mutate(id === NATURAL_MODE ? NATURAL_MODE : NOISE_REDUCTION_MODE).catch(
    showSettingErrorPopup,
  );

export function CallMicSettingScreen() {
  useScreenBase();
  return (
    <Page title={messages.CALL_MIC}>
      <HeaderDescription messages={messages.CALL_MIC_DESCRIPTION} />
      <ScrollView>
        <OptionList options={options()} chosen={useCallMicSetting()} onChoose={choose} />
      </ScrollView>
      {hasMicDevice && <CallingRecorder />}
    </Page>
  );
}
