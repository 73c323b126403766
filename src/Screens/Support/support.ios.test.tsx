import '../../../simulator/testing/iosPhone';
import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { openMenu, tap, tapId } from '../../../simulator/testing/areas/menu';
import { phone } from '../../../simulator/testing/phone';
import { ContentsManager } from '../../Content/ContentsManager';
import { getCurrentScreenName } from '../../Utils/navigation';

test('the licence is that of the iPhone, and earbuds that come meanwhile wait for the menu to close', async () => {
  await openMenu();
  await tap('Software EULA');
  await after(() => phone.link('LUN6'), 20_000);
  screen.getByText(/Apple/);
  await tapId('Back');
  await tapId('Close');
  await after(() => {}, 20_000);
  expect(getCurrentScreenName()).toMatch(/^(DeviceHome|Onboarding)/);
});

test('what only Android offers is told on an iPhone too', () => {
  const answers = (key: string) =>
    ContentsManager.getFaqDatas(key, 'en')
      .map(({ answer }) => answer)
      .join('');
  expect(answers('NKP_DAR1')).toContain('can be updated only from an Android phone');
  expect(answers('NKP_LUN6')).toContain('This setting is shown only on Android');
});
