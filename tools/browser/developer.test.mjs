/*
 * Walks one developer's whole session on a single page, in which each stage relies on the one
 * before. Unlocking opens the hidden menu, the switches there come before the command screen and
 * the choice of a local file, and leaving developer mode at the end must remove the menu entry
 * again. The helpers for the road begin on the home, so each stage first closes its screens with
 * leave.
 */
import { test } from 'node:test';
import { button, leave, untilSeen } from './acts.mjs';
import { openHiddenMenu, openProductInfo, press, unlock } from './developerRoad.mjs';
import { byId, openHome } from './phonePage.mjs';

test('a developer unlocks the menu, talks to ORB6, updates it from a file and locks again', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  await unlock(page);
  await openHiddenMenu(page);
  await press(page, 'ユーザーデバッグ設定');
  await page.getByRole('switch', { name: '開発者用の製品機能を有効化する' }).click();
  await page.getByRole('switch', { name: /ローカルファイル/ }).click();
  await leave(page, 'Back', 'Close');

  await openProductInfo(page);
  await press(page, 'コマンド送信モード画面へ遷移');
  // The payload is typed as bare hex digits and shown in pairs, in capitals with commas: 6c01ff
  // becomes 6C,01,FF.
  await page.getByRole('textbox', { name: 'Input Payload' }).fill('6c01ff');
  await press(page, 'Send');
  await page.getByText('6C,01,FF').waitFor();
  await leave(page, 'Back');

  await press(page, 'Firmware update');
  await press(page, 'ファイルを選択する');
  await press(page, /^ORB6_v\w+\.bin$/);
  await press(page, '開始する');
  const completion = page.getByRole('dialog', { name: 'Firmware update is complete' });
  await completion.getByRole('button', { name: 'Close' }).click();
  // The text says that no file is selected, so the finished update has let go of its file.
  await page.getByText('ファイル未選択').waitFor();
  await leave(page, 'Back', 'Back', 'Back');

  await openHiddenMenu(page);
  await press(page, '開発者デバッグ設定');
  // Only tries: the section must be high enough for its last button to be hit.
  const last = button(page, 'ストレージをリセットする');
  await last.click({ trial: true });
  // Once it has unfolded, nothing of it is cut off.
  await untilSeen([last], ([{ parentElement: row }]) => {
    return row.parentElement.scrollHeight === row.parentElement.clientHeight;
  });
  await press(page, 'Exit developer mode');
  await byId(page, 'DebugSettings').waitFor({ state: 'detached' });
});
