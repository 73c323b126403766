import type { WebFault } from '../../../simulator/phone/internet';
import { phone, wait } from '../../../simulator/testing/phone';
import { debugFlagTitles, init as initDebugFlags } from '../DeveloperSettings/DebugFlags';
import { type FwDownloadInfo, ServerIfController } from './ServerIfController';

const { getLatestVersionInfo, downloadFile, cancelDownloadFile, isDownloadable } =
  ServerIfController;
const { internet, files } = phone.facilities;
const DOCUMENTS = 'file:///data/norvek/files/';
const errors = jest.spyOn(console, 'error').mockImplementation(() => {});

async function within<T>(ms: number, work: Promise<T>): Promise<T | 'still waiting'> {
  await wait(ms);
  return Promise.race([work, 'still waiting' as const]);
}

let file: FwDownloadInfo;

beforeEach(async () => {
  internet.faults.clear();
  phone.setNetwork(true);
  errors.mockClear();
  for (const uri of files.uris()) files.delete(uri);
  const reply = getLatestVersionInfo('NKP-LUN6');
  await wait(500);
  const first = (await reply).data?.files?.[0];
  if (!first) throw new Error('The service lists no file');
  file = first;
});

test('a developer switch leads to the staging host, with its suffix', async () => {
  expect(internet.requests.at(-1)).toMatchObject({
    url: 'https://apps.norvek.example/api/applications/nkp-lun6/versions/latest',
    headers: { Accept: 'application/json' },
  });
  phone.storage.set(debugFlagTitles.useTestUpdate, 'on');
  await within(100, initDebugFlags());
  expect(await within(500, getLatestVersionInfo('NKP-LUN6'))).toMatchObject({ success: true });
  expect(internet.requests.at(-1)?.url).toBe(
    'https://apps-staging.norvek.example/api/applications/nkp-lun6-test/versions/latest',
  );
  phone.storage.remove(debugFlagTitles.useTestUpdate);
  await within(100, initDebugFlags());
});

test.each<WebFault>([404, 'loginPage', 'silent'])('no latest version: %s', async (fault) => {
  internet.faults.set('latest', fault);
  expect(await within(10_100, getLatestVersionInfo('NKP-LUN6'))).toEqual({ success: false });
});

test.each<[WebFault, number, string]>([
  [404, 200, 'Failed to download file: LUN6_v1011.bin'],
  ['cut', 2000, 'Failed to download file: LUN6_v1011.bin'],
  ['silent', 10_100, 'timeout'],
  ['stalls', 22_000, 'timeout'],
  ['damaged', 4000, 'MD5 error, local: '],
])('a download that meets %s fails, and the next one works', async (fault, ms, line) => {
  internet.faults.set('.bin', fault);
  expect(await within(ms, downloadFile(file))).toEqual({ success: false });
  expect(errors.mock.calls[0]?.[0]).toContain(line);

  internet.faults.clear();
  // At once: the end of the last one's cancel must not take this one with it.
  expect(await within(4000, downloadFile(file))).toEqual({
    success: true,
    path: `${DOCUMENTS}LUN6_v1011.bin`,
  });
});

test('there is one slot, which a cancel sets free', async () => {
  const first = downloadFile(file);
  expect(await within(1000, downloadFile(file))).toEqual({ success: false });
  expect(isDownloadable()).toBe(false);
  await within(2100, cancelDownloadFile());
  expect([await first, isDownloadable(), files.uris()]).toEqual([{ success: false }, true, []]);
});

test('a cancel sets the slot free also while a checksum is computed', async () => {
  const { answerMs } = phone.pace;
  const md5 = jest.spyOn(phone.port.files, 'md5');
  phone.pace.answerMs = () => 1500;
  const first = downloadFile(file);
  while (md5.mock.calls.length === 0) await wait(100);
  phone.pace.answerMs = answerMs;
  const canceled = cancelDownloadFile();
  expect(await within(2100, first)).toEqual({ success: false });
  await canceled;
  expect(isDownloadable()).toBe(true);
});

test.each([
  [{ name: '../../shared_prefs/x.bin' }, [`${DOCUMENTS}x.bin`]],
  [{ name: 'a/..' }, []],
  [{ name: '%2e%2e%2fx.bin' }, []],
  [{ url: 'http://apps.norvek.example/x.bin' }, []],
])('what the server says does not decide where or how: %j', async (said, stored) => {
  const asked = internet.requests.length;
  await within(4000, downloadFile({ ...file, ...said }));
  expect([files.uris(), internet.requests.length - asked]).toEqual([stored, stored.length]);
});
