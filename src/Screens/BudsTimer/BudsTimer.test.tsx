import { act, fireEvent, screen } from '@testing-library/react-native';
import type { DeviceRecord, Patch, TimerRecord } from '../../../simulator/devices/DeviceRecord';
import type { SimulatedDevice } from '../../../simulator/devices/SimulatedDevice';
import { after } from '../../../simulator/testing/after';
import { forgetSoundscapes, sounding } from '../../../simulator/testing/areas/soundscapes';
import { finger } from '../../../simulator/testing/finger';
import { mountScreens } from '../../../simulator/testing/mountScreens';
import { alertTexts, eventsNamed } from '../../../simulator/testing/observed';
import { clock, phone } from '../../../simulator/testing/phone';
import { requestsSent } from '../../../simulator/testing/requests';
import { openScreen } from '../../../simulator/testing/screen';
import { answer, choose, flip, isOn, pass, tap } from '../../../simulator/testing/user';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import { getDeviceAppSetting } from '../../Logics/ConnectedDevice/DeviceAppSettings';
import { BudsTimerFunc } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerFunc';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import { goBack, navigate } from '../../Utils/navigation';

const EMPTY: TimerRecord = {
  id: '000000000000',
  label: '',
  sound: 0,
  seconds: 0,
  state: 'off',
  endsAt: 0,
};
const RINGING = /^The specified time/;

/** With these timers saved, each a label and its seconds. */
function open(
  route: 'BudsTimer' | 'DeviceHome',
  saved: Record<string, number> = {},
  patch: Patch<DeviceRecord> = {},
  code = 'LUN7',
) {
  const budsTimerData = Object.entries(saved).map(([labelName, time], index) => ({
    timerId: `00170000000${index}`,
    labelName,
    time,
    sound: 0,
  }));
  const key = `DEVICE_APP_SETTINGS_${phone.device(code).state.address}`;
  phone.storage.set(key, JSON.stringify({ budsTimerData }));
  return openScreen(route, code, { timers: [EMPTY, EMPTY], battery: { primary: 80 }, ...patch });
}

const savedLabels = () => getDeviceAppSetting('budsTimerData')?.map(({ labelName }) => labelName);
const states = (device: SimulatedDevice) => device.state.timers.map(({ state }) => state);
const atDevice = (device: SimulatedDevice, state: TimerRecord['state']) => {
  const [first = EMPTY, second = EMPTY] = device.state.timers;
  return after(() => device.change({ timers: [{ ...first, state }, second] }), 500);
};

async function turn(unit: string, steps: number) {
  const nativeEvent = { actionName: steps > 0 ? 'increment' : 'decrement' };
  for (let step = 0; step < Math.abs(steps); step += 1) {
    const wheel = screen.getByRole('adjustable', { name: new RegExp(unit) });
    await after(() => wheel.props.onAccessibilityAction({ nativeEvent }), 10);
  }
}

beforeAll(SoundscapeFunc.init);
afterEach(() => act(forgetSoundscapes));

test.each(['LUN7', 'ORB6', 'CUB2'])('%s: a timer from its making to its alarm', async (code) => {
  const { device } = await open('BudsTimer', {}, {}, code);
  await tap('Add');
  await tap(/^Label/);
  await fireEvent.changeText(screen.getByDisplayValue('Timer'), 'Tea $&');
  await tap('Save');
  await tap(/^Alarm Type/);
  await choose('Sound 1');
  await after(() => phone.background());
  expect(device.state.timerPreview).toBeNull();
  await after(() => phone.foreground());
  await choose('Sound 2');
  expect(device.state.timerPreview).toBe(1);
  await tap('Close');
  expect(device.state.timerPreview).toBeNull();
  await turn('min', -9);
  await tap('Start');
  expect(device.state.timers[0]).toMatchObject({ label: 'Tea $&', seconds: 60, sound: 1 });

  phone.calls.length = 0;
  await pass(29_500);
  screen.getByText('00 : 30');
  expect(requestsSent()).toEqual([]);
  await pass(31_000);
  screen.getByText('The specified time for [Tea $&] has been reached.');
  await tap('Stop Timer');
  expect([states(device), screen.queryByText(RINGING)]).toEqual([['off', 'off'], null]);
});

