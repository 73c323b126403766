/** The rows of the tab "Audio". Each follows its own setting, without drawing the list anew. */
import { testId } from '../../Components/testId';
import {
  BalanceSvg,
  BgmModeSvg,
  CallSvg,
  CodecSvg,
  EqualizerSvg,
  LowLatencySvg,
  QuickHearThroughSvg,
  SoundscapeSvg,
  VolumeStepSvg,
} from '../../Icons';
import { messages } from '../../Localization/messages';
import { alertConfirm, showLeaModeError } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { AmbienceControlUtils } from '../../Logics/DeviceSettings/AmbienceControl/AmbienceControlUtils';
import { CallMicSettingUtils } from '../../Logics/DeviceSettings/CallMicSetting/CallMicSettingUtils';
import { onOffLabel } from '../../Logics/DeviceSettings/onOffLabel';
import { QuickHearThroughUtils } from '../../Logics/DeviceSettings/QuickHearThrough/QuickHearThroughUtils';
import { StreamingCodecUtils } from '../../Logics/DeviceSettings/StreamingCodec/StreamingCodecUtils';
import { TwsPlusFunc } from '../../Logics/DeviceSettings/TwsPlus/TwsPlusFunc';
import { VolumeBalanceUtils } from '../../Logics/DeviceSettings/VolumeBalance/VolumeBalanceUtils';
import { VolumeStepUtils } from '../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { IS_360RA_CERTIFIED_ANDROID } from '../../Logics/Rudi360ra/certifiedAndroid';
import { ServiceType } from '../../Models/ServiceType';
import { LocalImages } from '../../Utils/LocalImages';
import { navigate } from '../../Utils/navigation';
import { useAmbienceMode } from '../accessors/useAmbienceControl';
import { useBgmMode } from '../accessors/useBgmMode';
import { useCallMicSetting } from '../accessors/useCallMicSetting';
import { useCallNoiseCancelling } from '../accessors/useCallNoiseCancelling';
import { useIsNetworkConnected } from '../accessors/useIsNetworkConnected';
import { useLeaMode } from '../accessors/useLeaMode';
import { useLowLatencyMode } from '../accessors/useLowLatencyMode';
import { useQuickHearThroughIsOn, useQuickHearThroughMode } from '../accessors/useQuickHearThrough';
import { useSidetone } from '../accessors/useSidetone';
import { useStreamingCodec } from '../accessors/useStreamingCodec';
import { useTalkThroughIsOn } from '../accessors/useTalkThrough';
import { useVolumeBalance } from '../accessors/useVolumeBalance';
import { useVolumeStep } from '../accessors/useVolumeStep';
import { useEqNameString } from '../Equalizer/hooks/useEqNameString';
import { CustomizeRow } from './CustomizeRow';
import { navigateToEqScreen } from './navigateToEqScreen';

const CurrentModeIcon = () => AmbienceControlUtils.currentModeToImage();

export function AmbienceControlItem() {
  const isQuickHearThroughOn = useQuickHearThroughIsOn();
  const isTalkThroughOn = useTalkThroughIsOn();
  return (
    <CustomizeRow
      title={messages.FU_CU_03}
      icon={CurrentModeIcon}
      value={AmbienceControlUtils.modeToString(useAmbienceMode())}
      service={ServiceType.Ambience}
      isInActive={isQuickHearThroughOn || isTalkThroughOn}
      onboardingName="OnboardingNcPersonalize"
      opens="AmbienceControl"
      testId={testId.customizeAmbienceControl}
    />
  );
}

export const QuickHearThroughItem = () => (
  <CustomizeRow
    title={messages.OP_03}
    icon={QuickHearThroughSvg}
    value={QuickHearThroughUtils.toString(useQuickHearThroughMode())}
    service={ServiceType.QuickHearThrough}
    opens="QuickHearThrough"
  />
);

export const TalkThroughItem = () => (
  <CustomizeRow
    title={messages.TALK_THROUGH}
    icon={QuickHearThroughSvg}
    value={onOffLabel(useTalkThroughIsOn())}
    service={ServiceType.TalkThrough}
    opens="TalkThrough"
  />
);

export function EqualizerItem() {
  const isQuickHearThroughOn = useQuickHearThroughIsOn();
  const isBgmModeOn = useBgmMode();
  return (
    <CustomizeRow
      title={messages.FU_CU_11}
      icon={EqualizerSvg}
      value={useEqNameString()}
      service={ServiceType.Equalizer}
      isInActive={isQuickHearThroughOn || isBgmModeOn}
      opens={() => navigateToEqScreen(getConnectedDevice())}
      testId={testId.customizeEqualizer}
    />
  );
}

