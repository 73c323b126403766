/*
 * Plays the product locator from both ends: the app, and the panel that moves the simulated phone
 * and its earbuds. Each test begins on the home of a linked device and switches the locator on,
 * since it starts on a fresh phone. Then the link is cut or the process ended, and the outcome is
 * read from the markers, the route that the app opens, the notifications or the recorded calls.
 * Positions are compared in degrees of latitude, with 111,000 metres to one degree.
 */
import assert from 'node:assert/strict';
import { test } from 'node:test';
import { button, endProcess, leave, letPass, untilSeen } from './acts.mjs';
import { byId, openHome, unfold } from './phonePage.mjs';

/**
 * The panel has a sign called 'This phone' as well, so searches for signs and messages keep to the
 * region of the phone.
 */
const onPhone = (page) => page.getByRole('region', { name: 'Simulated phone' });
const sign = (page, name) => onPhone(page).getByRole('img', { name, exact: true });
const position = (page) => page.evaluate(() => globalThis.phone.state.position);

async function destination(page) {
  // Waits for the first address that the app has opened, and reads the place out of its query.
  // Later addresses are not looked at, so this serves one route for each page.
  const opened = await page.waitForFunction(() => globalThis.phone.facilities.shown.opened[0]);
  return new URL(await opened.jsonValue()).searchParams.get('destination');
}

async function goHome(page) {
  await leave(page, 'Back');
  // The page below has either a Close or a Back button; the last match belongs to the page on top.
  await byId(page, 'Close').or(byId(page, 'Back')).last().click();
}

/**
 * Starts from the home of the device and ends on the locator's settings, with the switch on.
 */
async function switchOnLocator(page, os) {
  await byId(page, 'Menu').click();
  await page.getByRole('tab').last().click();
  await byId(page, 'LocatorSetting').click();
  await page.getByRole('switch', { name: 'Enable Product Locator' }).click();
  // Android gives the location in the background in a second step.
  if (os === 'android') await page.getByRole('alertdialog').getByText('Settings').last().click();
  await page.getByRole('switch', { name: 'Enable Product Locator', checked: true }).waitFor();
}

/**
 * The tap is handed over as a function, so that endProcess decides when it happens.
 */
const endProcessBy = (page, title) => endProcess(page, () => button(page, title).click());

for (const [os, device] of [
  ['android', 'ORB6'],
  ['ios', 'LUN7'],
]) {
  test(`${device} is left behind, and found again after a restart, on ${os}`, async (t) => {
    const page = await openHome(t, `fresh=1&os=${os}&device=${device}`);
    await switchOnLocator(page, os);
    await goHome(page);
    await byId(page, 'Customize').click();
    await byId(page, 'SystemTab').click();
    await byId(page, 'CustomizeMisplaceAlert').click();
    await page.getByRole('switch', { name: 'Out of Range Alert' }).click();
    await page.getByRole('switch', { name: 'Out of Range Alert', checked: true }).waitFor();

    // Read before the walk, as both the distance and the route are measured from here.
    const start = await position(page);
    await unfold(page, 'The earbuds', 'Place and distance');
    await button(page, 'Walk away').click();
    await onPhone(page).getByText(`NKP-${device} is far away. Please check.`).waitFor();
    // 55 / 111,000 is about 0.0005 degrees. The link is cut only when the phone is more than 55
    // metres north of its start.
    await page.waitForFunction(
      (far) => globalThis.phone.state.position.latitude > far,
      start.latitude + 55 / 111_000,
    );
    await button(page, 'Unlink').click();
    await byId(page, 'NoA2dpConnection').waitFor();
    await endProcessBy(page, 'Restart');

    await byId(page, 'Menu').click();
    await byId(page, 'LocatorList').click();
    await button(page, `NKP-${device}`).click();
    // The phone has gone further north.
    await untilSeen([sign(page, 'This phone'), sign(page, 'Product Location')], ([dot, marker]) => {
      // North is up, so the phone further north has the smaller y.
      return dot.getBoundingClientRect().y < marker.getBoundingClientRect().y;
    });

    await button(page, 'Route').click();
    // The destination is written as 'latitude,longitude', and parseFloat stops at the comma. A
    // latitude 0.00018 above the start gives about 20 metres. The limits exclude the start itself
    // and the spot beyond 55 metres where the phone stood when the link was cut.
    const metres = (Number.parseFloat(await destination(page)) - start.latitude) * 111_000;
    assert.ok(metres > 0 && metres < 40, `${metres} m`);
  });
}

