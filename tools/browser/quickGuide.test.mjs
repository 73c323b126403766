import assert from 'node:assert/strict';
import { test } from 'node:test';
import { byId, openHome } from './phonePage.mjs';

const LANGUAGES = ['ja', 'de', 'fr', 'es', 'it', 'ko', 'ru', 'pt', 'zh-CN', 'zh-TW', 'en'];

/** Runs in the page: the texts that leave the part of the page that they belong in. */
function spilling(page) {
  const inside = (inner, outer) =>
    inner.bottom <= outer.bottom + 1 && inner.right <= outer.right + 1;
  return [...page.querySelectorAll(':scope > div > [dir]')]
    .filter(
      (text) =>
        text.scrollWidth > text.clientWidth + 1 ||
        !inside(text.getBoundingClientRect(), text.parentElement.getBoundingClientRect()),
    )
    .map((text) => text.textContent);
}

// Between them these have every kind of page. An iPhone leaves the text the least room.
for (const [device, pages] of Object.entries({ DAR6: 18, QEN8: 12, FLT3: 11, SPK4: 7 })) {
  test(`each page of the quick guide of ${device} fits a small phone in every language`, async (t) => {
    const page = await openHome(t, `os=ios&panel=0&device=${device}`, { width: 320, height: 568 });
    if (device === 'SPK4') await byId(page, 'EndOfSupportDialog').getByText('Close').click();
    await byId(page, 'Customize').click();
    await byId(page, 'CustomizeGuide').click();

    const guide = byId(page, 'QuickGuide');
    for (let number = 1; number <= pages; number++) {
      for (const language of LANGUAGES) {
        const before = await guide.textContent();
        await page.evaluate((tag) => window.phone.setLanguages(tag), language);
        await guide.filter({ hasNotText: before }).waitFor();
        assert.deepEqual(await guide.evaluate(spilling), [], `page ${number} in ${language}`);
      }
      if (number < pages) await guide.getByRole('button').click();
    }
    assert.equal(await guide.getByRole('button').count(), 0);
  });
}
