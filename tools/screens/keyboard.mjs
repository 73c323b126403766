/** Goes round a page with the Tab key. The functions without `page` run inside it. */

/** From now on, what takes the keyboard is noted. */
function beginRound() {
  const views = [...document.querySelectorAll('.app, .app *')];
  const round = {
    before: document.activeElement,
    places: views.map((view) => [view, view.scrollLeft, view.scrollTop]),
    reached: new Set(),
    isOver: false,
    note({ target }) {
      round.isOver ||= round.reached.has(target);
      round.reached.add(target);
    },
  };
  document.addEventListener('focusin', round.note);
  return round;
}

/** Leaves the page as it was found, and tells what the round has missed or should have missed. */
function endRound({ before, places, reached, note }) {
  const ROLES = 'button link menuitem checkbox radio switch tab slider spinbutton'.split(' ');
  const CONTROL = `:is(${ROLES.map((role) => `[role="${role}"]`)}, input)`;
  const BEHIND = '[inert] *, [aria-hidden="true"] *';
  document.removeEventListener('focusin', note);
  document.activeElement.blur();
  before.focus({ preventScroll: true, focusVisible: false });
  // Not by scrollTo: a list has the kit's own, which takes its time.
  for (const [view, left, top] of places) {
    Object.assign(view, { scrollLeft: left, scrollTop: top });
  }

  const dialog = [...document.querySelectorAll('.app [aria-modal="true"]')].at(-1);
  const isInFront = (view) => !view.matches(BEHIND) && (dialog?.contains(view) ?? true);
  const fault = (kind) => (view) => {
    const name = view.ariaLabel || view.textContent || view.dataset.testid || '';
    return { kind, what: `${view.role ?? view.localName} ${name.slice(0, 40)}` };
  };
  // Only what was there all the time: a screen may change while the round goes on.
  const views = places.map(([view]) => view).filter((view) => view.isConnected);
  const missed = views
    .filter((view) => view.matches(CONTROL) && view.ariaDisabled !== 'true' && isInFront(view))
    .filter((view) => view.checkVisibility({ visibilityProperty: true }) && !reached.has(view));
  const behind = views.filter((view) => reached.has(view) && !isInFront(view));
  return [...missed.map(fault('Tab misses')), ...behind.map(fault('Tab goes behind'))];
}

const MOST_PRESSES = 300;
const PRESSES_AT_ONCE = 4;

/** Controls in front that the key never comes to, and what it comes to behind them. */
export async function tabFaults(page) {
  const round = await page.evaluateHandle(beginRound);
  const isOver = () => round.evaluate(({ isOver, reached }) => isOver || reached.size === 0);
  let presses = 0;
  do {
    for (let left = PRESSES_AT_ONCE; left > 0; left--) await page.keyboard.press('Tab');
    presses += PRESSES_AT_ONCE;
  } while (presses < MOST_PRESSES && !(await isOver()));
  const faults = await round.evaluate(endRound);
  await round.dispose();
  return faults;
}
