import type { DeviceModelType } from '../../Models/ProductIds';
import { deepCopy } from '../../Utils/Converters';
import { logDebugError } from '../../Utils/log';
import { StoredList } from '../../Utils/StoredList';
import { type LocatorPosition, NO_POSITION } from './LocatorPosition';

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

/** Of a side that stays out, the place is kept as it was. */
type SeenSides = Pick<ProductLocatorRecord, 'deviceId' | 'modelType' | 'name'> &
  Partial<ProductLocatorRecord>;

const NEVER_FIXED = {
  rightPosition: NO_POSITION,
  rightTimestamp: 0,
  leftPosition: NO_POSITION,
  leftTimestamp: 0,
};

const newestTime = ({ leftTimestamp, rightTimestamp }: ProductLocatorRecord) =>
  Math.max(leftTimestamp, rightTimestamp);

const records = new StoredList<ProductLocatorRecord>(
  'ProductLocatorData',
  ({ deviceId, name, rightPosition, leftPosition }) =>
    typeof deviceId === 'string' && typeof name === 'string' && !!rightPosition && !!leftPosition,
);

export const ProductLocatorData = {
  /** Never fails. */
  load: (): Promise<void> => records.load().catch(logDebugError),

  /** The most recently seen first. */
  getAllSorted: (): ProductLocatorRecord[] =>
    deepCopy([...records.all]).sort((a, b) => newestTime(b) - newestTime(a)),

  get: (id: string): ProductLocatorRecord | null =>
    deepCopy(records.all.find(({ deviceId }) => deviceId === id) ?? null),

  /** In force at once; completes when it is stored. */
  save(seen: SeenSides): Promise<void> {
    const { deviceId, modelType, name } = seen;
    const unseen = { deviceId, modelType, name, ...NEVER_FIXED };
    return records.put(
      (record) => record.deviceId === deviceId,
      (former) => deepCopy({ ...unseen, ...former, ...seen }),
      'first',
    );
  },
};
