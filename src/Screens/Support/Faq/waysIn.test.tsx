/** The FAQ is opened from the places where something has gone wrong, and its close button leads back. */

import { fireEvent, screen } from '@testing-library/react-native';
import { takeOut } from '../../../../simulator/devices/update/singleBuds';
import { after } from '../../../../simulator/testing/after';
import { outdated } from '../../../../simulator/testing/areas/update/afresh';
import { openApp, runUpdate, untilConnected } from '../../../../simulator/testing/areas/update/app';
import { pass, press } from '../../../../simulator/testing/areas/update/user';
import { phone } from '../../../../simulator/testing/phone';
import { StreamingCodecType } from '../../../Models/DeviceSettingTypes';
import { getCurrentScreenName, navigate } from '../../../Utils/navigation';

// The navigation kit warns of devices in a route's parameters.
jest.spyOn(console, 'warn').mockImplementation(() => {});

const FAILED = 'Failed to update the firmware';

const tap = (name: string | RegExp) =>
  after(() => fireEvent.press(screen.getByRole('button', { name })), 1000);

/** Takes their time over it: the connection may change meanwhile. */
async function readAndClose(route: string, question: RegExp): Promise<void> {
  await pass(10_000);
  expect(getCurrentScreenName()).toBe(route);
  await tap(question);
  expect(getCurrentScreenName()).toBe('FAQStep3');
  await tap('Close');
}

test('from the failure of a connection', async () => {
  const device = await openApp('LUN6');
  device.fault({ refuseConnect: true });
  await after(() => phone.unlink('LUN6'), 5000);
  await after(() => phone.link('LUN6'), 40_000);
  await tap('View FAQs');
  await readAndClose('FAQStep2', /How do I pair/);
  expect(getCurrentScreenName()).toBe('ConnectionFailure');
});

test('from the codec screen', async () => {
  await openApp('LUN6', { codec: { streaming: StreamingCodecType.SBC } });
  await after(() => navigate('CodecMode'), 2000);
  await tap('FAQ');
  await readAndClose('FAQSearchResultDetail', /codec does not change/);
  expect(getCurrentScreenName()).toBe('CodecMode');
});

test('from the home of a call', async () => {
  const device = await openApp('ORB8');
  await after(() => device.change({ call: { active: true } }), 3000);
  await tap('FAQ');
  await readAndClose('FAQStep2', /How do I pair/);
  expect(getCurrentScreenName()).toBe('CallingHome');
});

test.each([
  { code: 'LUN6', update: 'fails', route: 'FAQSearchResultDetail', back: 'DeviceHome' },
  { code: 'LUN6', update: 'losesLink', route: 'FAQSearchResultDetail', back: 'NoA2dpConnection' },
  { code: 'STV2', update: 'fails', route: 'FAQSearchResultDetail', back: 'DeviceHome' },
  { code: 'STV2', update: 'losesLink', route: 'FAQSearchResultDetail', back: 'NoA2dpConnection' },
  { code: 'DAR6', update: 'losesLink', route: 'FAQStep2', back: 'NoA2dpConnection' },
] as const)(
  'from the failed update of $code that $update',
  async ({ code, update, route, back }) => {
    const device = await openApp(code);
    device.fault({ update });
    await runUpdate(device, FAILED);
    await press('FAQ');
    await readAndClose(route, /update fails/);
    await pass(3000);
    expect(getCurrentScreenName()).toBe(back);
  },
);

test('from the completion of an update; earbuds that return meanwhile get their home afterwards', async () => {
  const device = await openApp('DAR6');
  await runUpdate(device, 'Firmware update is complete');
  await press('FAQ');
  await pass(5000);
  takeOut(phone, device, 'both');
  await readAndClose('FAQStep2', /How do I reset/);
  await untilConnected();
  screen.getByText('NKP-DAR6');
});

test('another device that connects while the FAQ is read gets a home of its own', async () => {
  await openApp('STV1');
  await after(() => phone.unlink('STV1'), 5000);
  const device = outdated('DAR6');
  phone.link('DAR6');
  await untilConnected();
  device.fault({ update: 'losesLink' });
  await runUpdate(device, FAILED);
  await press('FAQ');
  await pass(5000);
  phone.link('STV1');
  await readAndClose('FAQStep2', /update fails/);
  await untilConnected();
  screen.getByText('NKP-STV1');
  expect(screen.queryAllByText('Ambience Control').length).toBe(0);
});

test('from the list of models after a failed detection', async () => {
  await openApp('LUN6');
  await after(() => phone.unlink('LUN6'), 5000);
  // The left bud of an older pair, on its own, is no device for the app.
  takeOut(phone, outdated('DAR1'), 'L');
  await pass(60_000);
  expect(getCurrentScreenName()).toBe('DetectionFailure');
  await tap('Support');
  await tap(/NKP-LUN6/);
  await tap('FAQ');
  await readAndClose('FAQStep2', /How do I pair/);
  expect(getCurrentScreenName()).toBe('DetectionFailure');
});
