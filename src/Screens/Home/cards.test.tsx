import { fireEvent, screen } from '@testing-library/react-native';
import type { DeviceRecord, Patch } from '../../../simulator/devices/DeviceRecord';
import type { SimulatedDevice } from '../../../simulator/devices/SimulatedDevice';
import { after } from '../../../simulator/testing/after';
import { alertMessages, FAILED } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { answer } from '../../../simulator/testing/user';
import { getDeviceAppSetting } from '../../Logics/ConnectedDevice/DeviceAppSettings';
import { getCurrentScreenName, popToTop } from '../../Utils/navigation';

const { shown, faults } = phone.facilities;

const openHome = (code: string, patch?: Patch<DeviceRecord>) =>
  openScreen('DeviceHome', code, patch);
const press = (role: string, name: string | RegExp, ms?: number) =>
  after(() => fireEvent.press(screen.getByRole(role, { name })), ms);
const flip = (name: string, to: boolean, ms?: number) =>
  after(() => fireEvent(screen.getByLabelText(name), 'valueChange', to), ms);
const cards = () =>
  screen
    .queryAllByRole('heading')
    .map(({ children }) => children.join(''))
    .filter((title) => !title.startsWith('NK'));
const storedKey = (code: string) => `DEVICE_APP_SETTINGS_${phone.device(code).state.address}`;

afterEach(async () => {
  faults.storage = false;
  while (shown.alerts.length > 0) await answer(shown.alerts[0]?.buttons.at(-1)?.text ?? '');
  for (const key of phone.storage.keys())
    if (key.startsWith('DEVICE_APP')) phone.storage.remove(key);
});

describe('ambience', () => {
  test.each(['ORB8', 'LUN6', 'LUN7', 'DAR6'])(
    '%s: the card changes the device and follows it',
    async (code) => {
      const { device } = await openHome(code, { ambience: { mode: 0 } });
      await press('radio', 'Noise-Cancelling', 5000);
      expect(device.state.ambience.mode).toBe(2);
      expect(shown.analytics.events).toContainEqual({
        name: 'SetAmbienceOnHome',
        parameters: { device: device.state.model, settingValue: 'NoiseCanceling' },
      });
      await after(() => device.change({ ambience: { mode: 1 } }), 3000);
      screen.getByRole('radio', { name: 'Hear-Through', checked: true });
      expect(shown.loading).toBe(false);
    },
  );

  test('a refused mode returns with one message', async () => {
    const { device } = await openHome('ORB8', { ambience: { mode: 0 } });
    device.fault({ refuse: ['113/2'] });
    await press('radio', 'Noise-Cancelling', 8000);
    expect([alertMessages(), shown.loading]).toEqual([[FAILED], false]);
    screen.getByRole('radio', { name: 'Off', checked: true });
  });

  test('talk-through takes the selector’s place until its bar switches it off', async () => {
    const { device } = await openHome('LUN7');
    await after(() => device.change({ talkThrough: { on: true } }));
    screen.getByText('Talk-Through is on');
    expect(screen.queryByRole('radio')).toBeNull();
    await flip('Talk-Through', false, 5000);
    expect(device.state.talkThrough.on).toBe(false);
    expect(screen.getAllByRole('radio')).toHaveLength(3);
  });

  test('a closed card stays closed, on its own device only', async () => {
    const first = await openHome('LUN6');
    await press('button', /^Ambience Control$/);
    await first.app.unmount();
    const other = await openHome('ORB8');
    screen.getByRole('button', { name: /^Ambience Control$/, expanded: true });
    await other.app.unmount();
    await openHome('LUN6');
    screen.getByRole('button', { name: /^Ambience Control$/, expanded: false });
  });
});

test('background music asks before it takes the equalizer away', async () => {
  const { device } = await openHome('NEK2');
  await flip('BGM Mode', true);
  await answer('Cancel');
  expect(device.state.eq.backgroundMusic).toBe(false);
  await flip('BGM Mode', true);
  await answer('Turn On', 3000);
  expect(device.state.eq.backgroundMusic).toBe(true);
  await flip('BGM Mode', false, 3000);
  expect([alertMessages(), device.state.eq.backgroundMusic]).toEqual([[], false]);
});

test('low latency waits for the end of quick hear-through', async () => {
  const { device } = await openHome('LUN6', { codec: { mode: 0 } });
  await after(() => device.change({ quickHearThrough: { on: true } }));
  await flip('Low Latency Mode', true);
  expect(alertMessages()).toEqual(['“Quick Hear-Through” is on.']);
  await answer('Close');
  await after(() => device.change({ quickHearThrough: { on: false } }));
  await flip('Low Latency Mode', true, 10_000);
  expect([device.state.lowLatency, shown.loading]).toEqual([true, false]);
});

