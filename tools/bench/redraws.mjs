import { openApp } from './appPage.mjs';
import { median } from './median.mjs';

const SETTLE_MS = 1000;

/** Listens where React reports to developer tools: the app itself measures nothing. */
function watchDrawing() {
  const COMPONENTS = new Set([0, 1, 11, 14, 15]); // functions and classes, bare or wrapped
  const ELEMENT = 5;
  const WAS_DRAWN = 1;
  /** For each drawing of a component, the page's elements that it stands for. */
  let drawn = [];
  /** The page's nodes that came to look different. */
  let changed = [];

  const elementsOf = (fiber) => {
    if (fiber.tag === ELEMENT) return [fiber.stateNode];
    const elements = [];
    for (let child = fiber.child; child; child = child.sibling) elements.push(...elementsOf(child));
    return elements;
  };
  function visit(parent, isInApp) {
    // Nothing below was drawn where the former children stayed.
    if (parent.alternate?.child === parent.child) return;
    for (let fiber = parent.child; fiber; fiber = fiber.sibling) {
      const wasDrawn = !fiber.alternate || fiber.flags & WAS_DRAWN;
      if (isInApp && wasDrawn && COMPONENTS.has(fiber.tag)) drawn.push(elementsOf(fiber));
      // Around the app stands the simulated phone.
      visit(fiber, isInApp || fiber.stateNode?.className === 'app');
    }
  }
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: (_renderer, root) => visit(root.current, false),
    onPostCommitFiberRoot() {},
    onCommitFiberUnmount() {},
  };

  const observer = new MutationObserver((records) => {
    changed.push(
      ...records.map(({ target }) => (target instanceof Text ? target.parentNode : target)),
    );
  });
  const everything = { attributes: true, characterData: true, childList: true, subtree: true };

  globalThis.drawing = {
    start() {
      drawn = [];
      changed = [];
      observer.observe(document.querySelector('.app'), everything);
    },
    /**
     * A component shows the news when it looks different now and lies within its entry or card,
     * which is the smallest element around all changes.
     */
    stop() {
      observer.disconnect();
      let entry = changed[0];
      while (!changed.every((node) => entry.contains(node))) entry = entry.parentNode;
      const showsLevel = (element) =>
        entry.contains(element) && changed.some((node) => element.contains(node));
      const showing = drawn.filter((elements) => elements.some(showsLevel));
      return drawn.length / showing.length;
    },
  };
}

/** `changes` happen at the device, one after the other. */
const redrawsOf =
  (code, changes, prepare) =>
  async ({ browser, app }) => {
    const page = await openApp(browser, app, code, { script: watchDrawing });
    await prepare?.(page);
    const ratios = [];
    for (const change of changes) {
      await page.waitForTimeout(SETTLE_MS);
      await page.evaluate(
        ([model, patch]) => {
          globalThis.drawing.start();
          globalThis.phone.device(model).change(patch);
        },
        [code, change],
      );
      await page.waitForTimeout(SETTLE_MS);
      ratios.push(await page.evaluate(() => globalThis.drawing.stop()));
    }
    await page.close();
    return median(ratios);
  };

export const redrawRatio = redrawsOf(
  'ORB6',
  [72, 52, 32, 82, 62].map((primary) => ({ battery: { primary } })),
);
export const ambienceRedrawRatio = redrawsOf(
  'LUN7',
  [2, 1, 0, 1, 2].map((mode) => ({ ambience: { mode } })),
);

async function startTimer(page) {
  for (const name of ['Set Timer', 'Add', 'Start', 'Back', 'Back']) {
    await page.getByRole('button', { name, exact: true }).last().click();
    await page.waitForTimeout(SETTLE_MS);
  }
}

/** Nothing happens at the device: time passes. */
export const timerRedrawRatio = redrawsOf('ORB6', [{}, {}, {}, {}, {}], startTimer);
