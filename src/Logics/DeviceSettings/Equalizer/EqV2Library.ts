import { isEqParameter } from '../../../Models/EqParameter';
import { EqMode, type EqV2Entity, EqV2PresetType } from '../../../Models/Equalizer';
import { deepCopy } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { readStoredList } from '../../../Utils/readStoredJson';
import { setDataWithKey } from '../../../Utils/storage';

/** Of the user's own entries; the built-in ones do not count. */
export const MAX_CUSTOMIZED_EQS = 100;

export interface EqLibraryEntry extends EqV2Entity {
  id: number;
}

const isEntry = ({ id, name, param }: Partial<EqLibraryEntry>) =>
  typeof id === 'number' && typeof name === 'string' && isEqParameter(param);

const isBuiltIn = ({ type }: EqV2Entity) => type === EqV2PresetType.BUILTIN;
const isCustomized = ({ type }: EqV2Entity) => type === EqV2PresetType.CUSTOMIZE;

/** The presets and the user's settings of one device in one editing mode. It hands out copies. */
export class AsyncStorageEqV2Library {
  private readonly key: string;
  private entries: EqLibraryEntry[] = [];
  private loading: Promise<void> | undefined;
  private lastId: number | undefined;

  constructor(
    deviceId: string,
    readonly type: EqMode,
  ) {
    this.key = `${type}DATA:${deviceId}`;
  }

  async getAll(): Promise<EqLibraryEntry[]> {
    await this.load();
    return deepCopy(this.entries);
  }

  async get(id: number): Promise<EqLibraryEntry | null> {
    return (await this.getAll()).find((entry) => entry.id === id) ?? null;
  }

  async getAppPresetEntities(): Promise<EqLibraryEntry[]> {
    return (await this.getAll()).filter(isBuiltIn);
  }

  async getCustomizedEqEntities(): Promise<EqLibraryEntry[]> {
    return (await this.getAll()).filter(isCustomized);
  }

  async canAdd(): Promise<boolean> {
    await this.load();
    return this.hasRoom();
  }

  async add(...entities: EqV2Entity[]): Promise<EqLibraryEntry[]> {
    await this.load();
    if (!this.hasRoom()) throw new Error('Maximum number of My Setting EQs are stored.');
    const lastId = this.lastId ?? Math.max(0, ...this.entries.map(({ id }) => id));
    const added = entities.map((entity, index) => ({ ...entity, id: lastId + index + 1 }));
    this.lastId = lastId + added.length;
    for (const entry of added) logDebug('add: ', entry);
    await this.write([...this.entries, ...added]);
    return deepCopy(added);
  }

  async delete(...ids: number[]): Promise<void> {
    await this.load();
    await this.write(this.entries.filter(({ id }) => !ids.includes(id)));
  }

  async update(entry: EqLibraryEntry): Promise<void> {
    await this.load();
    if (!this.entries.some(({ id }) => id === entry.id)) return;
    await this.write(this.entries.map((old) => (old.id === entry.id ? entry : old)));
  }

  async updateAll(entries: readonly EqLibraryEntry[]): Promise<void> {
    await this.load();
    await this.write(entries);
  }

  async updateCustomizedEntities(entries: readonly EqLibraryEntry[]): Promise<void> {
    await this.load();
    await this.write([...this.entries.filter(isBuiltIn), ...entries]);
  }

  async dump(): Promise<void> {
    logDebug(`EqV2Library: ${JSON.stringify(await this.getAll())}`);
  }

  private hasRoom(): boolean {
    const count = this.entries.filter(isCustomized).length;
    logDebug(`canAdd: num=${count} max=${MAX_CUSTOMIZED_EQS}`);
    return count < MAX_CUSTOMIZED_EQS;
  }

  /** One read serves all who wait: a second, later reply would undo what the first of them changed. */
  private load(): Promise<void> {
    this.loading ??= readStoredList(this.key, isEntry).then(
      (entries) => {
        this.entries = entries;
      },
      (error) => {
        this.loading = undefined;
        throw error;
      },
    );
    return this.loading;
  }

  /** A change that cannot be stored is not made; only the first presets are there all the same. */
  private async write(entries: readonly EqLibraryEntry[]): Promise<void> {
    const before = this.entries;
    const written = deepCopy([...entries]);
    this.entries = written;
    try {
      await setDataWithKey(JSON.stringify(written), this.key);
    } catch (error) {
      if (this.entries === written && before.some(isBuiltIn)) this.entries = before;
      throw error;
    }
  }
}

let held: { deviceId: string; libraries: Record<EqMode, AsyncStorageEqV2Library> } | undefined;

/** Everyone gets the same library, until another device's is asked for. */
export function getEqV2Library(deviceId: string, mode: EqMode): AsyncStorageEqV2Library {
  if (held?.deviceId !== deviceId) {
    const GEQ = new AsyncStorageEqV2Library(deviceId, EqMode.GEQ);
    const PEQ = new AsyncStorageEqV2Library(deviceId, EqMode.PEQ);
    held = { deviceId, libraries: { GEQ, PEQ } };
  }
  return held.libraries[mode === EqMode.GEQ ? 'GEQ' : 'PEQ'];
}
