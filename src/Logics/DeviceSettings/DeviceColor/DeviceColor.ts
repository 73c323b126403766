import { eventOf } from '../../../Utils/events';
import { readStoredList } from '../../../Utils/readStoredJson';
import { setDataWithKey } from '../../../Utils/storage';

export interface DeviceColorRecord {
  deviceId: string;
  colorId: number;
  /** Until a colour was settled for the device. */
  isFirstSetting: boolean;
}

const KEY = 'DeviceColor';
const changed = eventOf<DeviceColorRecord>('DeviceColorChanged');

let records: DeviceColorRecord[] = [];

const recordOf = (id: string) => records.find(({ deviceId }) => deviceId === id);

/** The colour of every device that the app has seen. */
export const DeviceColor = {
  async load(): Promise<void> {
    records = await readStoredList<DeviceColorRecord>(
      KEY,
      ({ deviceId, colorId }) => typeof deviceId === 'string' && typeof colorId === 'number',
    );
  },

  getColorId: (deviceId: string, unknown = 0): number => recordOf(deviceId)?.colorId ?? unknown,
  isFirstSetting: (deviceId: string): boolean => recordOf(deviceId)?.isFirstSetting ?? true,

  async save(record: DeviceColorRecord): Promise<void> {
    const known = recordOf(record.deviceId);
    if (known) records = records.map((entry) => (entry === known ? { ...record } : entry));
    else records = [...records, { ...record }];
    await setDataWithKey(JSON.stringify(records), KEY);
    changed.emit(record);
  },

  /** Hears of every device's colour. Returns the function that ends the subscription. */
  subscribe: changed.subscribe,
};
