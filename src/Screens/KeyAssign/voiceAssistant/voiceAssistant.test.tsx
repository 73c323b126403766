import { NavigationContainer } from '@react-navigation/native';
import { render, screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import {
  goBack,
  openFromMenu,
  press,
  SILENCE_MS,
  shownTexts,
  tap,
} from '../../../../simulator/testing/areas/keyScreens';
import { alertMessages, FAILED } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { speak } from '../../../../simulator/testing/speak';
import { answer, flip, isOn } from '../../../../simulator/testing/user';
import { messages } from '../../../Localization/messages';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { VoiceAssistantDescriptionDialog } from './VoiceAssistantDescriptionDialog';
import { createVaContents } from './VoiceAssistantScreen';

const ROW = 'Voice Assistant';
const ALEXA = 'Amazon Alexa';
const GOOGLE = 'Google Assistant';
const isIOS = phone.os === 'ios';
const onAndroid = isIOS ? describe.skip : describe;

const { shown, faults } = phone.facilities;
const selected = () =>
  screen
    .getAllByRole('radio', { checked: true })
    .map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);
const comeBack = () => after(() => phone.foreground());

beforeEach(() => {
  phone.set({ installedApps: [] });
  faults.links = false;
});

test.each([
  {
    code: 'STV2',
    installed: true,
    link: isIOS ? /^alexa:/ : /^https:\/\/alexa\./,
    none: 'Speech Recognition Feature',
  },
  {
    code: 'STV2',
    installed: false,
    link: isIOS ? /apps\.apple/ : /play\.google.*dee\.app$/,
    none: 'Speech Recognition Feature',
  },
  { code: 'ORB8', installed: true, link: isIOS ? /^alexa:/ : /^https:\/\/alexa\./, none: 'OFF' },
  { code: 'ORB8', installed: false, link: isIOS ? /apps\.apple/ : /play\.google/, none: 'OFF' },
])(
  'the first choice of Alexa on $code, installed: $installed',
  async ({ code, installed, link, none }) => {
    phone.set({ installedApps: installed ? [isIOS ? 'alexa://' : 'com.amazon.dee.app'] : [] });
    const device = await openFromMenu(ROW, code);
    const hasAlexa = () =>
      code === 'STV2'
        ? device.state.voice.assistant === 1
        : device.state.keys.assistant.join() === '1,0,2';

    await press('radio', ALEXA);
    await tap('Cancel');
    expect([selected(), hasAlexa(), shown.opened]).toEqual([[none], false, []]);

    await press('radio', ALEXA);
    await tap('Using Amazon Alexa');
    expect([shown.opened, phone.port.app.state]).toEqual([
      [expect.stringMatching(link)],
      'background',
    ]);
    await comeBack();
    expect([selected()[0], hasAlexa()]).toEqual([ALEXA, true]);

    // From then on without a question.
    await press('radio', none);
    expect(hasAlexa()).toBe(false);
    await press('radio', ALEXA);
    expect([hasAlexa(), shown.opened.length]).toEqual([true, 1]);
  },
);

test('STV2 asks again after a link that no app opened, and tells of a refusal', async () => {
  const device = await openFromMenu(ROW, 'STV2');
  faults.links = true;
  device.fault({ refuse: ['setVoiceAssistant'] });
  await press('radio', ALEXA);
  await tap('Using Amazon Alexa');
  expect([alertMessages(), selected()]).toEqual([[FAILED], ['Speech Recognition Feature']]);
  await answer('Cancel');
  await press('radio', ALEXA);
  await tap('Cancel');
});

test('ORB8 changes the side, and keeps showing its own after a failure', async () => {
  const device = await openFromMenu(ROW, 'ORB8', { keys: { assistant: [0, 0, 2] } });
  expect(screen.queryByText(GOOGLE) === null).toBe(isIOS);
  await press('radio', 'Rch');
  expect(device.state.keys.assistant).toEqual([1, 0, 2]);
  for (const [name, fault] of [
    ['Lch', { refuse: ['112/48'] }],
    ['OFF', { silent: true }],
  ] satisfies [string, object][]) {
    device.fault(fault);
    await press('radio', name, SILENCE_MS);
    expect([selected(), alertMessages()]).toEqual([[ALEXA, 'Rch'], []]);
  }
});

