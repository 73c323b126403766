import { fireEvent, screen } from '@testing-library/react-native';
import { toText } from '../../../simulator/phone/fileSystem';
import { after } from '../../../simulator/testing/after';
import { pickLinkedDevice } from '../../../simulator/testing/connection';
import { alertMessages } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { requestsSent } from '../../../simulator/testing/requests';
import { openScreen } from '../../../simulator/testing/screen';
import { answer, flip, pass, sees, tap } from '../../../simulator/testing/user';
import { init as initDebugFlags } from '../../Logics/DeveloperSettings/DebugFlags';
import { RssiMonitorFunc } from '../../Logics/MisplaceAlert/RssiMonitorFunc';
import { modelSwitches } from '../../Models/modelSwitches';
import { getCurrentScreenName, goBack, navigate } from '../../Utils/navigation';

const { faults, files, pictures, shown } = phone.facilities;
const onAndroid = phone.os === 'android' ? describe : () => {};

pickLinkedDevice();

const type = (field: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(field), text);
const argsOf = (name: string) =>
  phone.calls.filter(({ method }) => method === name).map(({ args }) => args);
const isEnabled = (name: string) => !!screen.queryByRole('button', { name, disabled: false });
const notices = () => [...shown.notifications.values()].map(({ body }) => body);

/** Presses SAVE and closes the share sheet; gives what it was opened with. */
async function saveAndShare() {
  await tap('SAVE');
  const { file, close } = pictures.sheet ?? {};
  if (!file || !close) throw new Error('Nothing was shared');
  expect(shown.loading).toBe(false);
  await after(() => close());
  return { ...file, text: toText(files.get(file.url) ?? new Uint8Array()) };
}

describe('the raw command screen', () => {
  test('sends what it can read of a text, and lists the replies', async () => {
    await openScreen('SendNkCommand', 'ORB6');
    for (const text of ['', '6c01fF', 'ABC', '0x6c']) {
      await type('Input Payload', text);
      await tap('Send');
    }
    expect(argsOf('sendNkCommand')).toEqual([
      [[0x6c, 1, 0xff]],
      [[0xab, 0x0c]],
      [[Number.NaN, 0x6c]],
    ]);
    screen.getByText('6C,01,FF\nAB,0C\n00,6C');
    await tap('Clear');
    expect(sees(/6C/)).toBe(false);
  });

  test.each([
    ['ORB6', [[[0x6c]]], 'getProductSettings'],
    ['LUN6', [], '112/20'],
  ])(
    'reads the settings of %s anew, and says nothing of a silent device',
    async (code, raw, read) => {
      const { device } = await openScreen('SendNkCommand', code);
      await tap('Sync', 5000);
      expect(argsOf('sendNkCommand')).toEqual(raw);
      expect(requestsSent()).toContain(read);
      device.fault({ silent: true });
      await tap('Sync', 12_000);
      expect([alertMessages(), shown.loading]).toEqual([[], false]);
    },
  );
});

describe('the equalizer test', () => {
  test('leaves the global gain empty on a model that has none', async () => {
    await openScreen('EqualizerTest', 'DAR6');
    screen.getByText('global gain =');
  });

  test('switches, writes, saves and reads back', async () => {
    const { device } = await openScreen('EqualizerTest', 'ORB6', { eq: { on: false } });
    await flip('ON/OFF', 6000);
    expect(device.state.eq.on).toBe(true);
    await tap('Broken Bass');
    await tap('Original🚀');
    await tap('Save Params');
    await tap('Get Params');
    expect(requestsSent()).toContain('getEqState');
    expect(argsOf('saveEqParameter')).toHaveLength(1);
    for (const line of [
      'nickname = Original🚀',
      'gains = [0,0,0,0,0]',
      'freq = [82,247,1000,4000,12500]',
      'global gain = -6',
    ]) {
      screen.getByText(line);
    }
    expect([alertMessages(), shown.loading]).toEqual([[], false]);
  });

  test.each([
    ['Get Params', 'Failed to get EQ state'],
    ['Awful Treble', 'Failed to set EQ parameters'],
    ['Save Params', 'Failed to save EQ parameters'],
  ])('"%s" on a silent device ends in one alert, without the overlay', async (button, message) => {
    const { device } = await openScreen('EqualizerTest', 'ORB6');
    await pass(1000);
    device.fault({ silent: true });
    await tap(button, 30_000);
    expect([alertMessages(), shown.loading]).toEqual([[message], false]);
    expect(requestsSent()).not.toContain('setEqNickname');
    await answer('Cancel');
  });
});

