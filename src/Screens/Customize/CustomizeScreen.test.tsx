import { fireEvent, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { testRowsOfAllModels } from '../../../simulator/suites/bothPhones/testRowsOfAllModels';
import { after } from '../../../simulator/testing/after';
import { alertMessages } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { sees, tap } from '../../../simulator/testing/user';
import { ConnectionStatusFunc } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ShouldSetListState } from '../../Logics/Onboarding/OnboardingState';
import { getCurrentScreenName } from '../../Utils/navigation';
import { checkCameraFeature } from '../../Utils/Platform';

const openSystemTab = () =>
  after(() => fireEvent.press(screen.getByRole('tab', { name: 'System' })));

testRowsOfAllModels();

test('values follow the device, and the codec row names the codec in use', async () => {
  const { device } = await openScreen('Customize', 'ORB6', {
    codec: { mode: 0, streaming: 2 },
    volume: { balance: -30 },
  });
  screen.getByRole('button', { name: 'L/R Balance Adjustment Left: 30' });
  screen.getByRole('button', { name: 'Audio Codecs AAC' });
  await after(() => device.change({ codec: { streaming: 6 }, ambience: { mode: 2 } }));
  screen.getByRole('button', { name: 'Audio Codecs LDAC' });
  screen.getByRole('button', { name: 'Ambience Control Noise-Cancelling' });
});

const BOTH_BUDS = 'The L and R side of the product must be connected.';
const LE_AUDIO = 'Turn off LE Audio to use this function.';

test.each([
  { code: 'ORB8', row: /^L\/R Balance/, patch: { buds: { secondary: false } }, says: [BOTH_BUDS] },
  { code: 'LUN7', row: /^Low Latency/, patch: { leAudio: { on: true } }, says: [LE_AUDIO] },
  { code: 'LUN7', row: /^NKP-LUN7/, patch: { leAudio: { on: true } }, says: [LE_AUDIO] },
  {
    code: 'QEN2',
    row: /^Audio Codecs/,
    patch: { codec: { twsPlus: true } },
    says: [expect.stringContaining('Stereo Plus')],
  },
  { code: 'LUN6', row: /^Ambience/, patch: { quickHearThrough: { on: true } }, says: [] },
  { code: 'LUN3', row: /^Ambience/, patch: { talkThrough: { on: true } }, says: [] },
  { code: 'NEK2', row: /^Equalizer/, patch: { eq: { backgroundMusic: true } }, says: [] },
])('$row of $code stays shut with $patch', async ({ code, row, patch, says }) => {
  await openScreen('Customize', code, patch);
  await tap(row);
  expect([getCurrentScreenName(), alertMessages()]).toEqual(['Customize', says]);
  await after(() => phone.facilities.shown.alerts[0]?.press());
});

test.each([
  ['DAR6', 'EqualizerPreset'],
  ['NEK1', 'EqualizerPresetList'],
  ['LUN3', 'EasyEq'],
  ['WDN1', 'EqualizerModeSelect'],
  ['ORB6', 'EqualizerV2'],
])('the equalizer row of %s opens %s', async (code, route) => {
  await openScreen('Customize', code, { talkThrough: { on: false } });
  await tap(/^Equalizer/);
  expect(getCurrentScreenName()).toBe(route);
});

test('opening the sources counts as having made their setting', async () => {
  await openScreen('Customize', 'ORB6');
  await after(() => getDefaultStore().set(ShouldSetListState, ['OnboardingMultipoint']));
  await openSystemTab();
  await tap('Connected Device Management');
  expect(getDefaultStore().get(ShouldSetListState)).toEqual([]);
});

test('the row of 360 Reality Audio comes and goes with the network', async () => {
  await after(() => void checkCameraFeature());
  await openScreen('Customize', 'ORB8');
  for (const isOnline of [false, true]) {
    await after(() => phone.setNetwork(isOnline));
    expect(sees('360 Reality Audio')).toBe(isOnline);
  }
});

test('"Disconnect" lets go of a device even when that refuses to part', async () => {
  const { device } = await openScreen('Customize', 'DAR6');
  device.fault({ refuse: ['0x021D'] });
  const statuses: string[] = [];
  const stop = ConnectionStatusFunc.setOnStatusChanged((status) => statuses.push(status));
  await tap('Disconnect');
  stop();
  expect(statuses[0]).toBe('DISCONNECTED');
});
