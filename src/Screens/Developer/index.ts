/** The screens behind the hidden menu. Their texts are the same in every language. */

export { DebugSettingViewController } from './DebugSettingViewController';
export { EqualizerTestScreen } from './EqualizerTestScreen';
export { FileFwUpdateScreen } from './FileFwUpdateScreen';
export { GfpsColorSettingScreen } from './GfpsColorSettingScreen';
export { NotificationTestScreen } from './NotificationTestScreen';
export { SendNkCommandScreen } from './SendNkCommandScreen';
export { TouchRegisterSettingScreen } from './TouchRegisterSettingScreen';
