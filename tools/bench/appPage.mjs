/** The app on the simulated phone in a browser, past its set-up. */
import { byId } from '../browser/byId.mjs';
import { passSetUp } from '../browser/roads.mjs';

/** `script` runs in the page before the app does. */
export async function openApp(browser, { address }, script = () => {}) {
  const context = await browser.newContext({ viewport: { width: 1200, height: 900 } });
  const page = await context.newPage();
  await page.addInitScript(script);
  await page.goto(`${address}/?fresh=1&permissions=allow&panel=0&speed=5`);
  await passSetUp(page);
  await byId(page, 'NoA2dpConnection').waitFor();
  return page;
}
