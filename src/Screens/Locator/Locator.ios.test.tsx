import '../../../simulator/testing/iosPhone';
import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import {
  markers,
  openFirstRecord,
  openList,
  press,
  record,
} from '../../../simulator/testing/areas/locatorScreens';
import { eventsNamed } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';

test('in China the Apple view shows each bud, without a sheet and without a key', async () => {
  await openList([record('LUN6')], { timeZone: 'Asia/Shanghai', googleMapsKey: false });
  await openFirstRecord();
  expect(markers()).toEqual(['Left', 'Right']);
  screen.getByRole('button', { name: 'Current Location' });
  expect(screen.queryByText('Route')).toBeNull();
  expect(eventsNamed('OpenFindYourNKMap')).toMatchObject([{ mapType: 'Apple' }]);
});

test('a restricted location leads to the settings, and its dialog closes in any case', async () => {
  await openList([]);
  await press('Settings');
  jest.spyOn(phone.port.permissions, 'openSettings').mockRejectedValueOnce(new Error('No page'));
  for (const inFront of [undefined, 'settings: Norvek']) {
    await press('Location information usage is restricted.');
    await press('Open the app settings.');
    await after(() => {});
    expect(screen.queryByText('Open the app settings.')).toBeNull();
    expect(phone.facilities.shown.inFront).toBe(inFront);
  }
  phone.facilities.decide('ios.permission.LOCATION_ALWAYS', 'granted');
  await after(() => phone.foreground());
  screen.getByText(/Allow all the time/);
});
