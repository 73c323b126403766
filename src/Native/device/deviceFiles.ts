/** The files of a real phone. */
import { Directory, File, Paths, UploadType } from 'expo-file-system';
import type {
  DownloadJob,
  DownloadOptions,
  Files,
  PickedDocument,
  UploadJob,
} from '../facilities/Files';

/** The library tells a bad status only in the text of its error, in other words on each platform. */
const BAD_STATUS = /(?:HTTP|status:?) (\d{3})\b/;

function download(url: string, uri: string, options: DownloadOptions = {}): DownloadJob {
  const { headers = {}, onProgress } = options;
  const task = File.createDownloadTask(url, new File(uri), {
    headers,
    sessionType: 'background',
    onProgress: ({ bytesWritten, totalBytes }) => onProgress?.(bytesWritten, totalBytes),
  });
  const run = async () => {
    try {
      const file = await task.downloadAsync();
      if (!file) throw new Error('The download was paused');
      return { statusCode: 200, bytesWritten: file.size };
    } catch (error) {
      const status = error instanceof Error && BAD_STATUS.exec(error.message)?.[1];
      if (!status) throw error;
      return { statusCode: Number(status), bytesWritten: 0 };
    } finally {
      task.release();
    }
  };
  // Android's side of the library may say nothing more after a cancellation.
  let giveUp = () => {};
  const stopped = new Promise<never>((_, reject) => {
    giveUp = () => reject(new Error('The download was stopped'));
  });
  const stop = () => {
    task.cancel();
    giveUp();
  };
  return { result: Promise.race([run(), stopped]), stop };
}

function upload(url: string, uri: string, headers: Record<string, string>): UploadJob {
  const stopping = new AbortController();
  const sending = new File(uri).upload(url, {
    httpMethod: 'PUT',
    uploadType: UploadType.BINARY_CONTENT,
    headers,
    sessionType: 'foreground',
    signal: stopping.signal,
  });
  return {
    result: sending.then(({ status }) => ({ statusCode: status })),
    stop: () => stopping.abort(),
  };
}

export const deviceFiles: Files = {
  get documents() {
    return Paths.document.uri;
  },
  get cache() {
    return Paths.cache.uri;
  },
  exists: async (uri) => Paths.info(uri).exists,
  remove: async (uri) =>
    (Paths.info(uri).isDirectory ? new Directory(uri) : new File(uri)).delete(),
  makeFolder: async (uri) => new Directory(uri).create({ intermediates: true, idempotent: true }),
  list: async (folder) =>
    new Directory(folder)
      .list()
      .map((entry) => ({ name: entry.name, uri: entry.uri, isFile: entry instanceof File })),
  move: async (from, to) => new File(from).move(new File(to), { overwrite: true }),
  read: async (uri, encoding) => (encoding ? new File(uri).base64() : new File(uri).text()),
  write: async (uri, content, encoding) =>
    new File(uri).write(content, { encoding: encoding ?? 'utf8' }),
  md5: async (uri) => (await new File(uri).digest('MD5')).toLowerCase(),
  download,
  upload,
};

export async function pickDocument(): Promise<PickedDocument | null> {
  const { getDocumentAsync } = await import('expo-document-picker');
  const { assets } = await getDocumentAsync({ copyToCacheDirectory: true });
  return assets?.[0] ?? null;
}
