import '../../../simulator/testing/iosPhone';
import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { connect, startAfresh } from '../../../simulator/testing/areas/locator';
import { press } from '../../../simulator/testing/areas/locatorScreens';
import { mountScreens } from '../../../simulator/testing/mountScreens';
import { eventsNamed } from '../../../simulator/testing/observed';
import { done } from '../../../simulator/testing/operations';
import { phone } from '../../../simulator/testing/phone';
import { testId } from '../../Components/testId';
import { getDeviceAppSetting } from '../../Logics/ConnectedDevice/DeviceAppSettings';
import { ProductLocatorFunc } from '../../Logics/ProductLocator/ProductLocatorFunc';
import { getCurrentScreenName } from '../../Utils/navigation';

const { shown } = phone.facilities;
const theSwitch = () => screen.getByTestId(testId.toggleMisplaceAlert);
const switchOn = (ms: number) => after(() => fireEvent(theSwitch(), 'valueChange', true), ms);
const stepUp = () =>
  after(() =>
    screen.getByRole('adjustable').props.onAccessibilityAction({
      nativeEvent: { actionName: 'increment' },
    }),
  );

beforeEach(async () => {
  await startAfresh();
  phone.device('LUN7').change({ buds: { secondary: true } });
  await connect('LUN7');
});

test('the alert is prepared under the overlay, and then takes a sensitivity', async () => {
  phone.facilities.decide('notifications', 'blocked');
  await mountScreens('MisplaceAlert');
  await stepUp();
  expect(getDeviceAppSetting('misplaceAlertOptions')).toBeUndefined();

  await switchOn(500);
  expect(shown.loading).toBe(true);
  await after(() => {}, 3000);
  expect(shown.loading).toBe(false);
  expect(theSwitch().props.on).toBe(true);
  screen.getByText(/when out of range, turn on the notification function/);

  await stepUp();
  expect(getDeviceAppSetting('misplaceAlertOptions')).toEqual({ primaryRssiCorrectionValue: 5 });
  expect(eventsNamed('SetMisplaceAlert')).toEqual(
    ['0', '5'].map((option) => ({
      device: 'NKP-LUN7',
      isEnabled: 'true',
      misplaceAlertOption: option,
    })),
  );
});

test.each([
  ['The L and R side of the product must be connected.', { secondary: false }, {}],
  ['Failed to change settings.', {}, { ignoreRoleSwitch: true }],
])('the switch stays off with "%s"', async (message, buds, fault) => {
  await mountScreens('MisplaceAlert');
  await after(() => phone.device('LUN7').change({ buds }));
  phone.device('LUN7').fault(fault);
  await switchOn(8000);
  expect(shown.alerts).toMatchObject([{ message }]);
  expect(theSwitch().props.on).toBe(false);
});

test('without the locator the switch is locked, and a row leads there', async () => {
  await done(ProductLocatorFunc.disable());
  await mountScreens('MisplaceAlert');
  expect(theSwitch().props.enabled).toBe(false);
  await press(/you must turn on Product Locator/);
  expect(getCurrentScreenName()).toBe('LocatorSetting');
});
