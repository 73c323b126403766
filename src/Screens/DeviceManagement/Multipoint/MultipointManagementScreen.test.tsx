import { screen, within } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import {
  type DeviceRecord,
  type Patch,
  PHONE,
  type SourceRecord,
} from '../../../../simulator/devices/DeviceRecord';
import type { SimulatedDevice } from '../../../../simulator/devices/SimulatedDevice';
import { after } from '../../../../simulator/testing/after';
import { alertTexts } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { answer, click, flip, isOn, pass, tap } from '../../../../simulator/testing/user';
import { testId } from '../../../Components/testId';
import { ConnectionStatusFunc } from '../../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { resetCell } from '../../../Logics/DeviceSettings/deviceCells';
import { AppBdAddressState } from '../../../Logics/DeviceSettings/Multipoint/MultipointState';
import { navigate, popToTop } from '../../../Utils/navigation';

const { shown } = phone.facilities;

const source = (name: string, number: number, patch: Partial<SourceRecord> = {}): SourceRecord => ({
  ...PHONE,
  address: `00:11:22:33:44:0${number}`,
  name,
  ...patch,
});
const LAPTOP = source('Laptop $&', 1);
const CONNECTED = { ...LAPTOP, connected: 3 };
const TV = { address: '00:11:22:33:44:09', name: 'TV' };

const open = (code: string, others = [LAPTOP], patch: Patch<DeviceRecord> = {}) =>
  openScreen('MultipointManagement', code, {
    sources: [PHONE, ...others],
    multipoint: true,
    visitor: TV,
    leAudio: { on: false, linked: false, sources: [] },
    ...patch,
  });

const buttonOf = (name: string, title: string) =>
  within(screen.getByLabelText(name)).getByRole('button', { name: title });
const press = (name: string, title: string, ms = 3500) => click(buttonOf(name, title), ms);

async function edit(): Promise<void> {
  if (!screen.queryByTestId(testId.dotsButton)) return tap('Edit');
  await tap('More options');
  await tap('Edit Connected Devices');
}

describe.each(['ORB6', 'LUN6', 'LUN7', 'NEK1'])('the sources of %s', (code) => {
  test('are connected, switched, disconnected and deleted', async () => {
    const { device } = await open(code);
    await press(LAPTOP.name, 'Connect', 500);
    expect(shown.loading).toBe(true);
    buttonOf(LAPTOP.name, 'Connect');
    await pass(3000);

    await tap(/^Laptop/);
    await flip('Media Audio', 500);
    expect(isOn('Media Audio')).toBe(true);
    await pass(500);
    expect([isOn('Media Audio'), device.state.sources[1]?.connected]).toEqual([false, 2]);
    await flip('Call Audio');
    expect(alertTexts()).toEqual(['The settings cannot be changed']);
    await answer('Close');
    expect(shown.analytics.events.slice(-1)).toMatchObject([
      { name: 'SetProfileOfConnectedDevice', parameters: { type: 'A2DP', settingValue: 'off' } },
    ]);

    await press(LAPTOP.name, 'Disconnect');
    await edit();
    await press(LAPTOP.name, 'Delete');
    expect(alertTexts()).toEqual(['Delete This Device: Delete Laptop $& from the list?']);
    await answer('Delete');
    expect([screen.queryByText(LAPTOP.name), device.state.sources.length, shown.loading]).toEqual([
      null,
      1,
      false,
    ]);
    expect(ConnectionStatusFunc.getRefStatus()).toBe('SYNCHRONIZED');
  });

  test('gain a new one through the dialog', async () => {
    const { device } = await open(code);
    device.fault({ delayMs: 1000 });
    await tap('Add', 500);
    // Nothing else can be opened until the device has answered.
    expect(shown.loading).toBe(true);
    device.fault({ delayMs: 0 });
    await pass(1000);
    expect(shown.loading).toBe(false);
    screen.getByText('Waiting for connection.');
    await pass(40_000);
    screen.getByText('Connected with TV.');
    await tap('Done');
    buttonOf('TV', 'Disconnect');
    await tap('Add');
    expect(alertTexts()).toEqual([expect.stringContaining('two devices')]);
    await answer('Close');
  });

  test('lose this phone only after a question', async () => {
    await open(code);
    await press(PHONE.name, 'Disconnect');
    await answer('Cancel');
    expect(phone.state.links).toEqual([code]);
    await press(PHONE.name, 'Disconnect');
    await answer('Disconnect', 12_000);
    expect([ConnectionStatusFunc.getRefStatus(), shown.loading]).toEqual([
      'NO_A2DP_CONNECTION',
      false,
    ]);
  });
});

