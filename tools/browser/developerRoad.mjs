/** The ways around the hidden menu. Each begins on the home. */
import { byId } from './byId.mjs';

export const press = (page, name) => page.getByRole('button', { name, exact: true }).last().click();

/** By the buttons of the headers, one screen after the other. */
export async function leave(page, ...buttons) {
  for (const id of buttons) {
    const button = await byId(page, id).elementHandle();
    await button.click();
    await button.waitForElementState('hidden');
  }
}

export async function openProductInfo(page) {
  await byId(page, 'Customize').click();
  await page.getByRole('tab', { name: 'System' }).click();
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
