/** The screens behind the home's "Customize". They load together, when the menu is first opened. */
export { CustomizeScreen } from '../Customize/CustomizeScreen';
export { AmbienceControl } from './Ambience/AmbienceControl';
export { NoiseCancellingGainScreen } from './Ambience/NoiseCancellingGainScreen';
export { NoiseCancellingScreen } from './Ambience/NoiseCancellingScreen';
export { BgmModeScreen } from './BgmModeScreen';
export { CodecModeScreen } from './Codec/CodecModeScreen';
export { LowLatencyScreen } from './LowLatencyScreen';
export { PersonalizeScreen } from './Personalize/PersonalizeScreen';
export { QuickHearThroughScreen } from './QuickHearThroughScreen';
export { SidetoneScreen } from './SidetoneScreen';
export { TalkThroughScreen } from './TalkThroughScreen';
export { TouchSensorScreen } from './Touch/TouchSensorScreen';
export { VolumeBalanceScreen } from './Volume/VolumeBalanceScreen';
export { VolumeStepScreen } from './Volume/VolumeStepScreen';
export { VpTypeScreen } from './VpTypeScreen';
