/** Functions that run inside the page. Each travels there as text, so none can use another. */

/** For the app's animations a second has passed by their first frame. */
export function hurry() {
  const { now } = Date;
  const nextFrame = requestAnimationFrame;
  let ahead = 0;
  Date.now = () => now() + ahead;
  globalThis.requestAnimationFrame = (draw) =>
    nextFrame((time) => {
      ahead = 1000;
      try {
        draw(time);
      } finally {
        ahead = 0;
      }
    });
}

/** Wide windows hold the whole app, as a tablet does, and no drawing of a phone. */
export function fillWindow() {
  const style = new CSSStyleSheet();
  style.replaceSync('.phone { width: 100%; height: 100%; border: 0; border-radius: 0 }');
  document.adoptedStyleSheets = [style];
}

/** Ends when nothing has moved for a moment, or when something just goes on moving. */
export async function settle() {
  const QUIET_FRAMES = 5;
  const end = performance.now() + 1500;
  const isRunningText = (node) => node.offsetWidth === 10000;
  let quiet = 0;
  const observer = new MutationObserver((changes) => {
    if (!changes.every(({ target }) => isRunningText(target))) quiet = 0;
  });
  observer.observe(document.body, { subtree: true, childList: true, attributes: true });
  const isWaiting = () =>
    document.fonts.status === 'loading' ||
    document.querySelector('.loading') ||
    document.getAnimations().some((animation) => animation instanceof CSSTransition);
  while (quiet < QUIET_FRAMES && performance.now() < end) {
    await new Promise(requestAnimationFrame);
    quiet = isWaiting() ? 0 : quiet + 1;
  }
  observer.disconnect();
}

/**
 * What fits the selector or has these words, of all that is in front: screens below stay in the page.
 * `toTap` gives a point at which a finger hits it. Playwright's own search takes many times as long.
 */
export function locate({ selector, words, place = -1, toTap = false, isEnabled = false }) {
  const plain = (text) => text?.replace(/\s+/g, ' ').trim();
  const hasWords = (view) =>
    [view.ariaLabel, view.childElementCount ? null : view.textContent]
      .map(plain)
      .includes(plain(words)) &&
    (!toTap || view.closest('button, [tabindex]'));
  const views = document.querySelectorAll('.phone *:not([inert] *, .app [aria-hidden="true"] *)');
  const view = [...views]
    .filter((view) => (selector && view.matches(selector)) || (words && hasWords(view)))
    .filter((view) => view.checkVisibility())
    .filter((view) => !isEnabled || !view.closest('[aria-disabled="true"]'))
    .at(place);
  if (!view || !toTap) return Boolean(view);

  const target = view.closest('button, [tabindex]') ?? view;
  const point = () => {
    const { left, top, width, height } = view.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    return target.contains(document.elementFromPoint(x, y)) && { x, y };
  };
  // Not by scrollIntoView, which also moves views that no finger can scroll. A list may lie in another one.
  let hasScrolled = false;
  for (let list = view; list && !point(); list = list.parentElement) {
    if (getComputedStyle(list).overflowY !== 'auto') continue;
    const { top, height } = list.getBoundingClientRect();
    list.scrollTop += view.getBoundingClientRect().top - top - height / 3;
    hasScrolled = true;
  }
  return !hasScrolled && point();
}

/** Opens a route by the stack of the screen in front. */
export function pushRoute(name) {
  const view = document.querySelector('.app button:not([inert] *, [aria-hidden="true"] *)');
  let fiber = view[Object.keys(view).find((key) => key.startsWith('__reactFiber'))];
  while (!fiber.memoizedProps?.navigation?.push) fiber = fiber.return;
  fiber.memoizedProps.navigation.push(name);
}

export function scrollToEnd() {
  for (const view of document.querySelectorAll('.app div:not([aria-hidden="true"] *)')) {
    if (getComputedStyle(view).overflowY === 'auto') view.scrollTop = view.scrollHeight;
  }
}

/** The route of the screen in front, as the outermost stack knows it. */
export function routeInFront() {
  for (const view of document.querySelectorAll('.app div')) {
    const key = Object.keys(view).find((name) => name.startsWith('__reactFiber'));
    let stack;
    for (let fiber = view[key]; fiber; fiber = fiber.return) {
      stack = fiber.memoizedProps?.navigation?.getState?.() ?? stack;
    }
    if (stack) return stack.routes[stack.index].name;
  }
}

