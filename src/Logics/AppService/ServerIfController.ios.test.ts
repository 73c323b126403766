import '../../../simulator/testing/iosPhone';
import { phone, wait } from '../../../simulator/testing/phone';
import { ServerIfController } from './ServerIfController';

jest.spyOn(console, 'error').mockImplementation(() => {});

async function listedFile() {
  const reply = ServerIfController.getLatestVersionInfo('NKP-LUN6');
  await wait(500);
  const file = (await reply).data?.files?.[0];
  if (!file) throw new Error('The service lists no file');
  return file;
}

test('a download that was asked for in the background begins when the user comes back', async () => {
  const file = await listedFile();
  phone.background();
  const result = ServerIfController.downloadFile(file);
  await wait(60_000);
  phone.foreground();
  await wait(15_000);
  expect(await result).toMatchObject({ success: true });
});

test('silence counts as a stall only while the app is in front', async () => {
  const file = await listedFile();
  phone.facilities.internet.faults.set('.bin', 'stalls');
  const result = ServerIfController.downloadFile(file);
  phone.background();
  await wait(119_000);
  phone.foreground();
  await wait(19_000);
  expect(ServerIfController.isDownloadable()).toBe(false);
  await wait(1100);
  expect(await result).toEqual({ success: false });
});
