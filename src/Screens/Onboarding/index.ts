export {
  OnboardingDeviceColorScreen,
  OnboardingNcPersonalizeScreen,
  OnboardingVoiceAssistantScreen,
} from './hostingSteps';
export { OnboardingMisplaceAlertScreen } from './OnboardingMisplaceAlertScreen';
export { OnboardingMultipointScreen } from './OnboardingMultipointScreen';
export { OnboardingRudi360raScreen } from './OnboardingRudi360raScreen';
export { OnboardingScreen } from './OnboardingScreen';