test('older ORB8 says when no key calls the assistant, and leads to the choice', async () => {
  await openFromMenu(ROW, 'ORB8', {
    firmware: { primary: 0x1012 },
    keys: { functionKeys: { '0/0': 1 } },
  });
  await tap('Settings');
  await tap('Set');
  await press('radio', /Speech Recognition/);
  await goBack();
  expect(screen.queryByText(messages.ME_183)).toBeNull();
});

test.each([
  { link: 'Check Key Assign Settings', patch: { keys: { assistant: [0, 0, 2] } } },
  {
    link: 'Settings',
    patch: { firmware: { primary: 0x1012 }, keys: { functionKeys: { '0/0': 1 } } },
  },
])('the first setting has no link "$link"', async ({ link, patch }) => {
  await openFromMenu(ROW, 'ORB8', patch);
  screen.getByText(link);
  await screen.rerender(
    <NavigationContainer>{createVaContents(getConnectedDevice(), true)}</NavigationContainer>,
  );
  await after(() => {});
  screen.getByText(ALEXA);
  expect(screen.queryByText(link)).toBeNull();
});

onAndroid('Google Assistant', () => {
  test("on ORB8 a cancelled question, or a link that fails, leaves the device's assistant", async () => {
    await openFromMenu(ROW, 'ORB8', { keys: { assistant: [0, 0, 2] } });
    await press('radio', GOOGLE);
    await tap('Cancel');
    expect(selected()).toEqual([ALEXA, 'Lch']);
    faults.links = true;
    await press('radio', GOOGLE);
    await tap('Using Google Assistant');
    await after(() => {});
    expect(selected()).toEqual([ALEXA, 'Lch']);
  });

  test('on LUN6 it is on only once the device says so, and then has the button everywhere', async () => {
    const device = await openFromMenu(ROW, 'LUN6');
    await flip(GOOGLE);
    await tap('Using Google Assistant');
    await comeBack();
    expect([isOn(GOOGLE), device.state.keys.assistant, shown.opened.length]).toEqual([
      false,
      [1, 1, 0],
      1,
    ]);

    await flip(GOOGLE);
    await tap('Set');
    device.change({ keys: { assistant: [1, 1, 1] } });
    await comeBack();
    await press('radio', 'Lch');
    expect([isOn(GOOGLE), device.state.keys.assistant]).toEqual([true, [0, 1, 1]]);

    const rows =
      '× 1 | Read Notifications Aloud | × 2 | Cancel Voice Input | 1.5 sec | Voice Input';
    await tap('Check Key Assign Settings');
    await tap('Close');
    expect(`${shownTexts()}$`).toContain(`${rows} | Voice Assistant Settings$`);
    await press('button', 'More options');
    await tap('Pattern Selection Mode');
    expect(shownTexts()).toContain(`Button L | ${rows} | Button R | Selected`);
    await tap('Select Function');
    expect(screen.queryByText('Button L')).toBeNull();
    await goBack();
    await press('button', 'More options');
    await tap('Control Guide');
    expect(shownTexts()).toContain(`Button L | ${rows}`);

    await tap('Voice Assistant Settings');
    await flip(GOOGLE);
    expect(device.state.keys.assistant).toEqual([0, 1, 0]);
  });
});

test.each([
  { code: 'de', title: 'ME_100', button: 'BU_17' },
  { code: 'es', title: 'ME_100', button: 'BU_17' },
  { code: 'ja', title: 'ME_100', button: 'ME_103' },
  { code: 'en', title: 'ME_103', button: 'ME_100' },
] as const)(
  "the question for Google's assistant never names Alexa: $code",
  async ({ code, title, button }) => {
    await after(() => speak(code));
    await render(
      <VoiceAssistantDescriptionDialog
        visible
        isGaa
        onPressPositive={() => {}}
        onPressNegative={() => {}}
      />,
    );
    await after(() => {});
    const named = (text: string) => text.replace(messages.ALEXA, messages.GOOGLE_ASSISTANT);
    screen.getByText(named(messages[title]));
    screen.getByText(named(messages[button]));
    expect(screen.queryByText(/Alexa/)).toBeNull();
  },
);
