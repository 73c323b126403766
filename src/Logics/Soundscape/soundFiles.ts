import { documentPath } from '../AppService/fileUtils';

/** Holds only whole files, whose checksum was right. */
export const SOUND_FOLDER = 'sound';
export const TEMP_FOLDER = 'sound_temp';

/** Names come from the service, and must not lead out of their folder. */
export const isPlainFileName = (name: unknown): name is string =>
  // biome-ignore lint/suspicious/noControlCharactersInRegex: they are what is looked for
  typeof name === 'string' && !/^\.*$|[/\\\x00-\x1f\x7f-\x9f]/.test(name);

export function soundFilePath({ name }: { name: string }, folder = SOUND_FOLDER): string {
  if (!isPlainFileName(name)) throw new Error(`Invalid file name: ${name}`);
  return documentPath(folder, name);
}
