/*
 * Leads the app through the screens that assign functions to the keys of the earbuds. Each test
 * opens a phone of its own and enters through the same menu. Where a test picks a function, it
 * first waits until the simulated device holds it, and then looks for the matching text in the
 * app, after a step back or a restart. The other two follow the set-up of an assistant and the
 * scrolling of a low window.
 */
import { test } from 'node:test';
import { letPass, restart, untilSeen } from './acts.mjs';
import { byId, openHome } from './phonePage.mjs';

/**
 * The same words may stand in several places at once; hidden ones are left out here, and callers
 * that tap take the last of the rest.
 */
const shown = (page, text) => page.getByText(text, { exact: true }).filter({ visible: true });

/**
 * Needs the home of the device in front, since the way begins at its Customize button.
 */
async function openFromMenu(page, row) {
  await byId(page, 'Customize').click();
  await page.getByRole('tab', { name: 'System' }).click();
  await page.getByRole('button', { name: row }).click();
}

/** Waits until the device has this function in that slot of the key. */
const untilAssigned = (page, code, key, wanted) =>
  page.waitForFunction(
    ([code, key, wanted]) =>
      window.phone
        .device(code)
        .state.keys.assigned[key].some(
          (entry) => `${entry.state}/${entry.operation}=${entry.function}` === wanted,
        ),
    [code, key, wanted],
  );

test('the guide of LUN3 leads to another long press', async (t) => {
  const page = await openHome(t, 'device=LUN3&os=ios');
  await openFromMenu(page, 'Control Guide');
  // On the function inside the box, which must not keep the tap for itself.
  await shown(page, 'Talk-Through').last().click();
  await page.getByRole('button', { name: /Touch Sensors L/ }).click();
  await page.getByRole('radio', { name: /Check Battery Level/ }).click();
  // In the slot '0/0' one entry must have state 33, operation 17 and function 54. Other entries of
  // that slot may hold what they like.
  await untilAssigned(page, 'LUN3', '0/0', '33/17=54');

  await page.getByRole('button', { name: 'Back', exact: true }).last().click();
  await page.getByRole('button', { name: /^Selected.*Check Battery Level/ }).waitFor();
});

test('a key of ORB6 gets another function, and has it after a restart', async (t) => {
  const page = await openHome(t, 'device=ORB6');
  // Used twice, because the restart brings the app back to its home and the whole way has to be
  // walked again.
  const openRightButton = async () => {
    await openFromMenu(page, 'Key Assign');
    await page.getByRole('tab', { name: 'Rch' }).click();
    await page.getByRole('radio', { name: 'Button' }).click();
  };
  await openRightButton();
  await page.getByRole('button', { name: /× 3 Skip back/ }).click();
  await shown(page, 'Low Latency Mode').last().click();
  // Without this wait the restart could come before the device has the function, and the last look
  // would fail now and then.
  await untilAssigned(page, 'ORB6', '1/1', '16/3=51');

  await restart(page);
  await openRightButton();
  await page.getByRole('button', { name: /× 3 Low Latency Mode/ }).waitFor();
});

test('LUN6 comes back from Google Assistant with its button taken', async (t) => {
  const page = await openHome(t, 'device=LUN6');
  await openFromMenu(page, 'Voice Assistant');
  await page.getByRole('switch', { name: 'Google Assistant' }).click();
  await page.getByRole('button', { name: 'Using Google Assistant' }).click();
  await page.getByRole('button', { name: /Finish the set-up/ }).click();
  // Nothing was tapped on this screen after the set-up: both the chosen side and the switch must
  // show the result by themselves.
  await page.getByRole('radio', { name: 'Rch', checked: true }).waitFor();
  await page.getByRole('switch', { name: 'Google Assistant', checked: true }).waitFor();
});

test('the settings of the keys come back into sight from the end of their preview', async (t) => {
  const page = await openHome(t, 'device=LUN3&panel=0', { width: 360, height: 560 });
  await openFromMenu(page, 'Key Assign');
  // A click that has to wait tries to scroll, and past the settings the button leads back to them.
  await letPass(page, 1500);
  await page.getByRole('button', { name: 'Confirm Settings' }).click();
  // The row has to be gone first; otherwise the last wait could be met by its old place.
  await shown(page, 'Music Controls Only').waitFor({ state: 'hidden' });
  await byId(page, 'ScrollView').evaluate((area) => {
    area.scrollTop = area.scrollHeight;
  });
  await page.getByRole('button', { name: 'Configure Settings' }).click();
  await untilSeen([shown(page, 'Music Controls Only')], ([row]) => {
    const { top } = row.getBoundingClientRect();
    // The point lies 5 pixels below the upper edge of the row. Outside the window no element is
    // found there, and under a cover another one is, so both cases keep the wait going.
    return row.contains(document.elementFromPoint(60, top + 5));
  });
});
