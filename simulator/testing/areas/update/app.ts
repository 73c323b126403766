/** The whole app on the home of a device for which the service has newer firmware. */
import { fireEvent, screen } from '@testing-library/react-native';
import { testId } from '../../../../src/Components/testId';
import { FwUpdateService } from '../../../../src/FwUpdate/FwUpdateService';
import { getConnectedDevice } from '../../../../src/Logics/ConnectedDevice/ConnectedDevice';
import { getCurrentScreenName } from '../../../../src/Utils/navigation';
import type { DeviceRecord, Patch } from '../../../devices/DeviceRecord';
import type { SimulatedDevice } from '../../../devices/SimulatedDevice';
import { after } from '../../after';
import { launchApp } from '../../app';
import { pickLinkedDevice } from '../../connection';
import { usageEvents } from '../../observed';
import { phone } from '../../phone';
import { forgetUpdates, outdated } from './afresh';
import { follow, pass, press } from './user';

pickLinkedDevice();

export async function untilConnected(route = 'DeviceHome'): Promise<void> {
  for (let second = 0; !getConnectedDevice() || getCurrentScreenName() !== route; second += 1) {
    if (second === 60) throw new Error(`Not on ${route} but on ${getCurrentScreenName()}`);
    await pass(1000);
    const later = getCurrentScreenName() === 'Onboarding' && screen.queryByText('Later');
    if (later) await fireEvent.press(later);
  }
  await pass(3000);
  // The notice of the end of support lies over the home of DAR1.
  if (phone.isLinked('DAR1')) await press('Close');
  await pass(400);
}

export async function openApp(code: string, patch: Patch<DeviceRecord> = {}, route?: string) {
  phone.foreground();
  await launchApp();
  // A transfer that the case before has left under way.
  await after(FwUpdateService.stop);
  for (const linked of phone.state.links) await after(() => phone.unlink(linked), 30_000);
  forgetUpdates();
  const device = outdated(code, patch);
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

export const updateEvents = () => usageEvents().filter(({ name }) => name.includes('FwUpdate'));
