import { screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { alertTexts } from '../../../../simulator/testing/observed';
import { failureOf } from '../../../../simulator/testing/operations';
import { phone } from '../../../../simulator/testing/phone';
import { requestsSent } from '../../../../simulator/testing/requests';
import { openScreen } from '../../../../simulator/testing/screen';
import { answer, flip, pass, switchOf, tap } from '../../../../simulator/testing/user';
import { saveDeviceAppSetting } from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { ConnectionStatusFunc } from '../../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { goBack } from '../../../Utils/navigation';
import { checkMicFeature } from '../../../Utils/Platform';

const { recorder, shown, faults } = phone.facilities;
const NOTHING = { doing: undefined, fileMs: undefined };

const reports = () =>
  shown.analytics.events
    .filter(({ name }) => name === 'UseCallRecorder')
    .map(({ parameters }) => parameters);
const audioCalls = () =>
  phone.calls.filter(({ module }) => module === 'RecordingModule').map(({ method }) => method);

async function openWithConsent() {
  const opened = await openScreen('CallMicSetting', 'ORB6');
  await after(() => void saveDeviceAppSetting('callingTest', true), 10);
  return opened;
}

describe('the call test', () => {
  beforeAll(() => failureOf(checkMicFeature(), 10));
  afterEach(() => phone.foreground());

  test('is not offered on a phone that cannot turn to the device’s microphone', async () => {
    const { module } = phone.port;
    const native = jest
      .spyOn(phone.port, 'module')
      .mockImplementation((name) => (name === 'RecordingModule' ? undefined : module(name)));
    await openScreen('CallNoiseCancelling', 'NEK1');
    expect(screen.queryByText('Call Testing')).toBeNull();
    native.mockRestore();
  });

  test('records nothing without consent, or without the permission', async () => {
    await openScreen('CallNoiseCancelling', 'NEK1');
    await tap('Start');
    await tap('Cancel');
    phone.setPermissions('deny');
    await tap('Start');
    await tap('Start', 5000);
    phone.setPermissions('allow');
    expect([recorder, audioCalls(), shown.loading]).toEqual([NOTHING, [], false]);
  });

  test.each([
    { route: 'CallNoiseCancelling', code: 'LUN7' },
    { route: 'CallMicSetting', code: 'ORB6' },
  ] as const)('on $code is recorded, played and discarded', async ({ route, code }) => {
    await openScreen(route, code);
    await tap('Start');
    await tap('Start', 2000);
    expect([shown.loading, recorder.doing]).toEqual([true, undefined]);
    await pass(4000);
    screen.getByText('Recording : 00:03 / 00:10');
    await pass(7000);
    expect(recorder).toEqual({ doing: undefined, fileMs: 10_000 });

    await tap('Start over', 7000);
    await tap('Stop');
    await tap('Play Back', 2500);
    screen.getByText('Playing : 00:02 / 00:04');
    await pass(2500);
    await tap('Discard and End');
    expect(recorder).toEqual(NOTHING);
    expect(reports()).toMatchObject([
      { device: `NKP-${code}`, mode: 'recording', time: 10, maxGain: 99 },
      { mode: 'recording', time: 4.4 },
      { mode: 'playing', time: 4.4, maxGain: 0 },
    ]);
  });

  const leavings = { background: () => phone.background(), back: goBack };

  test.each([
    ['background', 1000, 0],
    ['back', 1000, 0],
    ['background', 4000, 1],
    ['back', 4000, 2],
  ] as const)('ends with %s after %i ms, and keeps nothing', async (way, ms, events) => {
    await openWithConsent();
    await tap('Start', ms);
    await after(leavings[way]);
    await pass(5000);
    expect([recorder, shown.loading, reports().length]).toEqual([NOTHING, false, events]);
    expect(audioCalls().at(-1)).toBe('stopRecorderAudio');
  });

  test.each([1000, 4000])('says so when the recorder fails after %i ms', async (ms) => {
    await openWithConsent();
    await tap('Start', ms);
    faults.recorder = true;
    await pass(3000);
    faults.recorder = false;
    expect([alertTexts(), recorder.doing]).toEqual([['Error: Failed'], undefined]);
    await answer('Cancel');
    await tap('Play Back', 3000);
    screen.getByRole('button', { name: 'Start over' });
  });

  test('and the switch rest during a call', async () => {
    const { device } = await openScreen('CallNoiseCancelling', 'LUN7');
    await after(() => device.change({ call: { active: true } }));
    expect(screen.queryByText('Call Testing')).toBeNull();
    expect(switchOf('Noise-Reduction')).toBeDisabled();
    await after(() => device.change({ call: { active: false } }));
  });
});

test.each([
  { refuse: ['116/4'], restarts: false },
  { refuse: [], restarts: true },
])('call noise cancelling restarts LUN7: $restarts', async ({ refuse, restarts }) => {
  const { device } = await openScreen('CallNoiseCancelling', 'LUN7', {
    call: { noiseCancelling: false },
  });
  device.fault({ refuse });
  await flip('Noise-Reduction');
  expect(alertTexts()).toEqual([expect.stringContaining('this setting. After restarting')]);
  await answer('Restart', 15_000);
  if (!restarts) await answer('Cancel');
  expect([requestsSent().includes('112/30'), device.state.call.noiseCancelling]).toEqual([
    restarts,
    restarts,
  ]);
  expect([ConnectionStatusFunc.getRefStatus(), shown.loading]).toEqual(['SYNCHRONIZED', false]);
});
