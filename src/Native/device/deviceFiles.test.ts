import { deviceFiles } from './deviceFiles';

/** How the next download ends. After a cancellation Android's may not end at all. */
let mockEnd: () => Promise<object>;
jest.mock('expo-file-system', () => ({
  File: class {
    exists = true;
    static createDownloadTask() {
      return { downloadAsync: () => mockEnd(), cancel() {}, release() {} };
    }
  },
  UploadType: {},
}));

const download = () => deviceFiles.download('https://apps.example/a.bin', 'file:///cache/a.bin');

test('a download that is stopped ends at once, whatever the library does', async () => {
  mockEnd = () => new Promise(() => {});
  const job = download();
  job.stop();
  await expect(job.result).rejects.toThrow('stopped');
});

test.each([
  'Unable to download a file: Unable to download a file: HTTP 404',
  'Unable to download a file: server returned HTTP 404',
])('a bad status is no failure of the transfer: %s', async (message) => {
  mockEnd = () => Promise.reject(new Error(message));
  expect(await download().result).toEqual({ statusCode: 404, bytesWritten: 0 });
});
