/** Opens the first-run wizard in a test and walks through it. */
import type { SetupStep } from '../../../src/Utils/RouteName';
import '../withoutServices';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { AppStatusFunc } from '../../../src/Logics/AppManager/AppStatusFunc';
import { AppStatus } from '../../../src/Logics/AppManager/AppStatusState';
import { navigate } from '../../../src/Utils/navigation';
import { after } from '../after';
import { mountScreens } from '../mountScreens';

export async function openWizard(testScreenName?: SetupStep) {
  await mountScreens();
  AppStatusFunc.setStatus(AppStatus.SETUP);
  await after(() => navigate('AppSetup', { testScreenName }));
}

/** Earlier pages stay open below, with buttons of the same name. */
export const press = (page: string, title: string, ms?: number) => {
  const shown = within(screen.getByTestId(`jp.co.norvek.quellin:id/${page}`));
  return after(() => fireEvent.press(shown.getByText(title)), ms);
};