describe('multipoint', () => {
  test.each([
    { code: 'ORB6', ms: 30_000 },
    { code: 'LUN6', ms: 300_000 },
  ])('pairing with nobody ends on $code after $ms ms', async ({ code, ms }) => {
    const { device } = await open(code, [], { visitor: null });
    await tap('Add');
    await after(() => {}, ms - 3000);
    expect(device.state.pairing).toBe(true);
    await pass(4000);
    expect([device.state.pairing, screen.queryByText('Waiting for connection.')]).toEqual([
      false,
      null,
    ]);
  });

  test.each([
    {
      end: 'its Done, after a known source came by itself',
      act: async (device: SimulatedDevice) => {
        const [own = PHONE] = device.state.sources;
        await after(() => device.change({ sources: [own, CONNECTED] }));
        await tap('Done');
      },
    },
    {
      end: 'a call, which closes the screen',
      act: async () => {
        await after(popToTop);
        await pass(1000);
      },
    },
    { end: 'an answer that comes too late', delayMs: 7000, act: () => pass(20_000) },
    {
      end: 'an answer that comes after the user has gone on',
      delayMs: 1500,
      act: () => after(() => navigate('AppInformation'), 5000),
    },
  ])('no source is waited for without a dialog, such as after $end', async ({ delayMs, act }) => {
    const { device } = await open('LUN6', [LAPTOP], { visitor: null });
    device.fault({ delayMs: delayMs ?? 0 });
    await tap('Add', 500);
    await act(device);
    expect([device.state.pairing, screen.queryByText('Waiting for connection.')]).toEqual([
      false,
      null,
    ]);
  });

  test('goes off without the other source, and on again before a new one is added', async () => {
    const { device } = await open('ORB6', [CONNECTED]);
    await tap('More options');
    await tap('Disable Multipoint');
    await answer('Disable Multipoint', 2000);
    screen.getByText('Multipoint connection is disabled.');
    await press(LAPTOP.name, 'Connect');
    expect(device.state.sources[1]?.connected).toBe(0);
    await tap('Add');
    await answer('Enable Multipoint');
    expect(device.state).toMatchObject({ multipoint: true, pairing: true });
    await tap('Cancel');
  });

  test('leaves it to the device to make room in a full list', async () => {
    await open('LUN6', [LAPTOP, source('Car', 2), source('Tablet', 3)]);
    await tap('Add');
    await answer('Automatically Delete One Device', 11_000);
    await tap('Done');
    expect(screen.queryByText(LAPTOP.name)).toBeNull();
    buttonOf('Car', 'Connect');
  });

  test('waits for no new source when a known one has come under the question about a full list', async () => {
    const others = [source('Car', 2), source('Tablet', 3)];
    const { device } = await open('LUN6', [LAPTOP, ...others]);
    await tap('Add');
    const [own = PHONE] = device.state.sources;
    await after(() => device.change({ sources: [own, CONNECTED, ...others] }), 500);
    await answer('Automatically Delete One Device');
    expect([alertTexts(), device.state.pairing]).toEqual([
      [expect.stringContaining('two devices')],
      false,
    ]);
    await answer('Close');
  });

  test('deletes no source from one bud alone, also when the other leaves under the question', async () => {
    const { device } = await open('ORB6');
    await edit();
    await press(LAPTOP.name, 'Delete');
    await after(() => device.change({ buds: { secondary: false } }), 500);
    await answer('Delete', 2000);
    expect(alertTexts()).toEqual([expect.stringContaining('L and R side')]);
    await answer('Cancel');
    await press(LAPTOP.name, 'Delete');
    expect(alertTexts()).toEqual([expect.stringContaining('L and R side')]);
    await answer('Cancel');
    expect(device.state.sources).toHaveLength(2);
    device.change({ buds: { secondary: true } });
  });

  test('takes no answer to a question from before a reconnection', async () => {
    const { device } = await open('LUN6', [LAPTOP, source('Car', 2), source('Tablet', 3)]);
    await tap('Add');
    await after(() => phone.unlink('LUN6'), 5000);
    await after(() => phone.link('LUN6'), 20_000);
    expect(ConnectionStatusFunc.getRefStatus()).toBe('SYNCHRONIZED');
    await answer('Automatically Delete One Device', 2000);
    expect([device.state.pairing, device.state.sources.length]).toEqual([false, 4]);
  });

  test.each([
    { name: 'out of reach', away: true, fault: {}, ms: 1000 },
    { name: 'refused', fault: { refuse: ['115/4'] }, ms: 500 },
    { name: 'not answered', fault: { silent: ['115/4'] }, ms: 5500 },
    { name: 'cut off', fault: { dropLink: 1 }, ms: 11_000 },
  ])('says when a connection is $name', async ({ away, fault, ms }) => {
    const { device } = await open('LUN6', [{ ...LAPTOP, away }]);
    await pass(2000);
    device.fault(fault);
    await press(LAPTOP.name, 'Connect', ms);
    expect([alertTexts(), shown.loading]).toEqual([
      [expect.stringMatching(/^Connection failure/)],
      false,
    ]);
    await answer('Close');
  });

  test('takes a report that comes before the reply', async () => {
    const { device } = await open('ORB6');
    device.fault({ delayMs: 1000 });
    await press(LAPTOP.name, 'Connect', 500);
    device.change({ sources: [{ ...PHONE, connected: 3, active: true }, CONNECTED] });
    await pass(1000);
    expect(shown.loading).toBe(false);
    await pass(11_000);
    expect(alertTexts()).toEqual([]);
  });

  test('lists and disconnects sources on LE Audio while that is on', async () => {
    const leAudio = { on: true, linked: false, sources: [{ ...LAPTOP, connected: 1 }] };
    const { device } = await open('LUN7', [], { leAudio });
    await press(LAPTOP.name, 'Disconnect');
    buttonOf(LAPTOP.name, 'Connect');
    expect(device.state.leAudio.sources).toMatchObject([{ connected: 0 }]);
    device.change({ leAudio: { on: false, sources: [] } });
  });

  test('on an iPhone asks the device whose source it is, where that is not known', async () => {
    const { device } = await open('LUN6', [CONNECTED]);
    resetCell(AppBdAddressState, '');
    await press(LAPTOP.name, 'Disconnect', 10_000);
    buttonOf(LAPTOP.name, 'Connect');
    expect([alertTexts(), shown.loading, ConnectionStatusFunc.getRefStatus()]).toEqual([
      [],
      false,
      'SYNCHRONIZED',
    ]);
    expect(getDefaultStore().get(AppBdAddressState)).toBe(phone.os === 'ios' ? PHONE.address : '');
    expect(device.state.sources[1]?.connected).toBe(0);
  });
});
