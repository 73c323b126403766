import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { alertMessages } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';
import { requestsSent } from '../../../simulator/testing/requests';
import { openScreen } from '../../../simulator/testing/screen';
import { answer, choose, isChosen, pass, sees } from '../../../simulator/testing/user';
import { DeviceColor } from '../../Logics/DeviceSettings/DeviceColor/DeviceColor';
import { gfpsKeyData } from '../../Models/gfpsKeyData';
import { forceDebugMode } from '../../Utils/log';
import { goBack, navigate } from '../../Utils/navigation';

jest.mock('../../Models/gfpsKeyData', () => {
  const actual = jest.requireActual('../../Models/gfpsKeyData');
  const hex = (count: number) => require('node:crypto').randomBytes(count).toString('hex');
  const rows = Object.fromEntries(['BK', 'WH', 'GY'].map((name) => [name, [hex(64), hex(32)]]));
  return { ...actual, gfpsKeyData: actual.readKeyData(JSON.stringify({ NKP_ORB6: rows })) };
});

const [black, white, grey] = gfpsKeyData[0]?.data ?? [];
if (!black || !white || !grey) throw new Error('No rows');
const title = ({ colorName, modelId }: typeof black) => `${colorName} (${modelId})`;
const chosen = () => [black, white, grey].map(title).filter(isChosen);
const writes = () => requestsSent().filter((name) => name.startsWith('setGfps'));
const disable = () => after(() => fireEvent.press(screen.getByText(/GFPS設定を無効にする/)));
const open = () => openScreen('GfpsColorSetting', 'ORB6', { fastPair: { modelId: black.modelId } });

afterEach(() => {
  forceDebugMode(false);
  jest.restoreAllMocks();
});

test('a colour arrives whole and alone, and is selected once the device reports it', async () => {
  const { device } = await open();
  device.fault({ delayMs: 1000 });
  await choose(title(white), 500);
  await choose(title(grey), 0);
  await disable();
  expect(chosen()).toEqual([title(black)]);
  await pass(5000);

  expect(writes()).toEqual(['setGfpsModelId', 'setGfpsPublicKey', 'setGfpsPrivateKey']);
  const { modelId, publicKey, privateKey } = white;
  expect(device.state.fastPair).toEqual({ modelId, publicKey, privateKey });
  expect([chosen(), DeviceColor.getColorId(device.state.address)]).toEqual([[title(white)], 1]);
  screen.getByText(/^publicKey (0x[\da-f]{2},){63}0x[\da-f]{2}$/);
  expect(alertMessages()).toEqual([expect.stringContaining('再起動が必要です')]);
  await answer('Restart', 20_000);
  expect(phone.calls.map(({ method }) => method)).toContain('deviceReset');
});

test('disabling blanks the identity, and resets only when asked to', async () => {
  const { device } = await open();
  await disable();
  await answer('Later');
  expect(device.state.fastPair).toEqual({
    modelId: 'FFFFFF',
    publicKey: Array(64).fill(0),
    privateKey: Array(32).fill(0),
  });
  expect([chosen(), sees('modelID FFFFFF')]).toEqual([[], true]);
  const resets = () => phone.calls.filter(({ method }) => method === 'factoryReset');
  expect(resets()).toHaveLength(0);
  await disable();
  await answer('Reset', 10_000);
  expect(resets()).toHaveLength(1);
});

test.each([{ refuse: ['setGfpsPrivateKey'] }, { silent: ['setGfpsPrivateKey'] }, { silent: true }])(
  'a failed write is told as one and can be repeated, and leaks no key: %j',
  async (fault) => {
    const { device } = await open();
    const logs = (['log', 'warn'] as const).map((level) =>
      jest.spyOn(console, level).mockImplementation(() => {}),
    );
    forceDebugMode(true);
    device.fault(fault);
    await choose(title(white), 20_000);
    expect([alertMessages(), chosen()]).toEqual([['Failed to change settings.'], []]);
    await answer('Cancel');

    device.fault({ refuse: undefined, silent: undefined });
    await choose(title(white));
    expect(chosen()).toEqual([title(white)]);
    await answer('Later');

    const told = JSON.stringify([
      logs.map(({ mock }) => mock.calls.map(String)),
      screen
        .queryAllByText(/./)
        .map(({ children }) => children.filter((child) => typeof child === 'string')),
      phone.storage.keys().map(phone.storage.get),
      phone.facilities.shown.analytics,
    ]).toLowerCase();
    const start = white.privateKey.slice(0, 6);
    const digits = start.map((byte) => byte.toString(16).padStart(2, '0'));
    for (const form of [start.join(','), digits.join(''), digits.join(',0x')])
      expect(told).not.toContain(form);
    expect(requestsSent()).not.toContain('getGfpsPrivateKey');
  },
);

test('writes go on after the screen has closed, and keep those of the next one out', async () => {
  const { device } = await open();
  device.fault({ delayMs: 2000 });
  await choose(title(white), 0);
  await after(goBack);
  await after(() => navigate('GfpsColorSetting'));
  await choose(title(grey), 12_000);
  expect([writes().length, device.state.fastPair.privateKey]).toEqual([3, white.privateKey]);
  expect(alertMessages()).toEqual([]);
});

test('a model without rows is not supported', async () => {
  await openScreen('GfpsColorSetting', 'CUB2');
  screen.getByText('GFPSカラー設定に対応していません。');
  expect(requestsSent()).not.toContain('getGfpsPublicKey');
});
