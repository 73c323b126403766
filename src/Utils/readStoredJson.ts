import { logDebugError } from './log';
import { getDataWithKey } from './storage';

/**
 * What is stored under a key, or null. A damaged text counts as absent: it would fail again at every
 * start, and keep the app from its device.
 */
export async function readStoredJson<T>(
  key: string,
  isValid: (value: unknown) => value is T,
): Promise<T | null> {
  const text = await getDataWithKey(key);
  if (text === null) return null;
  try {
    const value: unknown = JSON.parse(text);
    if (isValid(value)) return value;
    logDebugError(`${key}: unknown content`);
  } catch (error) {
    logDebugError(error);
  }
  return null;
}

/** The entries of a stored list that can be read; the others are left out. */
export async function readStoredList<T>(
  key: string,
  isEntry: (value: Partial<T>) => boolean,
): Promise<T[]> {
  const list = (await readStoredJson(key, Array.isArray)) ?? [];
  return list.filter((entry) => typeof entry === 'object' && entry !== null && isEntry(entry));
}