test('a bud that was left elsewhere has a marker and a route of its own', async (t) => {
  const page = await openHome(t, 'fresh=1&device=ORB6');
  await switchOnLocator(page, 'android');
  await unfold(page, 'The earbuds', 'Place and distance');
  const home = await position(page);
  // Met when the stored place of this side has the latitude at which the phone is now. With
  // nothing stored the list is empty, the record is undefined, and the wait goes on.
  const saved = (side) =>
    page.waitForFunction((name) => {
      const { storage, state } = globalThis.phone;
      const [record] = JSON.parse(storage.get('ProductLocatorData') ?? '[]');
      return record?.[name].latitude === state.position.latitude;
    }, side);
  // The left place must be stored while the phone is still at home, for the route at the end is
  // compared with it.
  await saved('leftPosition');
  await page.getByRole('switch', { name: 'Other bud in reach' }).click();
  await letPass(page, 2000);
  await page.getByRole('complementary').getByRole('img', { name: 'This phone' }).waitFor();
  await page.locator('.town').click({ position: { x: 150, y: 80 } });
  await button(page, 'Unlink').click();
  await saved('rightPosition');

  await byId(page, 'NoA2dpConnection').waitFor();
  await byId(page, 'Menu').last().click();
  await byId(page, 'LocatorList').click();
  await button(page, 'NKP-ORB6').click();
  await sign(page, 'Left').waitFor();
  await sign(page, 'Right').waitFor();
  await button(page, 'Left').click();
  await button(page, 'Route').click();
  assert.equal(await destination(page), `${home.latitude},${home.longitude}`);
});

test('Android starts the killed app for its earbuds', async (t) => {
  const page = await openHome(t, 'fresh=1&device=LUN6');
  await switchOnLocator(page, 'android');
  // The entry for the companion device has to exist before the link is cut and the app killed.
  await page.waitForFunction(() => Object.values(globalThis.phone.state.companions)[0]);
  await button(page, 'Unlink').click();
  await unfold(page, 'The phone', 'Background and region');
  await endProcessBy(page, 'Kill the app');

  await button(page, 'Link to the phone').click();
  await onPhone(page).getByText('Connected to NKP-LUN6').waitFor();
  // The app has told of the connection, yet has drawn no screen.
  assert.equal(await page.locator('.app > *').count(), 0);

  await button(page, 'Norvek').click();
  await byId(page, 'DeviceHomeInfo').waitFor();
  // Opening the app must take over the connection that was made in the background, and not ask for
  // a second one.
  const connections = await page.evaluate(
    () => globalThis.phone.calls.filter(({ method }) => method === 'connect').length,
  );
  assert.equal(connections, 1);
});

test('an iPhone tells who kills the app that the locator stops', async (t) => {
  const page = await openHome(t, 'fresh=1&os=ios&device=ORB6');
  await switchOnLocator(page, 'ios');
  const told = await page.waitForFunction(
    () => globalThis.phone.facilities.shown.willTerminateMessage,
  );
  // Kept here, before the process ends, to be compared with what the phone shows afterwards.
  const text = await told.jsonValue();
  await unfold(page, 'The phone', 'Background and region');
  await endProcessBy(page, 'Kill the app');
  await onPhone(page).getByText(text).waitFor();
});
