import { readStoredList } from './readStoredJson';
import { setDataWithKey } from './storage';

type Change<T> = (entries: readonly T[]) => readonly T[];

/**
 * A list that the app holds in memory and in the phone's storage, once it was loaded. What could not be
 * read is not written over.
 */
export class StoredList<T extends object> {
  private entries: readonly T[] = [];
  /** From the start of a reading until one succeeds: the changes to be made again on what it finds. */
  private unread: Change<T>[] | undefined;
  private reading: Promise<void> | undefined;

  constructor(
    private readonly key: string,
    private readonly isEntry: (value: Partial<T>) => boolean,
  ) {}

  get all(): readonly T[] {
    return this.entries;
  }

  load(): Promise<void> {
    this.reading ??= this.read().finally(() => {
      this.reading = undefined;
    });
    return this.reading;
  }

  /** In force at once; completes when it is stored. */
  async change(change: Change<T>): Promise<void> {
    this.entries = change(this.entries);
    this.unread?.push(change);
    if (this.unread) await this.load();
    await setDataWithKey(JSON.stringify(this.entries), this.key);
  }

  /** Replaces the entry that stands for the same thing, or else becomes the first or the last one. */
  put(
    isSame: (entry: T) => boolean,
    create: (former?: T) => T,
    place: 'first' | 'last',
  ): Promise<void> {
    return this.change((entries) => {
      if (entries.some(isSame)) return entries.map((one) => (isSame(one) ? create(one) : one));
      return place === 'first' ? [create(), ...entries] : [...entries, create()];
    });
  }

  private async read(): Promise<void> {
    this.unread ??= [];
    const stored: readonly T[] = await readStoredList(this.key, this.isEntry);
    this.entries = this.unread.reduce((entries, change) => change(entries), stored);
    this.unread = undefined;
  }
}
