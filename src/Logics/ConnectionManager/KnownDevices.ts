import type { DeviceModelType } from '../../Models/ProductIds';
import { phone } from '../../Native/phone';
import { logDebug } from '../../Utils/log';
import { readStoredList } from '../../Utils/readStoredJson';
import { setDataWithKey } from '../../Utils/storage';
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

const KEY = 'KnownDevices';

let devices: KnownDevice[] = [];

const save = () => setDataWithKey(JSON.stringify(devices), KEY);

const isRecord = ({ deviceId, connectionId, moodelType, a2dpId }: Partial<KnownDevice>) =>
  typeof deviceId === 'string' &&
  typeof connectionId === 'string' &&
  typeof moodelType === 'number' &&
  typeof a2dpId === 'string';

async function add(device: KnownDevice): Promise<void> {
  const index = devices.findIndex(({ connectionId }) => connectionId === device.connectionId);
  const isNew = index < 0;
  logDebug(`KnownDevices: ${isNew ? 'add' : 'update'} ${JSON.stringify(device)}`);
  if (isNew) devices.unshift({ ...device });
  else devices[index] = { ...device };
  await save();
}

export const KnownDevices = {
  async load(): Promise<void> {
    devices = await readStoredList<KnownDevice>(KEY, isRecord);
  },

  exists: (): boolean => devices.length > 0,
  getAll: (): KnownDevice[] => devices.map((device) => ({ ...device })),
  getByDeviceId: (id: string): KnownDevice[] => devices.filter(({ deviceId }) => deviceId === id),
  getByConnectionId: (id: string): KnownDevice | undefined =>
    devices.find(({ connectionId }) => connectionId === id),
  /** iOS names one link "acl" or "sco", by what plays over it. */
  getByA2dpId: (id: string): KnownDevice | undefined =>
    devices.find(({ a2dpId }) => a2dpId === id || a2dpId.replace('acl', 'sco') === id),
  isKnownDeviceId: (id: string): boolean => devices.some(({ deviceId }) => deviceId === id),
  isKnownModelType: (productId: number): boolean =>
    devices.some(({ moodelType }) => moodelType === productId),

  add,
  addNkDevice: ({ deviceId, connectionId, modelType }: NkDevice, a2dpId: string): Promise<void> =>
    add({
      deviceId,
      connectionId,
      moodelType: modelType,
      a2dpId,
      lastConnectedTimeMsec: phone().timers.now(),
    }),

  async remove(id: string): Promise<void> {
    devices = devices.filter(({ deviceId }) => deviceId !== id);
    await save();
  },
};
