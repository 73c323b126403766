import { render } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { pass, press, shownText } from '../../../simulator/testing/areas/update/user';
import { phone } from '../../../simulator/testing/phone';
import { speak } from '../../../simulator/testing/speak';
import { AppDialogs } from '../../Components/Dialog/AppDialogs';
import { DialogPage, hideDialog } from '../../Components/Dialog/drawDialog';
import { messages } from '../../Localization/messages';
import { DeviceModelType } from '../../Models/ProductIds';
import { showEula, showUpdateDetails } from './agreementDialogs';
import { showUpdateCompleteDialogForEarbuds } from './completionDialogs';
import { confirmDownload } from './confirmations';
import { acquireDialog, releaseDialog } from './dialogKit';
import { showUpdateProgress } from './FwUpdateProgressDialog';
import {
  showInvalidBootModeNeedChargeByUsb,
  showInvalidBootModeNeedReboot,
  showLowBatteryError,
  showUpdateErrorNeedChargeByUsb,
  showUpdateErrorNeedReboot,
} from './failureDialogs';

let dialogId: number;

/** Gives the answers that the dialog has had so far. */
async function show(dialog: () => Promise<unknown>): Promise<unknown[]> {
  const answers: unknown[] = [];
  await after(() => void dialog().then((answer) => answers.push(answer)), 0);
  await pass(800);
  return answers;
}

beforeEach(async () => {
  speak('en-US');
  await render(<AppDialogs />);
  dialogId = await acquireDialog();
});

test('a result that follows a progress view at once is not lost', async () => {
  const answers = await show(() => {
    void showUpdateProgress(dialogId, 12.25, () => {});
    return showLowBatteryError(dialogId);
  });
  expect([shownText(), answers]).toEqual([expect.stringContaining('battery level is low'), []]);
});

test.each([
  ['its result', () => showLowBatteryError(dialogId), 'battery level is low'],
  ['a Cancel', () => hideDialog(dialogId), ''],
])('after %s, nothing that a transfer still says is shown', async (_, end, text) => {
  const page = new DialogPage(dialogId);
  await show(() => showUpdateProgress(page, 12.25, () => {}));
  expect(shownText()).toContain('12.3%');
  await show(end);
  await show(() => showUpdateProgress(page, 30, () => {}));
  expect(shownText()).toMatch(text || /^$/);
});

test('a dialog with buttons of its own answers when it is released from outside', async () => {
  const answers = await show(() => showEula(dialogId));
  expect(await press('Start')).toBe(false);
  await after(() => void releaseDialog(dialogId));
  expect(answers).toEqual([-1]);
  await expect(showEula(dialogId)).rejects.toThrow('invalid dialog id');
});

test('a dialog that was answered stays as it was, even when its page opens only now', async () => {
  const answers = await show(() => showUpdateDetails(dialogId, DeviceModelType.NKP_ORB8, false));
  await press('Check Update Details');
  await press('Cancel');
  await pass(1200);
  expect([shownText(), answers]).toEqual([expect.stringContaining('Not Checked'), [1]]);
});

test('a dialog that is released from outside stays as it was while it fades away', async () => {
  await show(() => showUpdateDetails(dialogId, DeviceModelType.NKP_ORB8, false));
  await press('Check Update Details');
  await pass(950);
  await after(() => void releaseDialog(dialogId), 0);
  await pass(100);
  expect(shownText()).toContain('Not Checked');
});

test('texts are those of the moment, and a hint that has lost its links still shows', async () => {
  speak('de-DE');
  jest.replaceProperty(messages, 'ME_FW_42', 'Siehe [FAQ');
  await show(() => showUpdateCompleteDialogForEarbuds(dialogId, () => {}));
  expect(shownText()).toBe('Das Firmware-Update ist abgeschlossen Siehe FAQ Schließen');
});

const FAILED = 'Failed to update the firmware';
const UNFINISHED = 'Firmware update The previous update did not finish properly.';
const RESTART = 'Restart the product. After restarting the product, reconnect to this app.';
const CABLE =
  'The update process is canceled. Use the included USB cable to connect the product to a computer (same as charging the product).';

test.each([
  [`${FAILED} ${RESTART} Code 7`, 'Restart', showUpdateErrorNeedReboot],
  [`${FAILED} ${CABLE} Code 7`, 'Close', showUpdateErrorNeedChargeByUsb],
  [`${UNFINISHED} ${RESTART}`, 'Restart', showInvalidBootModeNeedReboot],
  [`${UNFINISHED} ${CABLE}`, 'Close', showInvalidBootModeNeedChargeByUsb],
])('"%s" has one way out, %s', async (text, button, dialog) => {
  const answers = await show(() => dialog(dialogId, 'Code 7'));
  expect(shownText()).toBe(`${text} ${button}`);
  await press(button);
  await pass(800);
  expect(answers).toEqual([0]);
});

test('Android asks nothing in the background', async () => {
  phone.background();
  expect(await confirmDownload(1048576)).toBeNull();
  phone.foreground();
  expect(shownText()).toBe('');
});
