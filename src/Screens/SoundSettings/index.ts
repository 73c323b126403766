/** The screens behind the home's "Customize". They load together, when the menu is first opened. */
export { CustomizeScreen } from '../Customize/CustomizeScreen';
export { BgmModeScreen } from './BgmModeScreen';
export { CodecModeScreen } from './Codec/CodecModeScreen';
export { LowLatencyScreen } from './LowLatencyScreen';
export { QuickHearThroughScreen } from './QuickHearThroughScreen';
export { SidetoneScreen } from './SidetoneScreen';
export { TalkThroughScreen } from './TalkThroughScreen';
export { TouchSensorScreen } from './Touch/TouchSensorScreen';
export { VpTypeScreen } from './VpTypeScreen';