test.each([
  { hours: 2, seconds: 7500, unit: 'hrs' },
  { hours: 5, seconds: 18_000, unit: 'hrs' },
  { hours: 1, seconds: 3900, unit: 'hr' },
])('$hours hours on top of five minutes are $seconds s', async ({ hours, seconds, unit }) => {
  await open('BudsTimer');
  await tap('Add');
  await turn('hr', hours);
  screen.getByRole('adjustable', { name: unit });
  screen.getByRole('adjustable', { name: 'min', disabled: hours === 5 });
  expect(getDeviceAppSetting('budsTimerData')?.[0]?.time).toBe(seconds);
});

test.each(['Start', 'Close'])(
  '"%s" does not wait for the end of a drag that the system has taken away',
  async (button) => {
    await open('BudsTimer');
    await tap('Add');
    const [hours] = screen.container.queryAll(({ props }) => props.snapToOffsets);
    if (!hours) throw new Error('No wheel');
    await fireEvent(hours, 'scrollBeginDrag', { nativeEvent: { contentOffset: { x: 0, y: 0 } } });
    await tap(button);
    screen.getByText('Edit Timer');
    await pass(5000);
    expect(screen.queryByText('Edit Timer')).toBeNull();
  },
);

describe('the rules', () => {
  test('two timers run, but not a third, and none that would ring with another', async () => {
    const { device } = await open('BudsTimer', { Tea: 300, Egg: 300, Nap: 600, Walk: 900 });
    await flip('Tea');
    await flip('Egg');
    expect(alertTexts()).toEqual(['Error: Failed']);
    await answer('Cancel');
    await flip('Nap');
    await flip('Walk');
    expect(alertTexts()).toEqual(['Up to two timers can run at the same time.']);
    expect(device.state.timers.map(({ label }) => label)).toEqual(['Tea', 'Nap']);
    expect(eventsNamed('StartTimer').map(({ settingTime }) => settingTime)).toEqual([300, 600]);
  });

  test('a low battery asks first, and a refusing device leaves the switch off', async () => {
    const { device } = await open('BudsTimer', { Tea: 300 }, { battery: { primary: 5 } });
    await flip('Tea');
    await answer('Close');
    expect(states(device)).toEqual(['off', 'off']);
    device.fault({ refuse: ['112/53'] });
    await flip('Tea');
    await answer('Start', 7000);
    expect([isOn('Tea'), alertTexts()]).toEqual([false, []]);
  });

  test('ten timers are saved, and only one that does not run is deleted', async () => {
    const nine = Array.from({ length: 9 }, (_, index) => [`$& ${index}`, 60 * (index + 1)]);
    await open('BudsTimer', Object.fromEntries(nine));
    await tap('Add');
    await after(() => phone.back());
    await tap('Add');
    expect(alertTexts()).toEqual(['Up to 10 timers can be saved.']);
    await answer('OK');
    await flip('$& 1');
    await tap('Delete: $& 1');
    expect(alertTexts()).toEqual(['Cannot be deleted while timer is running.']);
    await answer('OK');
    // As VoiceOver does: over the middle of the button lies the timer's switch.
    const remove = screen.getByRole('button', { name: 'Delete: $& 0' });
    await after(() => fireEvent(remove, 'accessibilityTap', {}));
    expect(alertTexts()).toEqual(['Do you want to delete [$& 0]?']);
    await answer('Delete');
    await after(() => phone.back());
    expect(eventsNamed('SavedTimerListLength')).toEqual([{ device: 'NKP-LUN7', length: 9 }]);
  });

  test('a timer that was stored damaged is left out', async () => {
    await open('BudsTimer', { Tea: Number.NaN, Nap: 300 });
    expect(screen.queryByText('Tea')).toBeNull();
    screen.getByText('Nap');
  });

  test.each([
    { swipe: -30, opensEditor: true },
    { swipe: -40, opensEditor: false },
  ])('after a swipe of $swipe a tap opens the editor: $opensEditor', async (row) => {
    await open('BudsTimer', { Tea: 5400 });
    const cell = screen.getByRole('button', { name: /1hr30min/ });
    const hand = finger(cell.parent ?? cell);
    await hand.move(-12, 0);
    await hand.move(row.swipe, 0);
    await hand.up();
    await tap(/1hr30min/);
    expect(screen.queryByText('Edit Timer') !== null).toBe(row.opensEditor);
  });
});

