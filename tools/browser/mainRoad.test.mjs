/** The way of a new user from the first launch to the connected earbuds, as they walk it. */

import assert from 'node:assert/strict';
import { test } from 'node:test';
import { letPass, noteTexts, restart } from './acts.mjs';
import { byId, openPhone } from './phonePage.mjs';
import { awaitHome } from './roads.mjs';

/**
 * The two journeys to the home also run in this size, where a button may be pushed out of reach.
 */
const SMALL_PHONE = { width: 320, height: 568 };

/**
 * The questions of the phone itself belong to no page of the app, so this looks through the whole
 * document.
 */
const button = (page, name) => page.getByRole('button', { name, exact: true });

/** Earlier pages stay open below, with buttons of the same name. */
async function press(page, pageName, text, title) {
  // The text must be there before the tap, so each step also proves that its page came up with the
  // right words.
  const shown = byId(page, pageName);
  await shown.getByText(text, { exact: true }).waitFor();
  await shown.getByText(title, { exact: true }).click();
}

/**
 * The three pages come in this order, and each tap brings up the next one.
 */
async function agreeToTerms(page) {
  await press(page, 'AppSetupEula', 'Software EULA', 'Agree');
  const policy = 'Please review Norvek’s Privacy Policy.';
  await press(page, 'AppSetupPrivacyPolicyText', policy, 'Next');
  const data = 'Data Collected for Improvement/Development of Services';
  await press(page, 'AppSetupPrivacyPolicyAgreement', data, 'Agree');
}

/**
 * The explanation differs between the systems; a test for an iPhone has to pass 'ios' on, or it
 * waits for the wrong text.
 */
const askForBluetooth = {
  android:
    'To use the Bluetooth functionality of this app, please allow permission to use nearby devices',
  ios: 'Allow Bluetooth access to use this app',
};

const requestBluetooth = (page, os = 'android') =>
  press(page, 'AppSetupBluetoothPermission', askForBluetooth[os], 'Next');

const declineLocator = (page) =>
  press(page, 'AppSetupProductLocator', 'Enable Product Locator?', 'Later');

/**
 * For a phone that asks for permissions: one question is allowed after the Bluetooth page, and
 * another is refused once the welcome is there. With permissions=allow these buttons would not
 * come, so such tests take the steps one by one.
 */
async function setUp(page, os) {
  await agreeToTerms(page);
  await requestBluetooth(page, os);
  await button(page, 'Allow').click();
  await declineLocator(page);
  await byId(page, 'AppSetupWelcome').getByText('Welcome', { exact: true }).waitFor();
  await button(page, 'Don’t allow').click();
}

const greeting = (page) => byId(page, 'NoA2dpConnection').getByText('Let’s Get Started');

async function seeHome(page, name) {
  const home = await awaitHome(page);
  // The screen that the home replaces may still be fading.
  await page.getByText(name, { exact: true }).last().waitFor();
  return home;
}

for (const viewport of [undefined, SMALL_PHONE]) {
  const size = viewport ? 'a small phone' : 'a phone';
  test(`from the first launch to the device home on ${size}`, async (t) => {
    const page = await openPhone(t, 'fresh=1&permissions=ask&panel=0', viewport);
    // The noting starts before the set-up, because a stage may pass too quickly to be caught by a
    // later look.
    const stages = await noteTexts(page, ['Searching…', 'Connecting…', 'Synchronizing…']);
    await setUp(page);

    await greeting(page).waitFor();
    await button(page, 'How to Connect').waitFor();
    await button(page, 'Supported Products').waitFor();
    await page.evaluate(() => {
      // The charge is set before the link, so that the first home already shows it. The app shows
      // steps of five, rounded up: 82 becomes 85, 64 becomes 65, and the 9 below becomes 10.
      globalThis.phone.device('ORB6').change({ battery: { primary: 82, secondary: 64 } });
      globalThis.phone.link('ORB6');
    });
    const home = await seeHome(page, 'NKP-ORB6');
    // At the first meeting no 'Connecting…' appears; after the restart it takes the place of
    // 'Searching…'.
    assert.deepEqual(await stages(), ['Searching…', 'Synchronizing…']);
    await home.getByText('85%').waitFor();
    await home.getByText('65%').waitFor();
    await page.evaluate(() => globalThis.phone.device('ORB6').change({ battery: { primary: 9 } }));
    await home.getByText('10%').waitFor();

    await restart(page);
    // A busy machine may take long to draw the first screen: the device must not be through by then.
    await page.evaluate(() => {
      globalThis.phone.pace.connectMs = 5000;
    });
    await seeHome(page, 'NKP-ORB6');
    // Only the last two stages are compared, whatever was noted before them.
    assert.deepEqual((await stages()).slice(-2), ['Connecting…', 'Synchronizing…']);
    assert.equal(await byId(page, 'AppSetupEula').count(), 0);
  });
}

