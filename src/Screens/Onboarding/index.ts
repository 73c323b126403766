export {
  OnboardingDeviceColorScreen,
  OnboardingNcPersonalizeScreen,
  OnboardingVoiceAssistantScreen,
} from './hostingSteps';
export { OnboardingMisplaceAlertScreen } from './OnboardingMisplaceAlertScreen';
export { OnboardingMultipointScreen } from './OnboardingMultipointScreen';
export { OnboardingScreen } from './OnboardingScreen';
