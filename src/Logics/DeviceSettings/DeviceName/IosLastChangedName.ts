import { readStoredList } from '../../../Utils/readStoredJson';
import { setDataWithKey } from '../../../Utils/storage';

interface LastChangedName {
  deviceId: string;
  lastChangedName: string;
}

const KEY = 'IosLastChangedNames';

let names: LastChangedName[] = [];

/**
 * The names that devices had before the user changed them. iOS goes on calling an audio route by the old
 * name until the device is paired anew.
 */
export const IosLastChangedName = {
  async load(): Promise<void> {
    names = await readStoredList<LastChangedName>(
      KEY,
      ({ deviceId, lastChangedName }) =>
        typeof deviceId === 'string' && typeof lastChangedName === 'string',
    );
  },

  get: (id: string): string | null =>
    names.find(({ deviceId }) => deviceId === id)?.lastChangedName ?? null,

  async save(record: LastChangedName): Promise<void> {
    const index = names.findIndex(({ deviceId }) => deviceId === record.deviceId);
    if (index < 0) names.push({ ...record });
    else names[index] = { ...record };
    await setDataWithKey(JSON.stringify(names), KEY);
  },
};
