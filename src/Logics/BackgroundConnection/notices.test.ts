import { holdDevice } from '../../../simulator/testing/heldDevice';
import { phone, wait } from '../../../simulator/testing/phone';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { ConnectionNotification } from './ConnectionNotification';
import {
  MainForegroundServiceAndroid,
  MainForegroundServiceAndroidUtils,
} from './MainForegroundServiceAndroid';
import { NotificationSetting } from './NotificationSetting';

const { shown } = phone.facilities;
const bodies = () => [...shown.notifications.values()].map(({ body }) => body);

async function after(operation: Promise<void>, ms = 20): Promise<void> {
  await wait(ms);
  await operation;
}

test('there is one notice of the connection at a time, by the name of the device', async () => {
  phone.set({ permissions: { notifications: 'granted' } });
  await after(ConnectionNotification.notifyDisconnection("$& [xxx] $'"));
  expect(bodies()).toEqual(["The connection with $& [xxx] $' was disconnected."]);
  await wait(15_000);
  await after(ConnectionNotification.notifyConnection('Mine'));
  await wait(10_000);
  expect(bodies()).toEqual(['Connected to Mine.']);
  await wait(10_000);
  expect(bodies()).toEqual([]);

  await after(ConnectionNotification.notifyConnectionFailure('Mine'), 30_000);
  expect(bodies()).toHaveLength(1);
  await after(ConnectionNotification.clear());
  expect(bodies()).toEqual([]);
});

test('channels come with their features, and follow the language', async () => {
  await after(
    phone.port.notifications.createChannel({ id: 'quellin', name: '', importance: 'low' }),
  );
  await after(NotificationSetting.createOrUpdateAllChannels());
  expect([...shown.channels.keys()]).toEqual(['norvek-foregroundservice']);
  await after(NotificationSetting.createDisconnectionChannel());
  shown.channels.set('norvek-connection', {
    id: 'norvek-connection',
    name: 'alt',
    importance: 'high',
  });
  await after(NotificationSetting.createOrUpdateAllChannels());
  expect(shown.channels.get('norvek-connection')?.name).toBe('Disconnection Notification');
});

test('the service tells why it runs, and ends with the last reason', () => {
  holdDevice(LUN6_MODEL_INFO);
  phone.calls.length = 0;
  MainForegroundServiceAndroidUtils.startWithConnectingNotification('NKP-LUN6');
  MainForegroundServiceAndroidUtils.startForProductLocator();
  MainForegroundServiceAndroidUtils.startForSoundscape('Mine');
  expect(phone.calls.map(({ args }) => args)).toEqual([
    ['Connecting to NKP-LUN6.', ['connection', 'location'], false],
    ['The “Product Locator” feature runs in the background.', ['location'], true],
    ['Connected to Mine.', ['media'], true],
  ]);
  const left = (['soundscape', 'connection', 'locator'] as const).map((reason) => {
    MainForegroundServiceAndroid.takeBack(reason);
    return shown.foregroundService;
  });
  const locator = 'The “Product Locator” feature runs in the background.';
  expect(left).toEqual([locator, locator, undefined]);
});
