import type { DeviceModelType } from '../../Models/ProductIds';
import { phone } from '../../Native/phone';
import { logDebug } from '../../Utils/log';
import { StoredList } from '../../Utils/StoredList';
import type { NkDevice } from '../ConnectedDevice/NkDevice';

/** A device that was synchronised before. Earbuds on LE Audio have a record for each bud. */
export interface KnownDevice {
  deviceId: string;
  /** Names the record. */
  connectionId: string;
  /** Misspelt in every stored list. */
  moodelType: DeviceModelType;
  /** Of the audio link: the same address on Android, the route's uid on iOS. */
  a2dpId: string;
  lastConnectedTimeMsec: number;
}

const devices = new StoredList<KnownDevice>(
  'KnownDevices',
  ({ deviceId, connectionId, moodelType, a2dpId }) =>
    typeof deviceId === 'string' &&
    typeof connectionId === 'string' &&
    typeof moodelType === 'number' &&
    typeof a2dpId === 'string',
);

async function add(device: KnownDevice): Promise<void> {
  const isSame = ({ connectionId }: KnownDevice) => connectionId === device.connectionId;
  logDebug(
    `KnownDevices: ${devices.all.some(isSame) ? 'update' : 'add'} ${JSON.stringify(device)}`,
  );
  await devices.put(isSame, () => ({ ...device }), 'first');
}

export const KnownDevices = {
  load: (): Promise<void> => devices.load(),

  exists: (): boolean => devices.all.length > 0,
  getAll: (): KnownDevice[] => devices.all.map((device) => ({ ...device })),
  getByDeviceId: (id: string): KnownDevice[] =>
    devices.all.filter(({ deviceId }) => deviceId === id),
  getByConnectionId: (id: string): KnownDevice | undefined =>
    devices.all.find(({ connectionId }) => connectionId === id),
  /** iOS names one link "acl" or "sco", by what plays over it. */
  getByA2dpId: (id: string): KnownDevice | undefined =>
    devices.all.find(({ a2dpId }) => a2dpId === id || a2dpId.replace('acl', 'sco') === id),
  isKnownDeviceId: (id: string): boolean => devices.all.some(({ deviceId }) => deviceId === id),
  isKnownModelType: (productId: number): boolean =>
    devices.all.some(({ moodelType }) => moodelType === productId),

  add,
  addNkDevice: ({ deviceId, connectionId, modelType }: NkDevice, a2dpId: string): Promise<void> =>
    add({
      deviceId,
      connectionId,
      moodelType: modelType,
      a2dpId,
      lastConnectedTimeMsec: phone().timers.now(),
    }),

  remove: (id: string): Promise<void> =>
    devices.change((known) => known.filter(({ deviceId }) => deviceId !== id)),
};
