import { byId } from './byId.mjs';

/** From the home of an OPA1 whose equalizer was never opened. */
export async function openParametricEditor(page) {
  await byId(page, 'EqualizerSettingCardSetting').click();
  await page.getByRole('radio', { name: 'Parametric EQ' }).click();
  for (const name of ['Next', 'Done']) {
    await page.getByRole('dialog').getByRole('button', { name }).click();
  }
  await page.getByRole('dialog').waitFor({ state: 'detached' });
}
