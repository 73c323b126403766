import { Divider } from '../../../Components/Divider';
import { HeaderDescription } from '../../../Components/HeaderDescription';
import { ScrollPage } from '../../../Components/ScrollPage';
import { type Option, OptionList } from '../../../Components/settingRows';
import { messages } from '../../../Localization/messages';
import { alertConfirm, showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { confirmRestart } from '../../../Logics/Alerts/confirmSetting';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { CodecModeUtils } from '../../../Logics/DeviceSettings/CodecMode/CodecModeUtils';
import { StreamingCodecType } from '../../../Models/DeviceSettingTypes';
import { DeviceModelType } from '../../../Models/ProductIds';
import { CodecModeType } from '../../../Models/SoundTypes';
import { isIOS } from '../../../Utils/Platform';
import { useStreamingCodec } from '../../accessors/useStreamingCodec';
import { Page } from '../../Base/Page';
import { useDialogQuestion } from '../../Base/useDialogQuestion';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { useEqV2State } from '../../Equalizer/hooks/useEqV2State';
import { SampleRateAlert, SbcConnectedAlert, StreamingCodecView } from './CodecNotices';
import { CodecUseCaseType, rereadStreamingCodec, useCodecModeUsecase } from './useCodecModeUsecase';

const { IN_CASE, REBOOT, RECONNECT, LOW_LATENCY_OFF, LDAC_ON, NONE } = CodecUseCaseType;

/** The equalizer cannot keep up with their highest sample rates. */
const HIGH_RESOLUTION: readonly number[] = [StreamingCodecType.LDAC, StreamingCodecType.LHDC];

function optionOf(id: CodecModeType, model: DeviceModelType | undefined): Option {
  const title = CodecModeUtils.toString(id);
  if (id === CodecModeType.SBC) return { id, title, note: messages.SBC_Description };
  if (id !== CodecModeType.AUTO) return { id, title };
  // Left to themselves, these two choose LDAC.
  if (model === DeviceModelType.NKP_OPA1) return { id, title: messages.LDAC };
  if (model === DeviceModelType.NKP_ORB6)
    return { id, title: messages.LDAC, note: messages.ME_227 };
  return { id, title, note: messages.Auto_Description };
}

const showInCaseGuide = () => alertConfirm(messages.ME_069, messages.BU_23);

const confirmReboot = () => confirmRestart(messages.ME_071);

function useCodecChoice() {
  const usecase = useCodecModeUsecase();
  const ask = useDialogQuestion();
  const confirmLowLatencyOff = () =>
    ask({
      title: messages.FU_CU_02,
      message: messages.ME_133,
      yes: messages.BU_13,
      no: messages.BU_14,
    });
  const confirmLdac = () =>
    ask({
      title: '',
      message: `${messages.ME_228_01}\n\n${messages.ME_228_02}`,
      yes: messages.BU_53,
      no: messages.BU_25,
    });

  const ways: Record<CodecUseCaseType, (mode: number) => Promise<void>> = {
    [NONE]: async () => {},
    [IN_CASE]: (mode) => usecase.setCodecModeAndInCase(mode, showInCaseGuide),
    [REBOOT]: (mode) => usecase.setCodecModeAndReset(mode, confirmReboot),
    [RECONNECT]: usecase.setCodecModeAndReconnect,
    [LOW_LATENCY_OFF]: (mode) => usecase.setCodecModeAndLowLatencyOff(mode, confirmLowLatencyOff),
    [LDAC_ON]: (mode) => usecase.setCodecModeWithLdacNote(mode, confirmLdac),
  };
  const optionSelected = (mode: number) =>
    ways[usecase.useCaseType](mode).catch(showSettingErrorPopup);
  return { ...usecase, optionSelected };
}

export function CodecModeScreen() {
  useScreenBase({ appStateEvents: { onAppForeground: rereadStreamingCodec } });
  const { codecMode, supportCodecs, useCaseType, isInProgress, optionSelected } = useCodecChoice();
  const equalizer = useEqV2State();
  const streaming = useStreamingCodec();
  const isBusy = isInProgress || equalizer.isChanging;
  useLoadingOverlayWhile(isBusy);

  const device = getConnectedDevice();
  const needsRestart = useCaseType === REBOOT || useCaseType === IN_CASE;
  const fallsBackToAac =
    CodecModeUtils.isSupportV2(device) || !supportCodecs.includes(CodecModeType.SBC);
  const isRateLimited = equalizer.isEnabled && HIGH_RESOLUTION.includes(streaming);
  const isStuckOnSbc =
    !isIOS() &&
    streaming === StreamingCodecType.SBC &&
    codecMode !== CodecModeType.SBC &&
    (fallsBackToAac || device?.modelType === DeviceModelType.NKP_STV2);
  const description = [
    needsRestart ? messages.ME_031_03_01 : messages.ME_031_03_02,
    fallsBackToAac ? messages.ME_031_04_03 : messages.ME_031_04_02,
  ];

  return (
    <Page title={messages.FU_CU_02}>
      <HeaderDescription messages={description.join('\n')} />
      <ScrollPage>
        <StreamingCodecView codec={streaming} needAlert={isRateLimited} />
        <Divider />
        <OptionList
          options={supportCodecs.map((mode) => optionOf(mode, device?.modelType))}
          chosen={codecMode}
          onChoose={optionSelected}
        />
        {isRateLimited && (
          <SampleRateAlert
            onDisableEq={() => void equalizer.disable().catch(showSettingErrorPopup)}
          />
        )}
        {device && isStuckOnSbc && !isBusy && <SbcConnectedAlert modelInfo={device.modelInfo} />}
      </ScrollPage>
    </Page>
  );
}