export const BgmModeItem = () => (
  <CustomizeRow
    title={messages.BGM_TITLE}
    icon={BgmModeSvg}
    value={onOffLabel(useBgmMode())}
    opens="BgmMode"
    testId={testId.customizeBgmMode}
  />
);

const showTwsPlusError = () => alertConfirm(messages.TWSPlus_Error_Message, messages.Button_Close);

/** Names the codec in use, which need not be the one that is set. */
export const CodecItem = () => (
  <CustomizeRow
    title={messages.FU_CU_02}
    icon={CodecSvg}
    value={StreamingCodecUtils.toString(useStreamingCodec())}
    service={ServiceType.Codec}
    refusal={TwsPlusFunc.getRefIsTwsPlus() && showTwsPlusError}
    opens="CodecMode"
    testId={testId.customizeCodec}
  />
);

export const LeAudiotItem = () => (
  <CustomizeRow
    title="LE Audio"
    icon={CodecSvg}
    value={onOffLabel(useLeaMode())}
    service={ServiceType.LeAudio}
    opens="LeAudio"
    testId={testId.customizeLea}
  />
);

export const SoundscapeItem = () => (
  <CustomizeRow
    title={messages.SOUNDSCAPE}
    icon={SoundscapeSvg}
    service={ServiceType.Soundscape}
    opens="Soundscape"
    testId={testId.soundScapeSettingCardSetting}
  />
);

export const LowLatencyItem = () => (
  <CustomizeRow
    title={messages.FU_CU_15}
    icon={LowLatencySvg}
    value={onOffLabel(useLowLatencyMode())}
    service={ServiceType.LowLatency}
    refusal={useLeaMode() && showLeaModeError}
    isInActive={useQuickHearThroughIsOn()}
    opens="LowLatency"
    testId={testId.customizeLowLatency}
  />
);

export const VolumeStepItem = () => (
  <CustomizeRow
    title={messages.FU_CU_23}
    icon={VolumeStepSvg}
    value={VolumeStepUtils.toString(useVolumeStep())}
    service={ServiceType.VolumeStep}
    isInActive={useQuickHearThroughIsOn()}
    opens="VolumeStep"
    testId={testId.customizeVolumeStep}
  />
);

export const VolumeBalanceItem = () => (
  <CustomizeRow
    title={messages.FU_CU_12}
    icon={BalanceSvg}
    value={VolumeBalanceUtils.toString(useVolumeBalance())}
    service={ServiceType.VolumeBalance}
    isInActive={useQuickHearThroughIsOn()}
    opens="VolumeBalance"
    testId={testId.customizeVolumeBalance}
  />
);

export const SidetoneItem = () => (
  <CustomizeRow
    title={messages.OP_33}
    icon={CallSvg}
    value={onOffLabel(useSidetone().state)}
    service={ServiceType.Calling}
    opens="Sidetone"
    testId={testId.customizeSidetone}
  />
);

export const CallNoiseCancellingItem = () => (
  <CustomizeRow
    title={messages.CALL_MIC}
    icon={CallSvg}
    value={onOffLabel(useCallNoiseCancelling())}
    service={ServiceType.CallNoiseCancelling}
    opens="CallNoiseCancelling"
    testId={testId.customizeCallNoiseCancelling}
  />
);

export const CallMicSettingItem = () => (
  <CustomizeRow
    title={messages.CALL_MIC}
    icon={CallSvg}
    value={CallMicSettingUtils.getSettingName(useCallMicSetting())}
    service={ServiceType.CallPreset}
    opens="CallMicSetting"
    testId={testId.customizeSidetone}
  />
);

function openRudi360ra(): void {
  const params = { isDeviceGuide: false };
  if (IS_360RA_CERTIFIED_ANDROID) navigate('Rudi360raCertifiedAndroid', params);
  else navigate('Rudi360raIndex', params);
}

/** All of its work is done by a web service. */
export const Rudi360raItem = () =>
  useIsNetworkConnected() && (
    <CustomizeRow
      title="360 Reality Audio"
      icon={LocalImages.rudi360ra_logo}
      service={ServiceType.Rudi360ra}
      onboardingName="OnboardingRudi360ra"
      opens={openRudi360ra}
      testId={testId.customizeRudi360Ra}
    />
  );
