import { reachHome } from '../browser/roads.mjs';

/** `script` runs in the page before the app does. */
export async function openApp(browser, { address }, device, { script = () => {}, speed = 5 } = {}) {
  const context = await browser.newContext({ viewport: { width: 1200, height: 900 } });
  const page = await context.newPage();
  await page.addInitScript(script);
  await page.goto(
    `${address}/?fresh=1&permissions=allow&panel=0&speed=${speed}&linked=1&device=${device}`,
  );
  await reachHome(page);
  return page;
}