for (const code of ['ORB6', 'LUN6', 'LUN7', 'DAR6']) {
  test(`from the first launch of an iPhone to ${code}`, async (t) => {
    const page = await openPhone(t, 'fresh=1&os=ios&permissions=ask&speed=3&panel=0');
    await setUp(page, 'ios');
    await greeting(page).waitFor();
    await page.evaluate((model) => globalThis.phone.link(model), code);
    // The way is the same before and after the restart, so DAR6 has to be picked from the list
    // both times.
    const reachHome = async () => {
      // This one does not tell that it plays the phone's sound.
      if (code === 'DAR6') {
        await byId(page, 'DeviceDetection').getByText(`NKP-${code}`, { exact: true }).click();
      }
      await seeHome(page, `NKP-${code}`);
    };
    await reachHome();
    await restart(page);
    await reachHome();
  });
}

test('a refused permission is asked for again, and may come from the settings', async (t) => {
  const page = await openPhone(t, 'fresh=1&permissions=ask&speed=3&panel=0');
  await agreeToTerms(page);
  // Two refusals each lead back to the same page of the app. The third tap on 'Next' no longer
  // brings a question, but the settings of the phone.
  for (let refusal = 0; refusal < 2; refusal += 1) {
    await requestBluetooth(page);
    await button(page, 'Don’t allow').click();
  }
  await requestBluetooth(page);
  await page.waitForFunction(() =>
    globalThis.phone.facilities.shown.inFront?.startsWith('settings'),
  );
  // The permission is given first and the app brought back second, since the return is its
  // occasion to look again. It then goes on without another tap.
  await page.evaluate(() => {
    globalThis.phone.setPermissions('allow');
    globalThis.phone.foreground();
  });
  await declineLocator(page);
});

for (const code of ['LUN6', 'LUN7', 'DAR6']) {
  test(`${code}, linked before the app was there`, async (t) => {
    // With linked=1 the device is there from the start, so no link is made during the test.
    const query = `fresh=1&linked=1&device=${code}&permissions=allow&speed=3&panel=0`;
    const page = await openPhone(t, query);
    await agreeToTerms(page);
    await requestBluetooth(page);
    await declineLocator(page);
    await seeHome(page, `NKP-${code}`);
  });
}

/** Bluetooth goes off in the moment in which the screen appears. */
const switchOffAt = (page, screen) =>
  page.evaluate(
    (selector) =>
      new Promise((done) => {
        // Runs at each change of the document until the screen is found. It stops observing before
        // it switches Bluetooth off, so that the changes that follow cannot do so again.
        const look = () => {
          if (!document.querySelector(selector)) return;
          observer.disconnect();
          globalThis.phone.setBluetooth(false);
          done();
        };
        const observer = new MutationObserver(look);
        observer.observe(document, { childList: true, subtree: true });
        // The screen may stand there already, and then no change would come to report it.
        look();
      }),
    `[data-testid$="id/${screen}"]`,
  );

test('Bluetooth off is told at once, wherever the user is', async (t) => {
  const page = await openPhone(t, 'fresh=1&permissions=allow&speed=3&panel=0');
  await agreeToTerms(page);
  await requestBluetooth(page);
  await declineLocator(page);

  for (const screen of [
    'NoA2dpConnection',
    'DeviceDetection',
    'DeviceConnection',
    'OnboardingFirstTime',
  ]) {
    // Each round starts from the greeting, to which the end of the round before has led back.
    await greeting(page).waitFor();
    // The first screen is the one without a device; the others appear only on the way of a new
    // link.
    if (screen !== 'NoA2dpConnection') await page.evaluate(() => globalThis.phone.link('ORB6'));
    await switchOffAt(page, screen);
    const alert = byId(page, 'BluetoothOffAlert');
    // By the phone's clock, which a busy machine does not stretch.
    await letPass(page, 4500);
    // Exactly one: the alert has come, it has stayed, and it is not there twice.
    assert.equal(await alert.getByText('Turn on Bluetooth.').count(), 1);
    // The device goes before Bluetooth comes back. Otherwise the app would connect again, and the
    // greeting would not return.
    await page.evaluate(() => globalThis.phone.unlink('ORB6'));
    await alert.getByText('Turn On', { exact: true }).click();
  }
  await greeting(page).waitFor();
});
