/** All that an app can do harm to, at one moment. */
import { navigationRef } from '../../../src/Utils/navigation';
import type { SimulatedDevice } from '../../devices/SimulatedDevice';
import { phone } from '../../testing/phone';

export type World = Readonly<Record<string, string>>;

export function worldNow(devices: readonly SimulatedDevice[]): World {
  const { storage, facilities } = phone;
  const { shown, files, internet } = facilities;
  const uploads = internet.requests.filter(({ method }) => method !== 'GET');
  const world: Record<string, string> = {
    screens: String(navigationRef.getRootState()?.routes.map(({ name }) => name)),
    'opened pages': String(shown.opened),
    alerts: shown.alerts.map(({ title, message }) => `${title} ${message}`).join('; '),
    volume: String(phone.state.mediaVolume),
    files: files.uris().sort().join(),
    uploads: uploads.map(({ method, url }) => `${method} ${url}`).join(),
  };
  for (const key of storage.keys()) world[`storage ${key}`] = storage.get(key) ?? '';
  for (const { code, state } of devices) {
    for (const [field, value] of Object.entries(state)) {
      world[`${code} ${field}`] = JSON.stringify(value);
    }
  }
  return world;
}

export const differences = (was: World, is: World): string[] =>
  [...new Set([...Object.keys(was), ...Object.keys(is)])]
    .filter((name) => was[name] !== is[name])
    .map((name) => `${name}: ${was[name]?.slice(0, 200)} -> ${is[name]?.slice(0, 200)}`);
