export { BackgroundConnectionSettingScreen } from './BackgroundConnectionSettingScreen';
export { LanguageSettingScreen } from './LanguageSettingScreen';
export { MenuScreen } from './MenuScreen';
