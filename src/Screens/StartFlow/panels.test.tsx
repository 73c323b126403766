/** The panels that unfold in the screens which wait for a device. */
import '../../../simulator/testing/withoutServices';
import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { mountScreens } from '../../../simulator/testing/mountScreens';
import { phone } from '../../../simulator/testing/phone';
import { sees, tap } from '../../../simulator/testing/user';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { getCurrentScreenName, navigate } from '../../Utils/navigation';

const back = () => after(() => phone.back(), 10);
const isOpen = () => phone.facilities.shown.appOpen;

afterEach(() => phone.foreground());

test('the greeting only lists the products, and the back key folds a panel before it leaves', async () => {
  await mountScreens('NoA2dpConnection');
  await tap('Supported Products');
  screen.getAllByText(/^NKP-/);
  expect(screen.queryAllByRole('button', { name: /^NKP-|Try Again/ })).toEqual([]);

  await back();
  expect([sees('Let’s Get Started'), isOpen()]).toEqual([true, true]);
  await back();
  expect(isOpen()).toBe(false);
});

test('after a failed search the back key goes from a product over the list to the failure', async () => {
  await mountScreens('DetectionFailure');
  await tap('Support');
  await tap(/^NKP-/);
  screen.getByRole('button', { name: 'User Manual' });

  for (const title of ['Supported Products', 'Detection failed']) {
    await back();
    expect([sees(title), isOpen()]).toEqual([true, true]);
  }
  await back();
  expect(isOpen()).toBe(false);
});

test.each([
  { isShowSupportList: false, searches: 0 },
  { isShowSupportList: true, searches: 1 },
])(
  'closing the list searches again if it came in place of a search: $isShowSupportList',
  async ({ isShowSupportList, searches }) => {
    const search = jest.spyOn(ConnectionManagerFunc, 'retryToDetect').mockReset();
    await mountScreens();
    await after(() => navigate('DetectionFailure', { isShowSupportList }));
    if (!isShowSupportList) await tap('Support');
    await tap('Close');
    expect(search).toHaveBeenCalledTimes(searches);
    expect(sees('Detection failed')).toBe(!isShowSupportList);
  },
);

test('the menu button of a screen that is being covered does nothing', async () => {
  await mountScreens('NoA2dpConnection');
  const { onClick } = screen.getByTestId('jp.co.norvek.quellin:id/Menu').props;
  await after(() => navigate('DeviceDetection'), 10);
  await after(() => onClick({}));
  expect(getCurrentScreenName()).toBe('DeviceDetection');
});
