/** Opens the app's screens in a test, each with its device connected. */
import './withoutServices';
import { getCurrentScreenName, navigate } from '../../src/Utils/navigation';
import type { Destination, RouteName, RouteParams } from '../../src/Utils/RouteName';
import type { DeviceRecord, Patch } from '../devices/DeviceRecord';
import { after } from './after';
import { countAnew, replaceDevice } from './connection';
import { mountScreens } from './mountScreens';

/**
 * Connects a healthy device anew and opens a screen over an empty one. What `patch` leaves out of the
 * device's record stays as earlier tests of the file left it. Calls, alerts and analytics events count
 * from here on.
 */
export async function openScreen<Name extends RouteName>(
  name: Name,
  code: string,
  patch: Patch<DeviceRecord> = {},
  params?: RouteParams[Name],
) {
  const device = await replaceDevice(code, patch);
  const app = await mountScreens();
  countAnew();
  await after(() => navigate(...([name, params] as Destination)));
  if (getCurrentScreenName() !== name) throw new Error(`${name} did not stay open`);
  return { device, app };
}
