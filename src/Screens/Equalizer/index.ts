/** The equalizer's screens, which load together on first use. */
export { EqualizerCustomizeScreen } from './Bank/EqualizerCustomizeScreen';
export { EqualizerPresetListScreen } from './Bank/EqualizerPresetListScreen';
export { EqualizerPresetScreen } from './Bank/EqualizerPresetScreen';
export { EasyEqScreen } from './Easy/EasyEqScreen';
export { NEK2EasyEqScreen } from './Easy/NEK2EasyEqScreen';
export { EqualizerLibraryScreen } from './Library/EqualizerLibraryScreen';
export { EqualizerModeSelectScreen } from './V2/EqualizerModeSelectScreen';
export { EqualizerV2Screen } from './V2/EqualizerV2Screen';