/** Texts in front that are cut off, that lie over each other, or that no user should see. */
export function textFaults() {
  const RAW = /\b(BU|FU|GU|ME|OP|RA|SS)_\w+|\[(x+|dd|mm|yyyy)\]|DEVICE_NAME|undefined|\bNaN\b/i;
  const WORD = /[\p{Script=Latin}\p{Script=Cyrillic}]{4,}/gu;
  /** One may hang over the end of a line. */
  const BLANK = 5;
  const app = document.querySelector('.app');
  const faults = [];
  const tell = (kind, words) => faults.push({ kind, what: words.trim().slice(0, 60) });

  const linesOf = (node, from = 0, to = node.length) => {
    const range = new Range();
    range.setStart(node, from);
    range.setEnd(node, to);
    return [...range.getClientRects()].filter(({ width }) => width > 1);
  };
  const around = (element) =>
    element === app ? [app] : [element, ...around(element.parentElement)];
  const common = (a, b) => {
    const [x, y] = [Math.max(a.left, b.left), Math.max(a.top, b.top)];
    const [right, bottom] = [Math.min(a.right, b.right), Math.min(a.bottom, b.bottom)];
    return new DOMRect(x, y, Math.max(0, right - x), Math.max(0, bottom - y));
  };

  /** A mere label that screen readers skip is still seen. */
  const isCovered = (view) => view.inert || (view.ariaHidden === 'true' && view.offsetWidth > 280);

  /** What shows of a line; a part that scrolling brings into view is not lost. */
  function clip(line, element) {
    let shown = line;
    let isCut = false;
    let scrolls = { x: false, y: false };
    for (const view of around(element)) {
      const { overflowX, overflowY } = getComputedStyle(view);
      if (overflowX === 'visible') continue;
      scrolls = { x: scrolls.x || overflowX === 'auto', y: scrolls.y || overflowY === 'auto' };
      const rest = common(shown, view.getBoundingClientRect());
      // The box of a line is higher than its letters.
      const isLower = rest.height < shown.height - line.height / 4;
      isCut ||= (!scrolls.x && rest.width < shown.width - BLANK) || (!scrolls.y && isLower);
      shown = rest;
    }
    return { shown, isCut };
  }

  const seen = [];
  const nodes = document.createTreeWalker(app, NodeFilter.SHOW_TEXT);
  while (nodes.nextNode()) {
    const { currentNode: node } = nodes;
    const { data: words, parentElement: element } = node;
    const isShown = element.checkVisibility({ opacityProperty: true, visibilityProperty: true });
    if (!words.trim() || !isShown || around(element).some(isCovered)) continue;
    // Nobody fits a licence of many pages, and a running text is too long by design.
    const isRunning = element.parentElement.offsetWidth === 10000;
    if (words.length > 1500 || isRunning) continue;
    if (RAW.test(words)) tell('raw text', words);

    const lines = linesOf(node).map((line) => clip(line, element));
    // A line that is too long by a fraction loses its last letters, too.
    const room = element.getBoundingClientRect().width + 0.05;
    const isTooLong =
      element.scrollWidth > element.clientWidth || linesOf(node).some(({ width }) => width > room);
    const isShortened = isTooLong && element.clientWidth > 0;
    const hasEllipsis = isShortened && getComputedStyle(element).textOverflow === 'ellipsis';
    if (hasEllipsis || lines.some(({ isCut }) => isCut)) tell('cut off', words);
    for (const { 0: word, index } of lines.length > 1 ? words.matchAll(WORD) : []) {
      const tops = linesOf(node, index, index + word.length).map(({ top }) => top);
      if (new Set(tops).size > 1) tell('broken word', word);
    }
    seen.push(
      ...lines.map(({ shown }) => ({ shown, words, block: element.closest('[dir], svg') })),
    );
  }

  /** A sheet that lies over a list hides that list's texts. */
  const hides = (view, one, other) =>
    /^rgb\(/.test(getComputedStyle(view).backgroundColor) &&
    view.offsetWidth > 280 &&
    view.contains(one) !== view.contains(other);
  seen.forEach((a, index) => {
    for (const b of seen.slice(index + 1)) {
      const both = common(a.shown, b.shown);
      if (a.block === b.block || both.width < 2 || both.height < 6) continue;
      const views = [...around(a.block), ...around(b.block)];
      if (views.some((view) => hides(view, a.block, b.block))) continue;
      tell('overlap', `${a.words.slice(0, 28)} / ${b.words}`);
    }
  });
  return faults;
}

/** Controls in front that a finger, a keyboard or a screen reader cannot work. */
export function controlFaults() {
  const FINGER = 48;
  const STATES = {
    button: null,
    link: null,
    menuitem: null,
    checkbox: 'aria-checked',
    radio: 'aria-checked',
    switch: 'aria-checked',
    tab: 'aria-selected',
    slider: 'aria-valuenow',
    spinbutton: 'aria-valuenow',
  };
  const roles = Object.keys(STATES).map((role) => `[role="${role}"]`);
  const controls = document.querySelectorAll(
    `.app :is(${roles}, input, [tabindex="0"]):not([inert] *, [aria-hidden="true"] *)`,
  );
  return [...controls]
    .filter((control) => control.checkVisibility({ visibilityProperty: true }))
    .flatMap((control) => {
      const role = control.getAttribute('role') ?? (control.matches('input') ? 'field' : '');
      const labelled = control.ariaLabel ?? control.querySelector('[aria-label]')?.ariaLabel;
      const name = (labelled || control.textContent).trim();
      const isDisabled = control.ariaDisabled === 'true';
      // A child may reach beyond the control to take the touches around it.
      const boxes = [control, ...control.children].map((view) => view.getBoundingClientRect());
      const width = Math.round(Math.max(...boxes.map((box) => box.width)));
      const height = Math.round(Math.max(...boxes.map((box) => box.height)));
      const isInText = getComputedStyle(control).display === 'inline';
      const found = {
        'no role': !role,
        'no name': !name,
        'no state': STATES[role] && !control.hasAttribute(STATES[role]),
        'no keyboard': !isDisabled && control.tabIndex < 0,
        'small target': !isDisabled && !isInText && Math.min(width, height) < FINGER,
      };
      const what = `${role} ${name.slice(0, 40) || control.dataset.testid || ''} ${width}×${height}`;
      return Object.keys(found).flatMap((kind) => (found[kind] ? { kind, what } : []));
    });
}

/** Controls in sight that are large enough, but lose some of their touches to what lies over them. */
export function reachFaults() {
  const FINGER = 48;
  const CONTROL = 'button, input, [tabindex="0"]';
  const controls = document.querySelectorAll(
    `.app :is(${CONTROL}):not([aria-disabled="true"], [inert] *, [aria-hidden="true"] *)`,
  );
  /** The rest of it is a scroll away. */
  const isAtEndOfList = (control, y) => {
    for (let list = control; list; list = list.parentElement) {
      if (getComputedStyle(list).overflowY !== 'auto') continue;
      const { top, bottom } = list.getBoundingClientRect();
      if (list.scrollHeight > list.clientHeight && Math.min(y - top, bottom - y) < FINGER)
        return true;
    }
    return false;
  };
  /** The rest of it shows when the sheet has gone. */
  const isOnSheetOver = (control, view) => {
    if (!view || view.contains(control)) return false;
    const { position, backgroundColor } = getComputedStyle(view);
    const isSheet = position === 'absolute' && /^rgb\(/.test(backgroundColor);
    return (isSheet && view.offsetWidth > 280) || isOnSheetOver(control, view.parentElement);
  };
  return [...controls].flatMap((control) => {
    const { left, top, width, height } = control.getBoundingClientRect();
    const [x, y] = [left + width / 2, top + height / 2];
    // A row may choose its radio button.
    const area = (control.role === 'radio' && control.closest('[tabindex="-1"]')) || control;
    const hit = (dx, dy) => document.elementFromPoint(x + dx, y + dy);
    const takes = (dx, dy) => area.contains(hit(dx, dy)) || isOnSheetOver(control, hit(dx, dy));
    const isInText = getComputedStyle(control).display === 'inline';
    if (isInText || !area.contains(hit(0, 0)) || isAtEndOfList(control, y)) return [];
    const span = (dx, dy) => {
      let points = 1;
      for (const way of [1, -1]) {
        for (let far = way; points < FINGER && takes(dx * far, dy * far); far += way) points += 1;
      }
      return points;
    };
    const [across, down] = [span(1, 0), span(0, 1)];
    // An edge between two points costs one.
    if (Math.min(across, down) >= FINGER - 1) return [];
    const name = (control.ariaLabel || control.textContent || control.dataset.testid) ?? '';
    return {
      kind: 'crowded target',
      what: `${control.role ?? 'field'} ${name.slice(0, 40)} ${across}×${down}`,
    };
  });
}
