import { holdDevice } from '../../../simulator/testing/heldDevice';
import { wait } from '../../../simulator/testing/phone';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import * as navigation from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';
import { AppStatusFunc } from '../AppManager/AppStatusFunc';
import { OnboardingFunc } from '../Onboarding/OnboardingFunc';
import { createConnectionManagerContext } from './ConnectionManagerContext';
import { ConnectionStatusFunc } from './ConnectionStatus/ConnectionStatusFunc';
import type { ConnectionStatus } from './ConnectionStatus/ConnectionStatusState';
import { navigateByStatus } from './navigateByStatus';

const moves: unknown[][] = [];
let stack: string[] = [];
jest.mock('../../Utils/navigation', () => ({
  replace: jest.fn(),
  popToTop: jest.fn(),
  popTo: jest.fn(),
  includesStack: jest.fn(),
  getCurrentScreenName: jest.fn(),
}));

const initOnboardingList = jest.spyOn(OnboardingFunc, 'initOnboardingList');

beforeEach(() => {
  initOnboardingList.mockResolvedValue([]);
  moves.length = 0;
  stack = [];
  jest.mocked(navigation.replace).mockImplementation((...move) => void moves.push(move));
  jest.mocked(navigation.popToTop).mockImplementation(() => void moves.push(['to top']));
  jest.mocked(navigation.includesStack).mockImplementation((name) => stack.includes(name));
  jest.mocked(navigation.popTo).mockImplementation((name) => void moves.push(['back to', name]));
  jest.mocked(navigation.getCurrentScreenName).mockImplementation(() => stack.at(-1) ?? '');
  holdDevice(LUN6_MODEL_INFO);
  AppStatusFunc.setStatus('ACTIVE');
});

async function show(status: ConnectionStatus): Promise<unknown[][]> {
  ConnectionStatusFunc.setStatus(status);
  navigateByStatus(createConnectionManagerContext());
  await wait(10);
  return moves;
}

test.each<[ConnectionStatus, unknown[][]]>([
  ['NOT_PERMITTED', [['BluetoothPermissionAlert']]],
  ['BT_OFF', [['to top'], ['BluetoothOffAlert']]],
  ['CONNECTING', []],
  ['SYNCHRONIZING', [['DeviceConnection', { connectingDevice: expect.anything() }]]],
  ['SYNCHRONIZED', [['to top'], ['DeviceHome']]],
  ['DETECTION_SUSPENDED', [['DetectionFailure', { isShowSupportList: true }]]],
  ['CONNECTION_FAILURE', [['ConnectionFailure', { errorInfo: null }]]],
  ['DISCONNECTED', [['to top']]],
  ['PAUSED', []],
])('%s', async (status, expected) => {
  expect(await show(status)).toEqual(expected);
});

test.each<[ConnectionStatus, string[], unknown[][]]>([
  ['PAUSED', ['Splash'], [['DeviceHome']]],
  ['SYNCHRONIZED', ['DeviceHome', 'DeviceConnection'], [['back to', 'DeviceHome']]],
  ['SYNCHRONIZED', ['DeviceHome', 'NoA2dpConnection'], [['back to', 'DeviceHome']]],
  ['SYNCHRONIZED', ['DeviceHome', 'Menu'], []],
  ['SYNCHRONIZED', ['NoA2dpConnection', 'Menu'], [['to top'], ['DeviceHome']]],
])('%s over %j leaves nobody on a screen without a way on', async (status, screens, expected) => {
  stack = screens;
  expect(await show(status)).toEqual(expected);
});

test('screens of set-up and menu stay', async () => {
  AppStatusFunc.setStatus('SETUP');
  expect(await show('SYNCHRONIZED')).toEqual([]);
});

test('the home waits for the onboarding, and for nobody when the device has gone', async () => {
  let open: PlainRoute[] = ['OnboardingDeviceColor'];
  initOnboardingList.mockImplementation(async () => {
    await new Promise((resolve) => setTimeout(resolve, 5));
    return open;
  });
  expect(await show('SYNCHRONIZED')).toEqual([['to top'], ['Onboarding']]);
  open = [];
  stack = ['DeviceHome'];
  expect(await show('SYNCHRONIZED')).toHaveLength(2);
  stack = [];
  navigateByStatus(createConnectionManagerContext());
  ConnectionStatusFunc.setStatus('NO_A2DP_CONNECTION');
  await wait(10);
  expect(moves).toHaveLength(2);
});

test('a device that is ready gets its home, even when the choice of the home fails', async () => {
  initOnboardingList.mockRejectedValue(new Error('Storage failed'));
  expect(await show('SYNCHRONIZED')).toEqual([['to top'], ['DeviceHome']]);
});

test('a home that was still being chosen does not take the place of a new splash', async () => {
  ConnectionStatusFunc.setStatus('SYNCHRONIZED');
  navigateByStatus(createConnectionManagerContext());
  AppStatusFunc.setStatus('LAUNCHING');
  await wait(10);
  expect(moves).toEqual([]);
});