test.each(['ORB6', 'LUN6', 'LUN7'])(
  '%s plays, pauses and steps through the tracks',
  async (code) => {
    const { device } = await openHome(code);
    await press('button', 'Play');
    screen.getByText('Harbour Lights');
    await press('button', 'Next track');
    screen.getByText('Papierflieger');
    await press('button', 'Pause');
    expect(device.state.media.playing).toBe(false);
  },
);

describe('the editor', () => {
  async function hideAndMove() {
    await press('button', 'Edit Display Items');
    await press('button', 'Hide: Ambience Control');
    const up = { nativeEvent: { actionName: 'increment' } };
    for (const _twice of [1, 2]) {
      await after(() =>
        screen.getByLabelText('Move: Low Latency Mode').props.onAccessibilityAction(up),
      );
    }
  }

  test('hides and moves cards, and the device keeps its list', async () => {
    const { app } = await openHome('LUN6');
    await hideAndMove();
    await after(() => phone.back());
    const edited = cards();
    expect(edited[0]).toBe('Low Latency Mode');
    expect(edited).not.toContain('Ambience Control');
    await app.unmount();
    await openHome('LUN6');
    expect(cards()).toEqual(edited);
  });

  test.each<[string, (device: SimulatedDevice) => void]>([
    ['a call', (device) => device.change({ call: { active: true } })],
    ['a lost link', popToTop],
  ])('%s that closes it loses no edit', async (_, close) => {
    const { app, device } = await openHome('ORB8');
    await press('button', 'Edit Display Items');
    await press('button', 'Hide: Ambience Control');
    // Before it has slid away, when another device's settings may have come.
    await after(() => close(device), 100);
    expect(getCurrentScreenName()).not.toBe('HomeEdit');
    expect(getDeviceAppSetting('homeSettingCardEnabledState')).toContainEqual({
      function: 'AmbienceControl',
      isEnabled: false,
    });
    await after(() => {}, 3000);
    await app.unmount();
    await openHome('ORB8', { call: { active: false } });
    expect(cards()).not.toContain('Ambience Control');
  });

  test('lets the user out when the storage fails, with the home as it was', async () => {
    await openHome('LUN7');
    const before = cards();
    await hideAndMove();
    faults.storage = true;
    await press('button', 'Done');
    expect([getCurrentScreenName(), alertMessages().length, cards()]).toEqual([
      'DeviceHome',
      1,
      before,
    ]);
    await press('button', 'Edit Display Items');
    screen.getByRole('button', { name: 'Hide: Ambience Control' });
    expect(getDeviceAppSetting('homeSettingCardEnabledState')).toBeUndefined();
  });

  test('stored lists that are none count as absent', async () => {
    phone.storage.set(
      storedKey('ORB8'),
      '{"homeSettingCardEnabledState":7,"homeSettingCardOpenState":{}}',
    );
    await openHome('ORB8');
    screen.getByRole('button', { name: /^Ambience Control$/, expanded: true });
  });
});

test('a call puts the sheet of a held card away', async () => {
  const { device } = await openHome('ORB8', { call: { active: false } });
  const touch = { persist() {}, nativeEvent: { pageX: 0, pageY: 0, timestamp: 0 } };
  const title = screen.getByRole('heading', { name: 'Ambience Control' });
  await after(() => fireEvent(title, 'responderGrant', touch));
  screen.getByRole('button', { name: 'Close' });
  await after(() => device.change({ call: { active: true } }));
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  screen.getByText('Talking on a call');
  await after(() => device.change({ call: { active: false } }));
});

test('a call leads to the calling home and back, also out of a change that holds the overlay', async () => {
  const { device } = await openHome('ORB8', { ambience: { mode: 0 } });
  await press('radio', 'Noise-Cancelling', 100);
  expect(shown.loading).toBe(true);
  await after(() => device.change({ call: { active: true } }), 5000);
  expect([getCurrentScreenName(), shown.loading]).toEqual(['CallingHome', false]);
  screen.getByText('Talking on a call');
  await after(() => phone.back());
  expect(getCurrentScreenName()).toBe('CallingHome');
  await press('button', /^Ambience Control/);
  expect(getCurrentScreenName()).toBe('AmbienceControl');
  await after(() => device.change({ quickHearThrough: { on: true } }));
  expect(getCurrentScreenName()).toBe('CallingHome');
  await after(() => device.change({ quickHearThrough: { on: false } }));
  await after(() => device.change({ call: { active: false } }));
  expect(getCurrentScreenName()).toBe('DeviceHome');
});
