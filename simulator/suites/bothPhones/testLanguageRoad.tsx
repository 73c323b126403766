/** The road from the first launch to the home, with every screen on it read in every language. */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { App } from '../../../src/App';
import { catalogCodes } from '../../../src/Content/perLanguage';
import { builtInTexts } from '../../../src/Localization/builtInTexts';
import { catalogs } from '../../../src/Localization/catalogs';
import type { CatalogCode } from '../../../src/Localization/LanguageCode';
import { language, messages } from '../../../src/Localization/messages';
import { LanguageSettingFunc } from '../../../src/Logics/LanguageSetting/LanguageSettingFunc';
import { getCurrentScreenName } from '../../../src/Utils/navigation';
import { after } from '../../testing/after';
import { phone } from '../../testing/phone';

const shownTexts = () =>
  screen
    .getAllByText(/./)
    .flatMap(({ children }) => children.filter((child) => typeof child === 'string'));

const choose = (code: string) => after(() => LanguageSettingFunc.setSetting(code), 100);

/**
 * What the device tells of its source and its track; the unit of the volume, which is fixed; and the
 * service's name of a soundscape, which keeps the language in which its list was made.
 */
const NO_MESSAGES = ['My Phone', 'Harbour Lights', 'Ines Halloway', ' step', 'Summer Rain'];

/** Names of models and codecs read the same everywhere; so do a few texts of each catalog. */
function mayStay(text: string, code: CatalogCode): boolean {
  const own = [...Object.values(catalogs[code]), ...Object.values(builtInTexts), ...NO_MESSAGES];
  return own.includes(text) || !/[a-z]{3}/.test(text);
}

/** With the screen open, every language replaces all of its English, and English returns. */
async function expectAllLanguages(): Promise<void> {
  const english = shownTexts();
  for (const code of catalogCodes.filter((other) => other !== 'en')) {
    await choose(code);
    const texts = shownTexts();
    const left = texts.filter((text) => english.includes(text) && !mayStay(text, code));
    const tokens = texts.filter((text) => /\[(x+|dd|mm|yyyy)\]|DEVICE_NAME/i.test(text));
    expect({ code, left, tokens }).toEqual({ code, left: [], tokens: [] });
  }
  await choose('os');
  expect(shownTexts()).toEqual(english);
}

const press = (title: string) =>
  after(() => fireEvent.press(screen.getByRole('button', { name: title })), 2000);

export function testLanguageRoad(articles: number): void {
  test('every screen from the licence agreement to the home follows the language', async () => {
    // The navigation kit warns of models in a route's parameters, in case somebody stored these.
    jest.spyOn(console, 'warn').mockImplementation(() => {});
    phone.setPermissions('allow');
    await render(<App />);
    await after(() => {}, 3000);

    await choose('de');
    expect(
      shownTexts()
        .join('\n')
        .match(/^§ \d+ \(/gm),
    ).toHaveLength(articles);
    await choose('os');

    for (const button of ['BU_02', 'BU_22', 'BU_02', 'BU_22', 'BU_04'] as const) {
      await expectAllLanguages();
      await press(messages[button]);
    }
    await after(() => {}, 30_000);
    await expectAllLanguages();

    await after(() => phone.link('ORB6'), 20_000);
    expect(getCurrentScreenName()).toBe('Onboarding');
    await expectAllLanguages();
    await press(messages.BU_04);
    expect(getCurrentScreenName()).toBe('DeviceHome');
    await expectAllLanguages();

    // Android goes on with the app when its user has changed the phone's language.
    await after(() => phone.background());
    phone.setLanguages('de-DE');
    await after(() => phone.foreground());
    screen.getByText(catalogs.de.FU_CU_03);
    screen.getByText('Sommerregen');
    const channel = phone.facilities.shown.channels.get('norvek-foregroundservice');
    const isAndroid = phone.os === 'android';
    expect(channel?.name).toBe(isAndroid ? messages.NOTIFY_SETTING_CHANNEL_2 : undefined);
    await after(() => phone.background());
    phone.setLanguages('en-US');
    await after(() => phone.foreground());

    // A stored choice is read only when a device is synchronised, with screens open.
    await after(() => phone.unlink('ORB6'), 40_000);
    phone.storage.set('LanguageSettings', '"ru"');
    expect(language).toBe('en');
    await after(() => phone.link('ORB6'), 20_000);
    screen.getByText(catalogs.ru.FU_CU_03);
  }, 120_000);
}
