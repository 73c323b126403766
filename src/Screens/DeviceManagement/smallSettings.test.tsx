import { screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { alertTexts } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { answer, choose, flip } from '../../../simulator/testing/user';

test.each([
  {
    route: 'EarDetection',
    code: 'DAR6',
    act: () => flip('Auto Pause/Play'),
    request: 'v68',
    record: { wearing: { playPause: false } },
  },
  {
    route: 'EarDetection',
    code: 'ORB8',
    act: () => flip('Auto Power Off'),
    request: '112/27',
    record: { wearing: { powerOff: true } },
  },
  {
    route: 'AutoPowerOffOnDisconnect',
    code: 'QEN2',
    act: () => flip('Auto Power Off'),
    request: 'v45',
    record: { power: { offOnDisconnect: false } },
  },
  {
    route: 'AutoPowerOffOnIdle',
    code: 'LUN7',
    act: () => choose('15min'),
    request: '112/49',
    record: { power: { offWhenIdle: true, idleMinutes: 15 } },
  },
  {
    route: 'BudsAttach',
    code: 'LUN7',
    act: () => choose('Pause Music'),
    request: '112/60',
    record: { wearing: { attach: 2 } },
  },
  {
    route: 'CallMicSetting',
    code: 'ORB6',
    act: () => choose('Noise-Reduction Mode'),
    request: 'setDspConfigImage',
    record: { call: { microphone: 1 } },
  },
  {
    route: 'CallNoiseCancelling',
    code: 'NEK1',
    act: () => flip('Noise-Reduction'),
    request: 'v80',
    record: { call: { noiseCancelling: true } },
  },
] as const)('$route on $code says when it is refused, and works at the next try', async (row) => {
  const { device } = await openScreen(row.route, row.code);
  device.fault({ refuse: [row.request] });
  await row.act();
  expect(alertTexts()).toEqual(['Error: Failed to change settings.']);
  await answer('Cancel');

  device.fault({ refuse: [] });
  await row.act();
  expect(device.state).toMatchObject(row.record);
  expect([alertTexts(), phone.facilities.shown.loading]).toEqual([[], false]);
});

test('what hangs on ear detection goes when the device switches it off', async () => {
  const { device } = await openScreen('EarDetection', 'ORB8');
  screen.getByText('Auto Pause/Play');
  await after(() => device.change({ wearing: { detection: false } }));
  expect(screen.queryByText('Auto Pause/Play')).toBeNull();
});

test('the time until power off rests while its switch is off, and comes back with it', async () => {
  const { device } = await openScreen('AutoPowerOffOnIdle', 'ORB6', {
    power: { offWhenIdle: false, idleMinutes: 60 },
  });
  await choose('5min');
  await flip('Auto Power Off');
  expect(device.state.power).toMatchObject({ offWhenIdle: true, idleMinutes: 60 });
});

test.each([
  { code: 'LUN6', request: '112/50', fastMs: 320, slowMs: 500 },
  { code: 'LUN7', request: '112/39', fastMs: 400, slowMs: 600 },
])(
  "button speed sends $code's own times, and shows the device's when a choice fails",
  async (row) => {
    const { device } = await openScreen('MultiClickInterval', row.code, {
      keys: { multiClickMs: row.fastMs },
    });
    await choose('Slow');
    expect(device.state.keys.multiClickMs).toBe(row.slowMs);
    device.fault({ refuse: [row.request] });
    await choose('Normal');
    await answer('Cancel');
    screen.getByRole('radio', { name: 'Slow', checked: true });
    expect([device.state.keys.multiClickMs, phone.facilities.shown.loading]).toEqual([
      row.slowMs,
      false,
    ]);
  },
);

test('the app tells its version and whose code it contains', async () => {
  await openScreen('AppInformation', 'LUN6');
  screen.getByText('1.0.0');
  screen.getByText(/under the MIT License.* jotai .*Permission is hereby granted/);
  screen.getByText(/Open Font License.*Orbitron/);
  expect(screen.queryByText(/ (jest|typescript|react-native-web) /)).toBeNull();
});
