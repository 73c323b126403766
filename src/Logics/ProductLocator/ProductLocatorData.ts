import type { DeviceModelType } from '../../Models/ProductIds';
import { deepCopy } from '../../Utils/Converters';
import { logDebugError } from '../../Utils/log';
import { readStoredList } from '../../Utils/readStoredJson';
import { setDataWithKey } from '../../Utils/storage';
import type { LocatorPosition } from './LocatorPosition';

/** Where each side of a device was last with the phone. A device in one piece has only the right side. */
export interface ProductLocatorRecord {
  deviceId: string;
  modelType: DeviceModelType;
  name: string;
  rightPosition: LocatorPosition;
  /** 0 for a side that was never fixed. */
  rightTimestamp: number;
  leftPosition: LocatorPosition;
  leftTimestamp: number;
}

const KEY = 'ProductLocatorData';

let records: ProductLocatorRecord[] = [];

const newestTime = ({ leftTimestamp, rightTimestamp }: ProductLocatorRecord) =>
  Math.max(leftTimestamp, rightTimestamp);

const isRecord = ({ deviceId, name, rightPosition, leftPosition }: Partial<ProductLocatorRecord>) =>
  typeof deviceId === 'string' && typeof name === 'string' && !!rightPosition && !!leftPosition;

export const ProductLocatorData = {
  async load(): Promise<void> {
    records = (await readStoredList(KEY, isRecord).catch(logDebugError)) ?? [];
  },

  /** The most recently seen first. */
  getAllSorted: (): ProductLocatorRecord[] =>
    deepCopy(records).sort((a, b) => newestTime(b) - newestTime(a)),

  get: (id: string): ProductLocatorRecord | null =>
    deepCopy(records.find(({ deviceId }) => deviceId === id) ?? null),

  /** In force at once; completes when it is stored. */
  async save(record: ProductLocatorRecord): Promise<void> {
    const index = records.findIndex(({ deviceId }) => deviceId === record.deviceId);
    if (index < 0) records.unshift(deepCopy(record));
    else records[index] = deepCopy(record);
    await setDataWithKey(JSON.stringify(records), KEY);
  },
};