describe('the countdown', () => {
  test('follows a timer that was started at the earbuds', async () => {
    const { device } = await open('BudsTimer');
    const egg = { ...EMPTY, id: '001800000000', label: 'Egg', seconds: 200 };
    const timers = [{ ...egg, state: 'running' as const, endsAt: clock.now() + 200_000 }, EMPTY];
    await after(() => device.change({ timers }), 15_000);
    screen.getByRole('button', { name: /^Egg.*00 : 03 : 0\d$/ });
  });

  test.each([-600_000, 600_000])('goes on when the clock is set by %i ms', async (ms) => {
    await open('BudsTimer', { Tea: 300 });
    await flip('Tea', 10_000);
    const { now } = phone.port.timers;
    const set = jest.spyOn(phone.port.timers, 'now').mockImplementation(() => now() + ms);
    await pass(20_000);
    set.mockRestore();
    screen.getByText(/^00 : 04 : (29|30|31)$/);
  });

  test('goes on when the device does not answer the screen', async () => {
    const { device } = await open('DeviceHome', { Tea: 120 });
    await flip('Tea');
    device.fault({ delayMs: 60_000 });
    await after(() => navigate('BudsTimer'), 25_000);
    screen.getByText(/^00 : 01 : 3\d$/);
  });
});

describe('the card', () => {
  test('shows what the device counts, also a timer that this phone has never seen', async () => {
    const running = (id: string, label: string, left: number): TimerRecord => ({
      id,
      label,
      sound: 0,
      seconds: 600,
      state: 'running',
      endsAt: clock.now() + left * 1000,
    });
    const timers = [running('001700000000', 'Black tea', 500), running('001800000000', 'Egg', 200)];
    const { device } = await open('DeviceHome', { Tea: 300 }, { timers });
    expect(savedLabels()).toEqual(['Egg', 'Black tea']);
    await tap(/^Private Timer$/, 10_000);
    const left = ((timers[1]?.endsAt ?? 0) - clock.now()) / 1000;
    const [, minutes, seconds] = String(screen.getByText(/^00 : /).children[0]).split(' : ');
    expect(Math.abs(Number(minutes) * 60 + Number(seconds) - left)).toBeLessThan(1.5);
    await flip('Private Timer');
    expect([states(device), isOn('Private Timer')]).toEqual([['running', 'off'], true]);
  });

  test('keeps the timers just made when its switch is quicker than the device', async () => {
    const { device } = await open('DeviceHome', { Tea: 120 });
    await after(() => navigate('BudsTimer'));
    await tap('Add');
    device.fault({ delayMs: 1500 });
    await after(goBack, 600);
    await flip('Tea', 10_000);
    expect([savedLabels(), states(device)]).toEqual([
      ['Tea', 'Timer'],
      ['running', 'off'],
    ]);
  });

  test('does not tick under another screen', async () => {
    await open('DeviceHome', { Tea: 120 });
    await flip('Tea');
    await after(() => navigate('Menu'), 20_000);
    expect(screen.queryByText(/^00 : 01 : 3\d$/, { includeHiddenElements: true })).toBeNull();
    await after(goBack);
    await pass(500);
    screen.getByText(/^00 : 01 : 3\d$/);
  });

  test('ends the soundscape that it was started with', async () => {
    await open('DeviceHome', { Tea: 60 });
    await tap(/Summer Rain/, 4000);
    await tap('Play: Soundscape');
    await flip('Tea', 62_000);
    expect(sounding()).toBeUndefined();
    expect(eventsNamed('SetTimerWithSoundscapeOnHome')).toHaveLength(1);
    expect(eventsNamed('EndTimerWithSound')).toMatchObject([
      { selectedSoundName: 'Summer Rain', settingTime: 60, soundPlayedTime: 60 },
    ]);

    await tap('Stop Timer', 1000);
    await flip('Tea', 62_000);
    expect([eventsNamed('EndTimer').length, eventsNamed('EndTimerWithSound').length]).toEqual([
      2, 1,
    ]);
  });
});

