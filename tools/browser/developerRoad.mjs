/** The ways around the hidden menu. Each begins on the home. */
import { button, leave, pointAt } from './acts.mjs';
import { byId } from './byId.mjs';

export const press = (page, name) => button(page, name).click();

export async function openProductInfo(page) {
  await byId(page, 'Customize').click();
  const tab = page.getByRole('tab', { name: 'System' });
  // While its screen slides in, the release would miss it on a busy machine.
  await pointAt(tab);
  await tab.click();
  await press(page, /^Product Information/i);
}

export async function unlock(page) {
  await openProductInfo(page);
  await page.getByText('Firmware ver.').click({ clickCount: 7 });
  await leave(page, 'Back', 'Back');
  await byId(page, 'Menu').click();
  await page.getByRole('img', { name: 'Norvek' }).first().click({ clickCount: 7 });
  await leave(page, 'Close');
}

export async function openHiddenMenu(page) {
  await byId(page, 'Menu').click();
  await byId(page, 'DebugSettings').click();
}
