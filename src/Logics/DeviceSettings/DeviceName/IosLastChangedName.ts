import { StoredList } from '../../../Utils/StoredList';

interface LastChangedName {
  deviceId: string;
  lastChangedName: string;
}

const names = new StoredList<LastChangedName>(
  'IosLastChangedNames',
  ({ deviceId, lastChangedName }) =>
    typeof deviceId === 'string' && typeof lastChangedName === 'string',
);

/**
 * The names that devices had before the user changed them. iOS goes on calling an audio route by the old
 * name until the device is paired anew.
 */
export const IosLastChangedName = {
  load: (): Promise<void> => names.load(),

  get: (id: string): string | null =>
    names.all.find(({ deviceId }) => deviceId === id)?.lastChangedName ?? null,

  save: (record: LastChangedName): Promise<void> =>
    names.put(
      ({ deviceId }) => deviceId === record.deviceId,
      () => ({ ...record }),
      'last',
    ),
};
