import { eventOf } from '../../../Utils/events';
import { StoredList } from '../../../Utils/StoredList';

export interface DeviceColorRecord {
  deviceId: string;
  colorId: number;
  /** Until a colour was settled for the device. */
  isFirstSetting: boolean;
}

const records = new StoredList<DeviceColorRecord>(
  'DeviceColor',
  ({ deviceId, colorId }) => typeof deviceId === 'string' && typeof colorId === 'number',
);
const changed = eventOf<DeviceColorRecord>('DeviceColorChanged');

const recordOf = (id: string) => records.all.find(({ deviceId }) => deviceId === id);

/** The colour of every device that the app has seen. */
export const DeviceColor = {
  load: (): Promise<void> => records.load(),

  getColorId: (deviceId: string, unknown = 0): number => recordOf(deviceId)?.colorId ?? unknown,
  isFirstSetting: (deviceId: string): boolean => recordOf(deviceId)?.isFirstSetting ?? true,

  async save(record: DeviceColorRecord): Promise<void> {
    const isSame = ({ deviceId }: DeviceColorRecord) => deviceId === record.deviceId;
    await records.put(isSame, () => ({ ...record }), 'last');
    changed.emit(record);
  },

  /** Hears of every device's colour. Returns the function that ends the subscription. */
  subscribe: changed.subscribe,
};
