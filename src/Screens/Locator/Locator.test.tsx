import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import {
  markers,
  openFirstRecord,
  openList,
  press,
  record,
} from '../../../simulator/testing/areas/locatorScreens';
import { finger } from '../../../simulator/testing/finger';
import { eventsNamed } from '../../../simulator/testing/observed';
import { clock, phone } from '../../../simulator/testing/phone';
import { testId } from '../../Components/testId';
import { getCurrentScreenName, navigate } from '../../Utils/navigation';

const { shown } = phone.facilities;
const NOWHERE = { latitude: 0, longitude: 0 };
const DAY_MS = 86_400_000;

const north = (metres: number) => ({ latitude: 52.5 + metres / 111_319.5, longitude: 13.4 });

describe('the map', () => {
  test.each([
    ['buds 4 m apart', 'LUN6', { leftPosition: north(4) }, ['Product Location']],
    ['buds 6 m apart', 'LUN6', { leftPosition: north(6) }, ['Left', 'Right']],
    ['a left bud alone', 'LUN6', { rightPosition: NOWHERE }, ['Left']],
    ['a neckband', 'NEK2', { leftPosition: NOWHERE }, ['Product Location']],
    ['an unknown model', 'LUN6', { modelType: 999, leftPosition: north(50) }, ['Product Location']],
  ])('shows %s', async (_name, code, fields, names) => {
    await openList([record(code, fields)]);
    await openFirstRecord();
    expect(markers()).toEqual(names);
    for (const name of names) screen.getByRole('button', { name });
  });

  test('tells the time of the chosen bud, and leads to it', async () => {
    const leftPosition = { latitude: 51.47, longitude: -5e-7, accuracy: 40 };
    await openList([record('LUN6', { leftPosition, leftTimestamp: clock.now() - 3 * DAY_MS })]);
    await openFirstRecord();
    expect(eventsNamed('OpenFindYourNKMap')).toEqual([{ device: 'NKP-LUN6', mapType: 'Google' }]);
    screen.getByText(/\(Today\)/);
    const diameter = () => screen.getByTestId('MapCircle').props.style[1].width;
    const smallest = diameter();

    await press('Left');
    screen.getByText(/\(3 Days Ago\)/);
    expect(diameter() / smallest).toBeCloseTo(40 / 25, 0);
    await after(() => phone.back());
    expect(getCurrentScreenName()).toBe('LocatorMap');
    await press('Route');
    expect(shown.opened.at(-1)).toBe(
      'https://www.google.com/maps/dir/?api=1&destination=51.47,-0.0000005',
    );
    await after(() => phone.background(), DAY_MS);
    await after(() => phone.foreground());
    screen.getByText(/\(4 Days Ago\)/);
  });

  test.each([
    [45, true],
    [54, false],
  ])('a sheet pulled down by %i points stays open: %s', async (points, isOpen) => {
    await openList([record('LUN6')]);
    await openFirstRecord();
    const drag = finger(screen.getByTestId(testId.knobButton).parent ?? { props: {} });
    await drag.move(0, 10);
    await drag.move(0, 10 + points);
    await drag.up();
    expect(screen.queryByText('Route') !== null).toBe(isOpen);
  });

  test('is left out without a key, and the sheet stays', async () => {
    await openList([record('LUN6')], { googleMapsKey: false });
    await openFirstRecord();
    expect(screen.queryByTestId('TownMap')).toBeNull();
    screen.getByRole('button', { name: 'Route' });
  });
});

describe('in China', () => {
  const china = {
    chinaBuild: true,
    timeZone: 'Asia/Urumqi',
    installedApps: ['com.baidu.BaiduMap'],
  };

  test('a bud is handed to Baidu Maps, in the system that the user chose', async () => {
    await openList([record('LUN6', { name: '耳机 & co', rightPosition: NOWHERE })], china);
    await press('Change Geodetic System');
    await after(() => fireEvent.press(screen.getByRole('radio', { name: 'GCJ-02' })));
    await press('Close');
    await openFirstRecord();
    expect(screen.queryByRole('button', { name: 'Right' })).toBeNull();
    await press('Left');
    expect(shown.opened.at(-1)).toBe(
      'baidumap://map/marker?location=52.5,13.4&title=L%20-%20%E8%80%B3%E6%9C%BA%20%26%20co&coord_type=gcj02&src=jp.co.norvek.quellin',
    );
  });

  test('a phone without Baidu Maps gets its download page', async () => {
    await openList([record('NEK2')], { ...china, installedApps: [] });
    expect(screen.queryByText('Change Geodetic System')).toBeNull();
    await openFirstRecord();
    expect(shown.opened.at(-1)).toBe('https://map.baidu.com/zt/client/index/');
  });

  test.each([{ chinaBuild: false }, { timeZone: 'Asia/Hong_Kong' }])(
    '%j keeps the map',
    async (other) => {
      await openList([record('LUN6')], { ...china, ...other });
      await openFirstRecord();
      expect(getCurrentScreenName()).toBe('LocatorMap');
    },
  );
});

test('the list opens no map once it was left', async () => {
  await openList([record('LUN6')]);
  const { answerMs } = phone.pace;
  phone.pace.answerMs = () => 300;
  await after(() => fireEvent.press(screen.getByRole('button', { name: /LUN6/ })), 50);
  await after(() => phone.back(), 1000);
  phone.pace.answerMs = answerMs;
  expect(getCurrentScreenName()).toBe('Splash');
});

test('the list tells why nothing is recorded, and leads to the switch', async () => {
  await openList([]);
  screen.getByText('Your location information is not available.');
  const turn = (on: boolean) =>
    after(() => fireEvent(screen.getByTestId(testId.toggleLocatorSetting), 'valueChange', on));
  await press('Settings');
  await turn(false);
  expect(eventsNamed('SetProductLocator')).toEqual([{ device: 'null', settingValue: 'false' }]);
  await after(() => phone.back());
  await press(/^Product Locator is off/);
  await turn(true);

  await after(() => phone.background());
  phone.facilities.decide('android.permission.ACCESS_BACKGROUND_LOCATION', 'blocked');
  await after(() => phone.foreground());
  expect(screen.getByTestId(testId.toggleLocatorSetting).props.on).toBe(false);
  await after(() => phone.back());
  screen.getByText(/^Location information is off/);
});

test('the state of the notices follows the system settings', async () => {
  await openList([]);
  phone.facilities.decide('notifications', 'blocked');
  await after(() => navigate('LocatorSetting'));
  screen.getByText(/turn on the notification function/);
  await after(() => navigate('NotificationSetting'));
  await press(/Device Notifications.*OFF/);
  expect(shown.inFront).toBe('settings: Norvek');
  phone.facilities.decide('notifications', 'granted');
  await after(() => phone.foreground());
  screen.getByText('ON');
  await after(() => phone.back());
  expect(screen.queryByText(/turn on the notification function/)).toBeNull();
});
