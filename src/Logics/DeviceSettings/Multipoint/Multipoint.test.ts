import { PHONE, type SourceRecord } from '../../../../simulator/devices/DeviceRecord';
import { connectAnew } from '../../../../simulator/testing/connection';
import { failureOf } from '../../../../simulator/testing/operations';
import { phone, wait } from '../../../../simulator/testing/phone';
import { BtProfile } from '../../../Models/DeviceSettingTypes';
import { LeAudioMultipointFunc } from '../LeAudioMultipoint/LeAudioMultipointFunc';
import { StreamingCodecFunc } from '../StreamingCodec/StreamingCodecFunc';
import { MultipointFunc } from './MultipointFunc';

const { A2DP, A2DP_HFP, HFP } = BtProfile;

const source = (name: string, last: string, patch: Partial<SourceRecord> = {}): SourceRecord => ({
  address: `00:11:22:33:44:${last}`,
  name,
  connected: 0,
  active: false,
  profiles: 3,
  ...patch,
});
const LAPTOP = source('Laptop', '01');
const TV = source('TV', '02');
const OWN = { ...PHONE, connected: 3, active: true };

const connect = (code: string, others = [LAPTOP]) =>
  connectAnew(code, { sources: [PHONE, ...others], visitor: TV, leAudio: { sources: [] } });

/** Each source with its connected profiles, and a star for the active one. */
const shown = (list = MultipointFunc.getRefPairedDeviceList()) =>
  list.map(
    ({ name, connectedProfile, isConnected, isActive }) =>
      `${name} ${connectedProfile ?? isConnected}${isActive ? '*' : ''}`,
  );

test.each(['NEK1', 'LUN6', 'ORB6', 'LUN7'])('the list of %s follows its reports', async (code) => {
  await connect(code);
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 0']);
  expect(MultipointFunc.getRefAppBdAddress()).toBe(PHONE.address);
  const heard: string[] = [];
  MultipointFunc.setOnDeviceConnected(({ name }) => heard.push(`${name} connected`));
  MultipointFunc.setOnA2dpDisconnected(LAPTOP.address, () => heard.push('no music'));
  MultipointFunc.setOnDeviceRemoved(LAPTOP.address, () => heard.push('removed'));

  await failureOf(MultipointFunc.connectToPairedDevice(LAPTOP.address), 100);
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 0']);
  await wait(1000);
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 3']);

  await failureOf(MultipointFunc.changeProfileOfConnectedDevice(LAPTOP.address, A2DP, false));
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 2']);
  await failureOf(MultipointFunc.disconnectToPairedDevice(LAPTOP.address));
  await failureOf(MultipointFunc.removePairedDevice(LAPTOP.address));
  await failureOf(MultipointFunc.enterPairingModeForMultipoint());
  expect(shown()).toEqual(['My Phone 3*', 'TV 3']);
  expect(heard).toEqual(['Laptop connected', 'no music', 'no music', 'removed', 'TV connected']);
});

test('a source that connects twice while it is being read joins the list once, with its late name', async () => {
  const device = await connect('ORB6');
  const withTv = (patch: Partial<SourceRecord>) =>
    device.change({ sources: [OWN, LAPTOP, { ...TV, ...patch }] });
  withTv({ name: '', connected: HFP });
  await wait(200);
  withTv({ name: '', connected: A2DP_HFP });
  await wait(1500);
  withTv({ connected: A2DP_HFP });
  await wait(3000);
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 0', 'TV 3']);
});

test('a source that pairs while the device refuses every question joins the list later', async () => {
  const device = await connect('ORB6');
  device.fault({ refuse: true });
  device.change({ sources: [OWN, LAPTOP, { ...TV, connected: 3 }] });
  await wait(8000);
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 0']);
  device.fault({ refuse: false });
  await wait(5000);
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 0', 'TV 3']);
});

test('a report that waits for the source to be read anew does not undo a later one', async () => {
  const device = await connect('LUN6', [{ ...LAPTOP, profiles: HFP }]);
  device.change({ sources: [OWN, { ...LAPTOP, connected: A2DP }] });
  device.change({ sources: [OWN, LAPTOP] });
  await wait(500);
  expect(MultipointFunc.getRefPairedDeviceList()[1]).toMatchObject({
    isConnected: false,
    supportedProfile: A2DP_HFP,
  });
});

test('an unknown profile changes nothing, in a report or in a reply', async () => {
  const device = await connect('LUN6');
  device.change({ sources: [OWN, { ...LAPTOP, connected: 4 }] });
  const failure = await failureOf(MultipointFunc.queryPairedDeviceList());
  expect(failure?.message).toBe('getPairedDeviceList: reaceived value is invalid');
  expect(shown()).toEqual(['My Phone 3*', 'Laptop 0']);
});

test('what cannot be meant is not sent', async () => {
  await connect('LUN7');
  const failures = await Promise.allSettled([
    MultipointFunc.connectToPairedDevice('00:11:22:33:44'),
    MultipointFunc.changeProfileOfConnectedDevice(LAPTOP.address, A2DP_HFP, true),
    LeAudioMultipointFunc.disconnectLeaBondedDevice('00:11:22:33:44'),
  ]);
  expect(failures.map(({ status }) => status)).toEqual(['rejected', 'rejected', 'rejected']);
  expect(phone.calls).toEqual([]);
});

test('when another source plays, the app reads what it plays', async () => {
  const playing = { ...LAPTOP, connected: 3, active: true };
  const device = await connect('NEK1', [{ ...playing, active: false }]);
  device.change({ sources: [{ ...OWN, active: false }, playing], codec: { streaming: 3 } });
  await wait(3000);
  expect(shown()).toEqual(['My Phone 3', 'Laptop 3*']);
  expect(StreamingCodecFunc.getRefStreamingCodec()).toBe(3);
});

test('sources on LE Audio have a list of their own', async () => {
  const bonded = () => shown(LeAudioMultipointFunc.getRefLeaBondedDeviceList());
  const device = await connectAnew('LUN7', { sources: [PHONE], leAudio: { sources: [LAPTOP] } });
  const heard: boolean[] = [];
  LeAudioMultipointFunc.setOnLeaDeviceStateChanged(LAPTOP.address, ({ isConnected }) =>
    heard.push(isConnected),
  );
  await failureOf(LeAudioMultipointFunc.connectToLeaBondedDevice(LAPTOP.address));
  expect(bonded()).toEqual(['Laptop true']);
  await failureOf(LeAudioMultipointFunc.disconnectLeaBondedDevice(LAPTOP.address));
  await failureOf(LeAudioMultipointFunc.removeLeaBondedDevice(LAPTOP.address));
  device.change({ leAudio: { sources: [{ ...TV, connected: 1 }] } });
  await wait(2000);
  expect([bonded(), heard, shown()]).toEqual([['TV true'], [true, false], ['My Phone 3*']]);
});
