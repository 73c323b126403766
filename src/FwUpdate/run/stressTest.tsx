/** For developers: one update after the other, until one fails or is cancelled. */
import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { isConnected } from '../../Logics/ConnectionManager/transportConnection';
import { MultipointFunc } from '../../Logics/DeviceSettings/Multipoint/MultipointFunc';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError } from '../../Utils/log';
import { Busy, positive } from '../dialogs/dialogKit';
import { readSettingsAnew, reconnect } from './commonSteps';

export const STRESS_PAUSE_MS = 6000;

/** Says something under the count of successes. Fails once the dialog has been released. */
type Report = (message: string) => Promise<unknown>;

/** Makes the device ready for the next update; a text is the reason why the test ends instead. */
type Recover = (report: Report) => Promise<string | undefined>;

export const showStressNote = (dialogId: number, title: string, message = '') =>
  showMessageDialog(dialogId, { title, message, button: [positive('閉じる')] });

export async function runStressTest(
  dialogId: number,
  update: () => Promise<boolean>,
  recover: Recover,
): Promise<false> {
  await showMessageDialog(dialogId, {
    title: 'FWアップデートストレステスト',
    message:
      'キャンセルするかエラーが発生するまでアップデートを繰り返します。\n通常のアップデートを行う場合は開発用設定から設定をOFFにしてください。',
    button: [positive('開始する')],
  });
  let count = 0;
  let reason: string | undefined;
  const report: Report = (message) =>
    showMessageDialog(dialogId, { title: `${count} 回目 成功`, message, contentView: <Busy /> });
  while (!reason && (await update().catch(logDebugError))) {
    count += 1;
    await report('');
    reason = await recover(report);
  }
  await showStressNote(dialogId, `成功回数: ${count} 回`, reason);
  return false;
}

/** Tries for as long as it takes. */
export const recoverByReconnecting =
  (device: NkDevice): Recover =>
  async (report) => {
    await sleep_promise(STRESS_PAUSE_MS);
    while (!(await isConnected(device))) {
      await report('device is disconnected. We will try to reconnect');
      try {
        await reconnect(device, { skipSync: true });
        await readSettingsAnew();
      } catch {
        await report('Failed to reconnect.');
      }
      await sleep_promise(STRESS_PAUSE_MS);
    }
    await MultipointFunc.connectA2dpIfDisconnected().catch(logDebugError);
    return undefined;
  };
