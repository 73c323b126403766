import { act } from '@testing-library/react-native';
import { nextFirmwareFile } from '../../../simulator/devices/update/nextFirmwareFile';
import type { ChosenFile } from '../../../simulator/phone/documents';
import { DOCUMENTS, toText } from '../../../simulator/phone/fileSystem';
import { after } from '../../../simulator/testing/after';
import { openApp } from '../../../simulator/testing/areas/update/app';
import {
  follow,
  isAllClosed,
  pass,
  press,
  shownText,
} from '../../../simulator/testing/areas/update/user';
import { phone } from '../../../simulator/testing/phone';
import { sees, tap } from '../../../simulator/testing/user';
import {
  testLun3FwUpdateForCapture,
  testNek1FwUpdateForCapture,
  testOpa1FwUpdateForCapture,
  testStv2FwUpdateForCapture,
  testWdn1FwUpdateForCapture,
} from '../../FwUpdate/captureDemonstrations';
import { acquireDialog, releaseDialog } from '../../FwUpdate/dialogs/dialogKit';
import { ConnectionStatusFunc } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusState';
import {
  debugFlagTitles,
  setIsFwUpdateCaptureMode,
} from '../../Logics/DeveloperSettings/DebugFlags';
import { FwUpdateServiceStatusFunc } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { goBack, navigate } from '../../Utils/navigation';

const { documents, faults, files, port, shown } = phone.facilities;

// The navigation kit warns of models in a route's parameters, in case somebody stored these.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

function expectAllGivenBack(): void {
  expect([isAllClosed(), ConnectionStatusFunc.getRefStatus()]).toEqual([
    true,
    ConnectionStatus.SYNCHRONIZED,
  ]);
}

describe('the demonstration', () => {
  const fetch = jest.spyOn(port.network, 'fetch');
  const setCaptureMode = (on: boolean) =>
    setIsFwUpdateCaptureMode(debugFlagTitles.fwUpdateCaptureMode, on);

  async function openDemonstration(code: string) {
    // The home of the test before would play its own.
    for (const linked of phone.state.links) await after(() => phone.unlink(linked), 30_000);
    phone.storage.set(debugFlagTitles.fwUpdateCaptureMode, 'on');
    setCaptureMode(true);
    fetch.mockClear();
    return openApp(code);
  }

  afterEach(async () => {
    await act(async () => setCaptureMode(false));
    expectAllGivenBack();
    expect(FwUpdateServiceStatusFunc.getRef()).toBe(FwUpdateServiceStatus.IDLE);
    expect(fetch.mock.calls.filter(([url]) => /applications\/nkp/.test(url))).toEqual([]);
    expect(phone.calls.filter(({ module }) => module.includes('Dfu'))).toEqual([]);
    expect(shown.analytics.events.filter(({ name }) => name.includes('FwUpdate'))).toEqual([]);
  });

  const [NOTES, LICENCE] = [/Quellin(?!.*Agree Start)/, /Agree Start/];
  const [PROGRESS, COMMITTING, RESTARTING] = [/ 32% Cancel/, /Updating.* 100%$/, /restarting/];
  const ERRORS = [/firmware Error code: 0x000c/, /firmware FAQ/, /battery level is low/];
  const earbuds = [
    NOTES,
    LICENCE,
    /Preparing/,
    PROGRESS,
    COMMITTING,
    RESTARTING,
    /complete.*FAQ/,
    ...ERRORS,
  ];

  test.each([
    ['LUN6', [/2\.32/, /1021/, ...earbuds]],
    ['ORB8', [/3\.16/, /1011/, ...earbuds]],
    [
      'CUB2',
      [
        /6\.04/,
        /1022/,
        NOTES,
        LICENCE,
        PROGRESS,
        COMMITTING,
        /complete/,
        /^Failed.+FAQ/,
        /cancel.+FAQ/,
      ],
    ],
    ['ORB6', [/X\.XX/, /XXXX/, NOTES, PROGRESS, COMMITTING, RESTARTING, /complete/, ...ERRORS]],
    ['DAR6', []],
  ])('of %s shows its dialogs in their order', async (code, dialogs) => {
    const seen = await follow(await openDemonstration(code));
    expect(seen).toEqual(dialogs.map((text) => expect.stringMatching(text)));
  });

  const DONE = /complete Close$/;
  const rtk = (completion = DONE) => [NOTES, LICENCE, PROGRESS, COMMITTING, completion, ...ERRORS];

  test.each([
    [
      'NEK1',
      testNek1FwUpdateForCapture,
      [/2\.09/, /0054/, NOTES, PROGRESS, COMMITTING, RESTARTING, DONE, ...ERRORS],
    ],
    ['LUN3', testLun3FwUpdateForCapture, [/3\.74/, /1012/, ...rtk()]],
    [
      'OPA1',
      testOpa1FwUpdateForCapture,
      [/1\.55/, /1004/, ...rtk(phone.os === 'ios' ? DONE : /LDAC.* Set Close$/)],
    ],
    ['STV2', testStv2FwUpdateForCapture, [/1\.55/, /1005/, ...rtk()]],
    ['WDN1', testWdn1FwUpdateForCapture, [/4\.00/, /1011/, ...rtk()]],
  ])('that is kept for %s still plays through', async (_, demonstrate, dialogs) => {
    // This model has none of its own to come in between.
    const device = await openDemonstration('DAR6');
    await after(() => void demonstrate(), 0);
    expect(await follow(device)).toEqual(dialogs.map((text) => expect.stringMatching(text)));
  });

  test.each([
    ['ORB6', 'X.XX', 'No'],
    ['ORB6', 'XXXX', 'No'],
    ['ORB6', 'Quellin', 'Cancel'],
    ['ORB6', '32%', 'Cancel'],
    ['LUN6', 'Agree Start', 'Cancel'],
    ['LUN6', '32%', 'Cancel'],
    ['CUB2', '32%', 'Cancel'],
  ])('of %s ends at "%s" with %s', async (code, text, button) => {
    const device = await openDemonstration(code);
    await follow(device, text);
    expect(await press(button)).toBe(true);
    await pass(1000);
    expect(await follow(device)).toEqual([]);
    await pass(10_000);
  });
});

