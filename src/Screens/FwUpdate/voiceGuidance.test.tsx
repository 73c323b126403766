import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { forgetUpdates } from '../../../simulator/testing/areas/update/afresh';
import {
  follow,
  isAllClosed,
  pass,
  press,
  shownText,
} from '../../../simulator/testing/areas/update/user';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { getCurrentScreenName } from '../../Utils/navigation';

jest.spyOn(console, 'error').mockImplementation(() => {});

const { files, internet } = phone.facilities;
const choose = (name: string) => after(() => fireEvent.press(screen.getByRole('radio', { name })));
const starts = () => phone.calls.filter(({ method }) => method === 'startOta');

beforeEach(() => {
  forgetUpdates();
  phone.set({ latestFirmware: {} });
});

describe('by an update', () => {
  async function startJapanese(code = 'ORB6') {
    const { device } = await openScreen('VpUpdateIndex', code, {
      firmware: { voicePrompts: 0x12 },
    });
    screen.getByText('English (Detailed)');
    await after(() => fireEvent.press(screen.getByText('日本語')));
    await choose('Standard');
    const start = screen.getByRole('button', { name: 'Start Update' });
    await fireEvent.press(start);
    await fireEvent.press(start);
    return device;
  }

  test('two quick taps send the chosen image once, and leave the firmware as it is', async () => {
    const device = await startJapanese();
    const seen = await follow(device);
    expect(seen.join()).toMatch(/Downloading.*Quellin.*Firmware update is complete/);
    expect(starts()).toMatchObject([{ args: [{ mode: 'VPOTA', versionCheckEnabled: false }] }]);
    expect(device.state.firmware).toMatchObject({ primary: 0x0514, voicePrompts: 0x0001 });
    expect(files.uris()).toEqual([]);
    await after(() => phone.back());
    screen.getByText('Japanese (Standard)');
  });

  test.each([
    { end: 'Cancel', act: () => press('Cancel'), text: undefined },
    { end: 'a lost link', act: () => phone.unlink('ORB6'), text: undefined },
    { end: 'a lost network', act: () => phone.setNetwork(false), text: 'Download failed.' },
  ])('$end during the download sends nothing', async ({ act, text }) => {
    const device = await startJapanese();
    await pass(1200);
    await act();
    if (text) await follow(device, text);
    expect((await follow(device)).join()).not.toContain('Quellin');
    phone.setNetwork(true);
    expect([starts(), files.uris(), isAllClosed()]).toEqual([[], [], true]);
  });

  test('a device that keeps its prompts has not been updated', async () => {
    const device = await startJapanese();
    device.fault({ update: 'keepsOld' });
    expect((await follow(device)).at(-1)).toContain('Failed to update the firmware');
    device.fault({ update: undefined });
    expect(device.state.firmware.voicePrompts).toBe(0x12);
  });

  test('CUB2 warns of what a Cancel may leave behind', async () => {
    const device = await startJapanese('CUB2');
    await follow(device, ' 20%');
    await press('Cancel');
    await follow(device, 'Different voice guidance for L and R sides');
    await follow(device);
  });

  test.each([
    { why: () => internet.faults.set('vpinfo.json', 'loginPage'), text: 'could not be obtained' },
    { why: () => internet.faults.set('latest', 404), text: 'could not be obtained' },
    { why: () => phone.set({ latestFirmware: { ORB6: 0x0600 } }), text: 'must be updated' },
  ])('without a list, an alert says "$text" and leads back', async ({ why, text }) => {
    why();
    await openScreen('VpUpdateIndex', 'ORB6');
    expect(shownText()).toContain(text);
    await press('Close');
    await pass(800);
    expect([getCurrentScreenName(), phone.facilities.shown.loading]).toEqual(['Splash', false]);
  });
});

describe('by a setting', () => {
  test('LUN7 keeps language and mode apart', async () => {
    const { device } = await openScreen('VpSwitch', 'LUN7');
    for (const [name, value] of [
      ['日本語', 257],
      ['Limit Notification Confirmation Tones', 1],
      ['English', 0],
    ] as const) {
      await choose(name);
      expect(device.state.voice.language).toBe(value);
    }
  });

  test.each([
    ['NEK1', 1],
    ['NEK2', 257],
  ])('%s writes %i for Japanese', async (code, value) => {
    const { device } = await openScreen('VpSwitch', code);
    await choose('日本語');
    expect(device.state.voice.language).toBe(value);
  });

  test('a refusing device keeps its language, and the user is told', async () => {
    const { device } = await openScreen('VpSwitch', 'NEK2', { voice: { language: 256 } });
    device.fault({ refuse: ['112/41'] });
    await choose('日本語');
    screen.getByRole('radio', { name: 'English', checked: true });
    expect(shownText()).toContain('Failed to change settings.');
  });
});
