/** Opens the first-run wizard in a test and walks through it. */
import { fireEvent, render, screen, within } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { AppStatusFunc } from '../../Logics/AppManager/AppStatusFunc';
import { AppStatus } from '../../Logics/AppManager/AppStatusState';
import { AppNavigationContainer } from '../../Navigation/AppNavigationContainer';
import { navigate } from '../../Utils/navigation';
import { AppSetupScreen } from './AppSetupScreen';

const screens = { Splash: () => null, AppSetup: AppSetupScreen };

export async function openWizard(testScreenName?: string) {
  await render(<AppNavigationContainer screens={screens} />);
  AppStatusFunc.setStatus(AppStatus.SETUP);
  await after(() => navigate('AppSetup', { testScreenName }));
}

/** Earlier pages stay open below, with buttons of the same name. */
export const press = (page: string, title: string, ms?: number) => {
  const shown = within(screen.getByTestId(`jp.co.norvek.quellin:id/${page}`));
  return after(() => fireEvent.press(shown.getByText(title)), ms);
};
