/** Opens the first-run wizard in a test and walks through it. */
import type { SetupStep } from '../../../src/Utils/RouteName';
import '../withoutServices';
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { AppStatusFunc } from '../../../src/Logics/AppManager/AppStatusFunc';
import { AppStatus } from '../../../src/Logics/AppManager/AppStatusState';
import { AppNavigationContainer } from '../../../src/Navigation/AppNavigationContainer';
import { AppSetupScreen } from '../../../src/Screens/AppSetup/AppSetupScreen';
import { navigate } from '../../../src/Utils/navigation';
import { after } from '../after';

const screens = { Splash: () => null, AppSetup: AppSetupScreen };

export async function openWizard(testScreenName?: SetupStep) {
  await render(<AppNavigationContainer screens={screens} />);
  AppStatusFunc.setStatus(AppStatus.SETUP);
  await after(() => navigate('AppSetup', { testScreenName }));
}

/** Earlier pages stay open below, with buttons of the same name. */
export const press = (page: string, title: string, ms?: number) => {
  const shown = within(screen.getByTestId(`jp.co.norvek.quellin:id/${page}`));
  return after(() => fireEvent.press(shown.getByText(title)), ms);
};
