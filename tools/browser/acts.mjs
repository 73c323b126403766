/** What a user does with a page, in the same way in every test. */
import { byId } from './byId.mjs';

/** The newest of that name, since screens that are covered keep their buttons. */
export const button = (page, name) => page.getByRole('button', { name, exact: true }).last();

/** By the buttons of the headers, one screen after the other. */
export async function leave(page, ...buttons) {
  for (const id of buttons) {
    const button = await byId(page, id).elementHandle();
    await button.click();
    await button.waitForElementState('hidden');
  }
}

/**
 * Runs in the page. Playwright takes two equal frames for rest, which a sheet that the app moves by
 * script also shows on its way when the machine is busy.
 */
async function comeToRest(element) {
  let place;
  for (let still = 0; still < 12; ) {
    await new Promise(requestAnimationFrame);
    const now = JSON.stringify(element.getBoundingClientRect());
    still = now === place ? still + 1 : 0;
    place = now;
  }
}

/** Puts the mouse on the middle of a control that has come to rest, and gives its box. */
export async function pointAt(control) {
  await control.evaluate(comeToRest);
  await control.hover();
  return control.boundingBox();
}

/** Takes a control by its middle, and moves it without letting go. */
export async function hold(page, control, dx, dy) {
  const { x, y, width, height } = await pointAt(control);
  await page.mouse.down();
  await page.mouse.move(x + width / 2 + dx, y + height / 2 + dy, {
    // As finely as a mouse reports: the kit takes no drag that has left its control before it is one.
    steps: Math.max(12, Math.ceil(Math.hypot(dx, dy) / 4)),
  });
}

/** The same, and lets go without a fling. */
export async function drag(page, control, dx, dy) {
  await hold(page, control, dx, dy);
  await letPass(page, 1200);
  await page.mouse.up();
}

/** Waits until the elements pass a test, which runs in the page: layout and pictures come late. */
export async function untilSeen(controls, passes, ...values) {
  const elements = await Promise.all(controls.map((control) => control.elementHandle()));
  await controls[0].page().waitForFunction(passes, [...elements, ...values]);
}

/** From now on, and after restarts: notes which of the texts appear, however soon each passes. */
export async function noteTexts(page, texts) {
  const watch = (texts) => {
    globalThis.noted = new Set();
    new MutationObserver(() => {
      for (const text of texts) {
        if (document.body?.textContent.includes(text)) globalThis.noted.add(text);
      }
    }).observe(document, { childList: true, subtree: true, characterData: true });
  };
  await page.evaluate(watch, texts);
  await page.addInitScript(watch, texts);
  return () => page.evaluate(() => [...globalThis.noted]);
}

/** By the phone's clock: however busy the machine is, the app's shorter timers have run by then. */
export const letPass = (page, ms) =>
  page.evaluate((ms) => new Promise((done) => globalThis.phone.clock.setTimeout(done, ms)), ms);

/** Whatever ends the app's process loads the page anew. */
export const endProcess = (page, act) => Promise.all([page.waitForEvent('load'), act()]);

export const restart = (page) =>
  endProcess(page, () => page.evaluate(() => globalThis.phone.restart()));