onAndroid('the touch registers', () => {
  test('are written and read as far as the digits go', async () => {
    const { device } = await openScreen('TouchRegisterSetting', 'ORB6');
    await type('Address', '3g');
    await type('Value', 'a');
    await tap('SET');
    expect([device.state.keys.touchRegisters[3], shown.toasts]).toEqual([10, ['成功']]);
    await tap('GET');
    screen.getByDisplayValue('0A');
  });

  test.each([
    ['GET', 'g3', '', 'Addressが不正値です', 0],
    ['SET', '', '', 'Addressが不正値です', 0],
    ['SET', '36', '', 'Valueが不正値です', 0],
    ['GET', '36', '', 'Failed', 1],
    ['SET', '36', '1', 'Failed', 1],
  ])(
    '%s of "%s" and "%s" on a silent device says: %s',
    async (button, address, value, message, sent) => {
      const { device } = await openScreen('TouchRegisterSetting', 'ORB6');
      device.fault({ silent: true });
      await type('Address', address);
      await type('Value', value);
      await tap(button, 9000);
      expect(alertMessages()).toEqual([message]);
      expect(requestsSent().filter((name) => name.includes('Register'))).toHaveLength(sent);
      await answer('Cancel');
    },
  );

  test('a recording is shared line by line, also after one whose device went away', async () => {
    await openScreen('TouchRegisterSetting', 'ORB6');
    await tap('SATRT RECORDING');
    await after(() => phone.unlink('ORB6'), 5000);
    await screen.unmount();

    const { device } = await openScreen('TouchRegisterSetting', 'ORB6');
    await pass(1000 - (phone.clock.now() % 1000));
    await tap('SATRT RECORDING', 2000);
    expect(['GET', 'SET', 'SAVE'].filter(isEnabled)).toEqual([]);
    await tap('STOP RECORDING');
    expect(device.state.keys.touchMeasurement).toBe(false);
    const { url, text, ...rest } = await saveAndShare();
    expect(url).toMatch(/files\/touch_sensor_values_\d{14}\.csv$/);
    expect(rest).toEqual({ type: 'text/csv', title: 'touch sensor values' });
    expect(text).toMatch(/\.0,\d+/);
    for (const line of text.split('\n')) expect(line).toMatch(/^((0|[1-9]\d*)[:.,]){4}\d+$/);
  });
});

describe('the signal monitor', () => {
  const reading = (rssi: number, second: number) => ({
    rssi,
    timestamp: new Date(2025, 0, 1, 9, 5, second).getTime(),
  });

  async function logReadings(): Promise<void> {
    phone.storage.set('isActiveDebugSetting', '1');
    await after(() => void initDebugFlags());
    await openScreen('MisplaceAlert', 'LUN7');
    await tap('SATRT LOGGING');
    await after(() => RssiMonitorFunc.setPrimary(reading(-67, 3)));
    await after(() => RssiMonitorFunc.setSecondary(reading(-71, 4)));
    expect(isEnabled('SAVE')).toBe(false);
  }

  test('shows only in developer mode', async () => {
    await openScreen('MisplaceAlert', 'LUN7');
    expect(sees(/電波強度モニタ/)).toBe(false);
  });

  test('shows the readings, stops logging with its screen, and shares the log', async () => {
    await logReadings();
    screen.getByText('スマホ - 製品間: -67 dBm');
    screen.getByText('Rch - Lch間: -71 dBm');
    expect(sees(/画面OFF時/)).toBe(phone.os === 'android');
    await after(goBack);
    await after(() => navigate('MisplaceAlert'));
    expect(await saveAndShare()).toEqual({
      url: expect.stringMatching(/rssi_monitor_values_nkp-lun7_\d{14}\.csv$/),
      type: 'text/csv',
      title: 'RSSI monitor values',
      text: 'Primary Data\n9:5:3,-67\n\nSecondary Data\n9:5:4,-71\n\n',
    });
    expect(alertMessages()).toEqual([]);
  });

  test.each(['files', 'share'] as const)(
    'tells of a failure of %s, and keeps the log',
    async (part) => {
      await logReadings();
      await tap('STOP LOGGING');
      faults[part] = true;
      await tap('SAVE');
      faults[part] = false;
      expect([alertMessages(), shown.loading]).toEqual([['Failed'], false]);
      await answer('Cancel');
      expect((await saveAndShare()).text).toContain('-67');
    },
  );
});

describe('the device test', () => {
  beforeEach(() => {
    modelSwitches.limitedFeatures = true;
  });
  afterEach(() => {
    modelSwitches.limitedFeatures = false;
  });

  test.each([
    ['LUN3', 'AmbienceCycleSetting', []],
    ['WDN1', 'EqualizerTest', []],
    ['CUB2', 'Customize', ['hoge is far', 'The connection with hoge']],
    ['LUN6', 'Customize', []],
  ])('of %s leads to %s', async (code, route, posted) => {
    const { device } = await openScreen('Customize', code);
    device.fault({ silent: ['getHearThroughLevel'] });
    phone.facilities.decide('notifications', 'granted');
    shown.notifications.clear();
    await after(() => fireEvent.press(screen.getByText(/Do DeviceTest/i)), 10_000);
    expect([getCurrentScreenName(), alertMessages()]).toEqual([route, []]);
    expect(notices()).toEqual(posted.map((start) => expect.stringContaining(start)));
  });

  test('needs the limited features', async () => {
    modelSwitches.limitedFeatures = false;
    await openScreen('Customize', 'LUN3');
    expect(sees(/Do DeviceTest/i)).toBe(false);
  });
});

test('the notification test posts each notice, clears them, and leads back to the menu', async () => {
  const { device } = await openScreen('NotificationTest', 'LUN6');
  phone.facilities.decide('notifications', 'granted');
  const { name } = device.state;
  const isAndroid = phone.os === 'android';
  expect(shown.channels.size).toBe(isAndroid ? 3 : 0);
  expect(sees('接続処理中')).toBe(isAndroid);

  await tap('接続通知');
  expect(isAndroid ? shown.foregroundService : notices().at(-1)).toBe(`Connected to ${name}.`);
  for (const [label, text] of Object.entries({
    切断通知: `The connection with ${name} was disconnected.`,
    接続失敗通知: `Connecting with ${name} failed. Open the app and reconnect.`,
    '置き忘れ通知(Primary)': `${name} is far away. Please check.`,
    '置き忘れ通知(Secondary)': `The right and left earphones of ${name} are far apart.`,
  })) {
    await tap(label);
    expect(notices()).toContain(text);
  }
  await tap('通知の削除');
  expect([notices(), shown.foregroundService]).toEqual([[], undefined]);
  await tap('Back');
  expect(getCurrentScreenName()).toBe('Menu');
});