describe('the update from a file', () => {
  const UPDATE_FILE = `${DOCUMENTS}update.bin`;
  const NONE = 'ファイル未選択';
  const leftFiles = () => files.uris().filter((uri) => /update\.bin|DocumentPicker/.test(uri));

  async function openScreen(...device: Parameters<typeof openApp>) {
    const opened = await openApp(...device);
    await after(() => navigate('FileFwUpdate'));
    return opened;
  }

  async function pick(file?: ChosenFile): Promise<void> {
    await tap('ファイルを選択する');
    await after(() => documents.picker?.close(file));
  }

  test.each(['ORB6', 'LUN6', 'LUN7'])('brings %s to the next version', async (code) => {
    const device = await openScreen(code);
    const version = device.state.firmware.primary + 1;
    await pick(nextFirmwareFile(device));
    await tap('開始する', 0);
    expect((await follow(device)).at(-1)).toContain('complete');
    expect([device.state.firmware.primary, sees(NONE), leftFiles()]).toEqual([version, true, []]);
    expectAllGivenBack();
  });

  test.each([
    ['LUN6', { battery: { primary: 3 } }, [expect.stringContaining('battery level is low')]],
    ['NEK1', {}, []],
  ])('does not run on %s with %j, and uses the file up', async (code, patch, dialogs) => {
    const device = await openScreen(code, patch);
    const { primary } = device.state.firmware;
    await pick(nextFirmwareFile(device));
    await tap('開始する', 0);
    expect(await follow(device)).toEqual(dialogs);
    expect([device.state.firmware.primary, sees(NONE), leftFiles()]).toEqual([primary, true, []]);
    expectAllGivenBack();
  });

  test('keeps the last good pick under its own name, and no longer than the screen', async () => {
    await openScreen('LUN6');
    await pick({ name: 'first.bin', content: 'first' });
    await pick({ name: '../second.bin', content: 'second' });
    await pick();
    faults.copy = true;
    await pick({ name: 'third.bin', content: 'third' });
    faults.copy = false;
    expect([sees('../second.bin'), leftFiles()]).toEqual([true, [UPDATE_FILE]]);
    expect(toText(files.get(UPDATE_FILE) ?? new Uint8Array())).toBe('second');

    await after(goBack);
    await pass(1000);
    expect(leftFiles()).toEqual([]);

    await after(() => navigate('FileFwUpdate'));
    await tap('ファイルを選択する');
    await after(goBack);
    await after(() => documents.picker?.close({ name: 'late.bin', content: 'late' }));
    expect(leftFiles()).toEqual([]);
  });

  test('runs once and keeps its file while it waits, whatever is pressed meanwhile', async () => {
    const device = await openScreen('LUN6');
    const version = device.state.firmware.primary + 1;
    await pick(nextFirmwareFile(device));
    const otherDialog = await act(acquireDialog);
    await tap('開始する');
    await tap('開始する');
    await tap('ファイルを選択する');
    await after(goBack);
    await pass(1000);
    expect([documents.picker, shownText(), leftFiles()]).toEqual([undefined, '', [UPDATE_FILE]]);

    await after(() => void releaseDialog(otherDialog), 0);
    expect((await follow(device)).at(-1)).toContain('complete');
    expect([device.state.firmware.primary, leftFiles()]).toEqual([version, []]);
  });
});
