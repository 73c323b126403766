import { useState } from 'react';
import { View } from 'react-native';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { AppManagerFunc } from '../../Logics/AppManager/AppManagerFunc';
import { AppSetup } from '../../Logics/AppManager/AppSetup';
import { requestNotificationsPermission } from '../../Logics/Permissions/Permissions';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import type { SetupStep } from '../../Utils/RouteName';
import { useAppState } from '../Base/useAppState';
import { useScreenParams } from '../Base/useScreenParams';
import { AppSetupBluetoothPermissionScreen } from './AppSetupBluetoothPermissionScreen';
import { AppSetupCollectDataAgreementScreen } from './AppSetupCollectDataAgreementScreen';
import { AppSetupEulaScreen } from './AppSetupEulaScreen';
import { AppSetupNotificationScreen } from './AppSetupNotificationScreen';
import { AppSetupPrivacyPolicyScreen } from './AppSetupPrivacyPolicyScreen';
import { AppSetupProductLocatorScreen } from './AppSetupProductLocatorScreen';
import { AppSetupWelcomeScreen } from './AppSetupWelcomeScreen';
import { NavigationProgressDots } from './NavigationProgressDots';
import { type Pages, WizardNavigator } from './WizardNavigator';

const STEPS: readonly SetupStep[] = [
  'AppSetupEula',
  'AppSetupPrivacyPolicy',
  'AppSetupCollectDataAgreement',
  'AppSetupBluetoothPermission',
  'AppSetupProductLocator',
  'AppSetupNotification',
  'AppSetupWelcome',
];
const WELCOME_MS = 2000;

const pages: Pages<SetupStep> = {
  AppSetupEula: (goTo) => <AppSetupEulaScreen navigateNext={() => goTo('AppSetupPrivacyPolicy')} />,
  AppSetupPrivacyPolicy: (goTo) => (
    <AppSetupPrivacyPolicyScreen navigateNext={() => goTo('AppSetupCollectDataAgreement')} />
  ),
  AppSetupCollectDataAgreement: (goTo) => (
    <AppSetupCollectDataAgreementScreen
      navigateNext={() => goTo('AppSetupBluetoothPermission')}
      showPolicy={() => goTo('AppSetupPrivacyPolicy')}
    />
  ),
  AppSetupBluetoothPermission: (goTo, testParam) => (
    <AppSetupBluetoothPermissionScreen
      testParam={testParam}
      navigateNext={() => goTo('AppSetupProductLocator')}
    />
  ),
  AppSetupProductLocator: (goTo, testParam) => (
    <AppSetupProductLocatorScreen
      testParam={testParam}
      navigateNext={() => goTo('AppSetupNotification')}
      onPressLater={() => goTo('AppSetupWelcome')}
    />
  ),
  AppSetupNotification: (goTo) => (
    <AppSetupNotificationScreen navigateNext={() => goTo('AppSetupWelcome')} />
  ),
  AppSetupWelcome: () => <AppSetupWelcomeScreen />,
};

async function leaveWelcome(): Promise<void> {
  await sleep_promise(WELCOME_MS);
  await AppManagerFunc.notifySetupComplete();
}

/** The set-up counts as done from here on, also for a user who leaves the app at the last question. */
async function enterWelcome(): Promise<void> {
  AppSetup.completeSetup().catch(logDebugError);
  await requestNotificationsPermission().catch(logDebugError);
  await leaveWelcome();
}

function onMove(from: SetupStep, to: SetupStep): void {
  // Terms count as read when their page is left.
  if (from === 'AppSetupEula') AppSetup.checkEula().catch(logDebugError);
  if (from === 'AppSetupPrivacyPolicy') AppSetup.checkPrivacyPolicy().catch(logDebugError);

  if (to === 'AppSetupProductLocator') logAnalyticsEvent('EnterSetupLocator');
  if (to !== 'AppSetupWelcome') return;
  if (from === 'AppSetupProductLocator') logAnalyticsEvent('SkipSetupLocator');
  enterWelcome().catch(logDebugError);
}

/** The first run of the app: terms, permissions, and a welcome. */
export function AppSetupScreen() {
  const { testScreenName = 'AppSetupEula', testParam } = useScreenParams('AppSetup');
  const [currentStep, setCurrentStep] = useState<SetupStep>(testScreenName);
  useAppState({
    // Android may forget to answer the question for the permission when it rebuilds the app's window.
    onAppForeground: () => {
      if (currentStep === 'AppSetupWelcome') leaveWelcome().catch(logDebugError);
    },
  });
  return (
    <WizardNavigator
      pages={pages}
      testParam={testParam}
      firstPage={testScreenName}
      onMove={onMove}
      onShown={setCurrentStep}
      foot={
        <View style={styles.foot}>
          <NavigationProgressDots total={STEPS.length} current={STEPS.indexOf(currentStep)} />
        </View>
      }
    />
  );
}

const styles = EStyleSheetWrapper.create({ foot: { height: 60, justifyContent: 'center' } });
