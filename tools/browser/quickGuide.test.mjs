import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, openPhone } from './phonePage.mjs';
import { awaitHome, passSetUp } from './roads.mjs';

/** Those with the longest texts, the longest words and the tallest lines. */
const LANGUAGES = ['de', 'fr', 'ru', 'ja'];

/** Between them they have every layout. */
const PAGES = { DAR6: 18, QEN8: 12 };

/** Runs in the page, which only scrolls in windows that are lower than a phone: the texts that leave their part. */
function spilling(guide) {
  const texts = [...guide.querySelectorAll(':scope > div > div > [dir]')];
  const bottom = (element) => element.getBoundingClientRect().bottom;
  const spills = (text) =>
    text.scrollWidth > text.clientWidth + 1 || bottom(text) > bottom(text.parentElement) + 1;
  const scrolls = guide.scrollHeight > guide.clientHeight + 1;
  const spilling = texts.filter(spills).map((text) => text.textContent);
  return { count: texts.length, scrolls, spilling };
}

for (const [device, pages] of Object.entries(PAGES)) {
  test(`each page of the quick guide of ${device} fits a small phone`, async (t) => {
    // An iPhone leaves the text the least room. It cannot tell which of the older devices it plays on.
    const query = `os=ios&panel=0&device=${device}&permissions=allow&linked=1&speed=6`;
    const page = await openPhone(t, query, { width: 320, height: 568 });
    const pickDevice = () => page.getByRole('button', { name: device }).last().click();
    await passSetUp(page);
    await pickDevice();
    await awaitHome(page);

    for (const language of LANGUAGES) {
      await page.evaluate((tag) => window.phone.setLanguages(tag), language);
      await page.reload();
      await pickDevice();
      await awaitHome(page);
      await byId(page, 'Customize').click();
      await byId(page, 'CustomizeGuide').click();

      const guide = byId(page, 'QuickGuide');
      for (let number = 1; number <= pages; number++) {
        const found = await guide.evaluate(spilling);
        assert.deepEqual(
          found,
          { count: 2, scrolls: false, spilling: [] },
          `page ${number} in ${language}`,
        );
        if (number < pages) await guide.getByRole('button').click();
      }
      assert.equal(await guide.getByRole('button').count(), 0);
    }
  });
}
