import { act, fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../simulator/testing/after';
import { launchApp } from '../../simulator/testing/app';
import { barButton, openApp, runUpdate } from '../../simulator/testing/areas/update/app';
import { follow, pass, press, shownText } from '../../simulator/testing/areas/update/user';
import { phone, wait } from '../../simulator/testing/phone';
import { navigate } from '../Utils/navigation';

jest.spyOn(console, 'error').mockImplementation(() => {});

/** As Android does when the phone's text size or language changes, or when memory is short. */
async function buildScreensAnew(awayMs = 0): Promise<void> {
  const { shown } = phone.facilities;
  await act(async () => phone.background());
  await screen.unmount();
  Object.assign(shown, { appOpen: false, bootSplash: true, alerts: [] });
  await wait(awayMs);
  phone.foreground();
  await launchApp();
}

const transfers = () =>
  phone.calls.filter(({ method }) => /^start(Upgrad|Ota)/.test(method)).length;

const UPDATABLE = ['ORB6', 'LUN6', 'LUN7', 'QEN8', 'DAR9'];

test.each(UPDATABLE)('%s: new screens show its transfer, with its end', async (code) => {
  const device = await openApp(code);
  const latest = device.state.firmware.primary + 1;
  await runUpdate(device, ' 20%');
  await buildScreensAnew();
  expect([shownText(), barButton()]).toEqual([expect.stringMatching(/\d%.*Cancel/), undefined]);
  await buildScreensAnew();
  const seen = await follow(device);
  expect(seen.at(-1)).toMatch(/Firmware update is complete/);
  expect(device.state.firmware.primary).toBe(latest);
  expect(transfers()).toBe(1);
});

test.each(UPDATABLE)(
  '%s: screens that come after the end of its transfer tell it',
  async (code) => {
    const device = await openApp(code);
    await runUpdate(device, ' 20%');
    await buildScreensAnew(600_000);
    const seen = await follow(device);
    expect(seen.join()).toMatch(/Firmware update is complete/);
  },
);

test.each(UPDATABLE)('%s: Cancel works from new screens', async (code) => {
  const device = await openApp(code);
  const old = device.state.firmware.primary;
  await runUpdate(device, ' 20%');
  await buildScreensAnew();
  await press('Cancel');
  await follow(device);
  expect([device.state.firmware.primary, barButton()]).toEqual([old, 'Update']);
});

test.each([
  { until: 'Downloading', shows: /Caution.*Start Cancel/ },
  { until: 'Caution', shows: /Caution.*Start Cancel/ },
  { until: ' 20%', shows: /\d%.*Cancel/ },
])('new screens show an update of voice guidance at "$until"', async ({ until, shows }) => {
  const device = await openApp('ORB6', { firmware: { voicePrompts: 0x12 } });
  phone.set({ latestFirmware: {} });
  await after(() => navigate('VpUpdateIndex'), 3000);
  await after(() => fireEvent.press(screen.getByText('日本語')));
  await after(() => fireEvent.press(screen.getByRole('radio', { name: 'Standard' })));
  await fireEvent.press(screen.getByRole('button', { name: 'Start Update' }));
  await follow(device, until);
  await buildScreensAnew();
  expect([shownText(), barButton()]).toEqual([expect.stringMatching(shows), undefined]);
  // By then the new home has found no newer firmware, and deletes the files of the old one.
  await pass(5000);
  expect((await follow(device)).at(-1)).toContain('Firmware update is complete');
  expect([device.state.firmware.voicePrompts, transfers()]).toEqual([0x0001, 1]);
});
