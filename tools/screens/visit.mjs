/** Brings a page to where a walk begins. */
import { fillWindow, hurry } from './inPage.mjs';
import {
  atRest,
  id,
  ifShown,
  take,
  text,
  until,
  untilAny,
  watchRequests,
  world,
} from './steps.mjs';

const CATALOGS = { ja: 'jp', 'zh-Hans': 'zh_cn', 'zh-Hant': 'zh_tw' };

/** The texts by message id, for a language tag such as "de" or "zh-Hant". */
export async function textsOf(language) {
  const code = CATALOGS[language] ?? language;
  return (await import(`../../src/Localization/${code}.ts`))[code];
}

const SET_UP = [
  [until('AppSetupEula'), text('BU_02'), text('BU_22'), text('BU_02'), text('BU_22')],
  [text('BU_04'), until('NoA2dpConnection')],
];

const toHome = [
  untilAny('DeviceHomeInfo', 'OnboardingFirstTime'),
  atRest,
  ifShown('OnboardingFirstTime', text('BU_28')),
  until('DeviceHomeInfo'),
  ifShown('EndOfSupportDialog', id('Close')),
];

/** Walks that begin alike can follow each other on one page. */
export const startOf = ({ from, os, device, patch, pace }) =>
  JSON.stringify([from, os, device, patch, pace]);

/** Gives a function that opens a page for a walk. The set-up is passed once for each system. */
export function pageOpener(browser, { address }, { language = 'en', viewport, speed = 6 } = {}) {
  const storages = {};

  async function open(os, storageState, pace = speed) {
    const page = await (await browser.newContext({ viewport, storageState })).newPage();
    page.setDefaultTimeout(20_000);
    watchRequests(page);
    await page.addInitScript(hurry);
    await page.addInitScript(fillWindow);
    const query = `panel=0&permissions=allow&speed=${pace}&os=${os}&locale=${language}`;
    await page.goto(`${address}/?${query}`, { timeout: 60_000 });
    return page;
  }

  async function passSetUp(os, visit) {
    const page = await open(os);
    await take(SET_UP, page, visit);
    // The phone saves its own state as the page goes.
    await page.evaluate(() => dispatchEvent(new Event('pagehide')));
    const storage = await page.context().storageState();
    await page.context().close();
    return storage;
  }

  return async ({ from = 'home', os = 'android', device, patch = {}, pace }) => {
    // A clock so slow that the launch never ends.
    if (from === 'launch') return open(os, undefined, 0.001);
    if (from === 'firstLaunch') return open(os);
    const visit = { texts: await textsOf(language) };
    storages[os] ??= passSetUp(os, visit).catch((error) => {
      delete storages[os];
      throw error;
    });
    const page = await open(os, await storages[os], pace);
    await take([until('NoA2dpConnection')], page, visit);
    if (from === 'noDevice') return page;
    const link = world(`(phone) => {
      phone.device('${device}').change(${JSON.stringify(patch)});
      phone.link('${device}');
    }`);
    await take([link, from === 'home' ? toHome : []], page, visit);
    return page;
  };
}
