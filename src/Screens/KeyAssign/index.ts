/** One script for all of these, so that the key tables stay out of the app's start. */

export { AmbienceCycleSettingScreen } from './AmbienceCycleSettingScreen';
export {
  Lun3plusKeyAssignScreen,
  Lun3plusSelectFunctionScreen,
  Lun6SelectFunctionScreen,
  Lun7KeyAssignScreen,
  Lun7SelectFunctionScreen,
  Orb6KeyAssignScreen,
  Orb6SelectFunctionScreen,
  Orb8KeyAssignScreen,
  Orb8SelectFunctionScreen,
} from './fullCustom/fullCustomScreens';
export { OperationGuideScreen } from './guides/OperationGuideScreen';
export { Lun6KeyAssignScreen } from './Lun6KeyAssignScreen';
export { KeyAssignV1Screen } from './older/KeyAssignV1Screen';
export { KeyAssignV2Screen } from './older/KeyAssignV2Screen';
export { KeyAssignV3Screen } from './older/KeyAssignV3Screen';
export { SelectKeyFunctionScreen } from './older/SelectKeyFunctionScreen';
export { Cub2KeyAssignScreen, Lun3KeyAssignScreen } from './patterns/patternScreens';
export { SelectKeyFunctionScreenV4 } from './SelectKeyFunctionScreenV4';
export { VoiceAssistantScreen } from './voiceAssistant/VoiceAssistantScreen';