describe('the alarm', () => {
  async function running() {
    const { device } = await open('BudsTimer', { Tea: 300 });
    await flip('Tea');
    return device;
  }
  const isHostFree = () => AppScreen.modalDialogView?.canAcquireDialogId();

  test.each([
    ['at the earbuds', (device: SimulatedDevice) => atDevice(device, 'off')],
    ['with the link', () => after(() => phone.unlink('LUN7'))],
  ])('that ends %s takes its alert along', async (_, end) => {
    const device = await running();
    await atDevice(device, 'ringing');
    await pass(500);
    screen.getByText(RINGING);
    phone.calls.length = 0;
    await end(device);
    await pass(2000);
    expect([screen.queryByText(RINGING), isHostFree()]).toEqual([null, true]);
    expect(requestsSent()).not.toContain('112/53');
  });

  test('ends the soundscape without a screen too, and the next screens let both timers be stopped', async () => {
    const { device, app } = await open('DeviceHome', { Tea: 60, Nap: 63 });
    await tap(/Summer Rain/, 4000);
    await tap('Play: Soundscape');
    await after(() => navigate('BudsTimer'));
    await flip('Tea');
    await flip('Nap');
    await app.unmount();
    await after(() => {}, 64_000);
    expect([states(device), sounding()]).toEqual([['ringing', 'ringing'], undefined]);

    await mountScreens();
    await pass(1000);
    screen.getByText('The specified time for [Tea] has been reached.');
    await tap('Stop Timer', 3000);
    screen.getByText('The specified time for [Nap] has been reached.');
    await tap('Stop Timer', 3000);
    expect([states(device), screen.queryByText(RINGING)]).toEqual([['off', 'off'], null]);
  });

  test('whose slot a new connection has emptied meanwhile holds up no later dialog', async () => {
    const device = await running();
    const host = AppScreen.modalDialogView;
    const otherDialog = (await host?.acquireDialogId()) ?? -1;
    await atDevice(device, 'ringing');
    await after(() => {
      void host?.dismissAndRelease(otherDialog);
      BudsTimerFunc.init();
    }, 3000);
    expect([screen.queryByText(RINGING), isHostFree()]).toEqual([null, true]);
  });

  test.each([
    { meanwhile: 'ringing', busyMs: 0, isAnnounced: true },
    { meanwhile: 'running', busyMs: 0, isAnnounced: false },
    { meanwhile: 'ringing', busyMs: 2000, isAnnounced: false },
  ] as const)('behind a dialog of $busyMs ms, then $meanwhile', async (row) => {
    const device = await running();
    const host = AppScreen.modalDialogView;
    const otherDialog = (await host?.acquireDialogId()) ?? -1;
    await atDevice(device, 'ringing');
    await pass(row.busyMs);
    await after(() => void host?.dismissAndRelease(otherDialog), 0);
    await atDevice(device, row.meanwhile);
    await pass(3000);
    expect([screen.queryByText(RINGING) !== null, isHostFree()]).toEqual([
      row.isAnnounced,
      !row.isAnnounced,
    ]);
  });
});
