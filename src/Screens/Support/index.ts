/** One script for all of these, so that the FAQ and the guides stay out of the app's start. */

export { FAQStep3ViewController } from './Faq/FAQStep3ViewController';
export { FAQSearchResultViewController, FAQStep1ViewController } from './Faq/modelScreens';
export { FAQSearchResultDetailScreen, FAQStep2Screen } from './Faq/questionScreens';
export { HelpScreen } from './HelpScreen';
export { PrivacyPolicyTextScreen, SoftwareLicenceScreen } from './legalScreens';
export { ServicePartsInformationViewController, UserManualViewController } from './manualScreens';
export { PrivacyPolicyAgreementScreen } from './PrivacyPolicyAgreementScreen';
export { QuickGuideScreen } from './QuickGuide/QuickGuideScreen';
