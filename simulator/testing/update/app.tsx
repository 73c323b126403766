/** The whole app on the home of a device for which the service has newer firmware. */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '../../../src/App';
import { testId } from '../../../src/Components/testId';
import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../../src/Logics/ConnectionManager/ConnectionManagerFunc';
import { DiscoveredNkDeviceFunc } from '../../../src/Logics/ConnectionManager/DiscoveredNkDeviceState';
import { getCurrentScreenName } from '../../../src/Utils/navigation';
import type { DeviceRecord, Patch } from '../../devices/DeviceRecord';
import { modelByCode, modelCode, newRecord } from '../../devices/newRecord';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import { after } from '../after';
import { allowBluetooth, HEALTHY } from '../connection';
import { phone } from '../phone';
import { follow, pass, press } from './user';

/** An iPhone lets the user pick some models from a list. */
export function pickFromList(): void {
  const linked = DiscoveredNkDeviceFunc.getRef().find(({ modelInfo }) =>
    phone.isLinked(modelCode(modelInfo.modelName)),
  );
  if (linked) ConnectionManagerFunc.selectConnectingDevice(linked.deviceId);
}

/** Without devices, files and memory of updates; gives the device as it left the box. */
export function startAfresh(code: string, patch: Patch<DeviceRecord> = {}): SimulatedDevice {
  const { files, internet, shown } = phone.facilities;
  for (const uri of files.uris()) files.delete(uri);
  for (const key of phone.storage.keys()) {
    if (/^(DEVICE_APP_SETTINGS|UpdateSuccessCheck)/.test(key)) phone.storage.remove(key);
  }
  internet.faults.clear();
  Object.assign(shown, { alerts: [], opened: [] });
  const device = phone.device(code);
  device.fault(HEALTHY);
  device.change(newRecord(modelByCode(code)));
  device.change(patch);
  phone.set({ latestFirmware: { [code]: device.state.firmware.primary + 1 } });
  return device;
}

export async function untilConnected(route = 'DeviceHome'): Promise<void> {
  for (let second = 0; second < 60; second += 1) {
    if (getConnectedDevice() && getCurrentScreenName() === route) {
      await pass(3000);
      // The notice of the end of support lies over the home of DAR1.
      if (phone.isLinked('DAR1')) await press('Close');
      return pass(400);
    }
    await after(pickFromList);
  }
  throw new Error(`Not on ${route} but on ${getCurrentScreenName()}`);
}

export async function openApp(code: string, patch: Patch<DeviceRecord> = {}, route?: string) {
  phone.storage.set('app_tutorial_flag', '1');
  phone.storage.set('EulaAgreedVersionKey', '30');
  phone.storage.set('PrivacyPolicyReadVersionKey', '10');
  allowBluetooth();
  await render(<App />);
  await after(() => phone.foreground(), 3000);
  for (const linked of phone.state.links) await after(() => phone.unlink(linked), 30_000);
  const device = startAfresh(code, patch);
  phone.link(code);
  await untilConnected(route);
  phone.calls.length = 0;
  Object.assign(phone.facilities.shown.analytics, { enabled: true, events: [] });
  return device;
}

/** The title of the bar's button; nothing while the home shows none. */
export const barButton = () =>
  ['Download', 'Update'].find((name) => screen.queryByRole('button', { name }));

export async function pressBar(): Promise<void> {
  await fireEvent.press(screen.getByTestId(testId.fwUpdate));
  await pass(400);
}

export async function download(): Promise<void> {
  await pressBar();
  await press('Yes');
  await pass(8000);
}

/** From the home to the end of the run, or to a text on the way. */
export async function runUpdate(device: SimulatedDevice, until?: string): Promise<string[]> {
  if (barButton() === 'Download') await download();
  await pressBar();
  return follow(device, until);
}

export const updateEvents = () =>
  phone.facilities.shown.analytics.events.filter(({ name }) => name.includes('FwUpdate'));

export const callsOf = (wanted: string) =>
  phone.calls.filter(({ method }) => method === wanted).map(({ args }) => args);
