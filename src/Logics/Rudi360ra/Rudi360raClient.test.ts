import type { WebFault, WebReply } from '../../../simulator/phone/internet';
import { RUDI_360RA_KEY } from '../../../simulator/phone/PhoneState';
import { phone, wait } from '../../../simulator/testing/phone';
import { CancelSource } from './CancelSource';
import { HRTF_FILE_PATH, iconUrl } from './locations';
import {
  downloadHrtfFile,
  getCurrentCountry,
  getHrtfProcessingStatus,
  requestToGenerateHrtf,
  uploadHrtfFile,
} from './Rudi360raClient';

const { internet, files, faults } = phone.facilities;
const HOST = 'https://360ra.norvek.example';
const PHOTO = 'iVBORw0KGgo'.padEnd(400, 'Ab+/');

let handle: CancelSource;
const answerWith = (reply: WebReply) => internet.provide(async () => [() => reply]);
const generate = () => requestToGenerateHrtf('JP', PHOTO, PHOTO, handle);
const upload = () => uploadHrtfFile('abc', HRTF_FILE_PATH, handle);

/** The answer or the error, or "waiting". */
async function outcome(call: Promise<unknown>, ms = 1000): Promise<unknown> {
  const ended = call.catch((error) => error);
  await wait(ms);
  return Promise.race([ended, 'waiting']);
}

beforeEach(() => {
  handle = new CancelSource();
  faults.files = false;
  internet.faults.clear();
  internet.requests.length = 0;
  files.add(HRTF_FILE_PATH, 'earlier');
});

test.each<[WebFault, string]>([
  [403, 'SERVICE_IS_UNAVALABLE'],
  ['cut', 'ERROR'],
  ['loginPage', 'ERROR'],
  ['silent', 'NETWORK_IS_UNAVAILABLE'],
])('a request that meets %s fails with %s, and leaves its handle alone', async (fault, code) => {
  internet.faults.set('', fault);
  expect(await outcome(generate(), 120_000)).toMatchObject({ name: 'Rudi360raError', code });
  expect(handle.isCanceled).toBe(false);
});

test('a late country ends its whole run', async () => {
  internet.faults.set('', 'silent');
  const country = getCurrentCountry(handle);
  expect(await outcome(country, 4999)).toBe('waiting');
  expect(await outcome(country, 10)).toMatchObject({ code: 'NETWORK_IS_UNAVAILABLE' });
  expect(await outcome(generate())).toMatchObject({ code: 'CANCELED' });
  expect(internet.requests).toHaveLength(1);
});

test.each([
  ['XK', 'XK'],
  ['jp', expect.objectContaining({ code: 'ERROR' })],
  ['toString', expect.objectContaining({ code: 'ERROR' })],
])('the country %s', async (country, expected) => {
  answerWith({ status: 200, body: JSON.stringify({ country }) });
  expect(await outcome(getCurrentCountry(handle))).toEqual(expected);
});

test.each([undefined, 7, '', '.', '..'])('the process id %j is an invalid reply', async (id) => {
  const body = JSON.stringify({ process_id: id });
  answerWith({ status: 200, body });
  expect(await outcome(generate())).toMatchObject({
    code: 'ERROR',
    message: `invalid response body. ${body}`,
  });
});

test('a reply that quotes the request brings neither key nor photos into the error', async () => {
  answerWith({ status: 200, body: JSON.stringify({ key: RUDI_360RA_KEY, left_ear: PHOTO }) });
  expect(await outcome(generate())).toMatchObject({
    message: 'invalid response body. {"key":"…","left_ear":"…"}',
  });
});

test('names from the service stay one step of an address', async () => {
  answerWith({ status: 200, body: '{"status":"completed"}' });
  expect(await outcome(getHrtfProcessingStatus('../a?b', handle))).toBe('completed');
  await outcome(downloadHrtfFile('../a?b', HRTF_FILE_PATH, handle));
  expect([...internet.requests.map(({ url }) => url), iconUrl('../a b'), iconUrl('..')]).toEqual([
    `${HOST}/api/hrtf/..%2Fa%3Fb/status`,
    `${HOST}/api/hrtf/..%2Fa%3Fb`,
    `${HOST}/servicelist/icons/..%2Fa%20b`,
    undefined,
  ]);
});

test('a profile that cannot be written leaves the earlier one', async () => {
  answerWith({ status: 200, body: 'AP+A\r\n' });
  faults.files = true;
  expect(await outcome(downloadHrtfFile('a', HRTF_FILE_PATH, handle))).toMatchObject({
    code: 'ERROR',
  });
  expect(files.get(HRTF_FILE_PATH)).toHaveLength('earlier'.length);
  faults.files = false;
  await outcome(downloadHrtfFile('a', HRTF_FILE_PATH, handle));
  expect([files.uris(), [...(files.get(HRTF_FILE_PATH) ?? [])]]).toEqual([
    [HRTF_FILE_PATH],
    [0, 255, 128],
  ]);
});

const DIGEST_OF_ABC = 'ba7816bf8f01cfea414140de5dae2223b00361a396177a9cb410ff61f20015ad';

test.each([
  [300, `${HOST}/hrtf/${DIGEST_OF_ABC}/hrtf.riff`],
  [301, expect.objectContaining({ message: 'uploadFiles:  statusCode: 301' })],
  [199, expect.objectContaining({ code: 'SERVICE_IS_UNAVALABLE' })],
])('an upload answered with %d', async (status, expected) => {
  answerWith({ status });
  expect(await outcome(upload())).toEqual(expected);
});
