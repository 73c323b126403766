import { screen, within } from '@testing-library/react-native';
import { testId } from '../../../src/Components/testId';
import { modelCodes } from '../../devices/newRecord';
import { after } from '../../testing/after';
import { pickLinkedDevice } from '../../testing/connection';
import { alertMessages } from '../../testing/observed';
import { phone } from '../../testing/phone';
import { openScreen } from '../../testing/screen';
import { choose, flip, tap } from '../../testing/user';

const AMBIENCE = 'Ambience Control';
const EQ = 'Equalizer';
const BGM = 'BGM Mode';
const LATENCY = 'Low Latency Mode';
const TIMER = 'Private Timer';
const SOUNDSCAPE = 'Soundscape';

/** From top to bottom. Below them every model has the card of music and volume, which has no title. */
const CARDS: Record<string, string[]> = {
  CUB2: [AMBIENCE, EQ, LATENCY, TIMER, SOUNDSCAPE],
  DAR1: [],
  DAR6: [AMBIENCE, EQ],
  DAR9: [],
  FLT3: [AMBIENCE],
  LUN1: [],
  LUN3: [AMBIENCE, EQ, LATENCY],
  LUN3plus: [AMBIENCE, EQ, LATENCY, SOUNDSCAPE],
  LUN6: [AMBIENCE, EQ, LATENCY],
  LUN7: [AMBIENCE, EQ, LATENCY, TIMER, SOUNDSCAPE],
  MEL2: [AMBIENCE],
  NEK1: [EQ],
  NEK2: [EQ, BGM, SOUNDSCAPE],
  OPA1: [EQ, LATENCY],
  ORB6: [AMBIENCE, EQ, LATENCY, TIMER, SOUNDSCAPE],
  ORB8: [AMBIENCE, EQ, LATENCY],
  QEN2: [AMBIENCE],
  QEN4: [AMBIENCE],
  QEN8: [AMBIENCE],
  SPK4: [],
  SPK6: [],
  STV1: [],
  STV2: [EQ, LATENCY],
  WDN1: [EQ, LATENCY],
};

const { shown } = phone.facilities;

const switches = () => screen.container.queryAll(({ type }) => type.endsWith('Switch'));
const nextPreset = () => tap('Equalizer: Next');

/** All that the home tells: its texts, and which switches and choices are on. */
const looks = () => [
  screen.queryAllByText(/./).map(({ children }) => children.join('')),
  switches().map(({ props }) => props.on ?? props.value),
  screen.queryAllByRole('radio', { checked: true }).map(({ props }) => props.testID),
];

/** The home of every model of the catalogue, the same on each kind of phone. */
export function testHomeCards(): void {
  beforeAll(() => void pickLinkedDevice());

  test('the table holds every model', () => {
    expect(modelCodes().filter((code) => !CARDS[code.replace('+', 'plus')])).toEqual([]);
  });

  test.each(Object.entries(CARDS))('%s shows %j', async (code, cards) => {
    await openScreen('DeviceHome', code);
    // The notice of a model whose support has ended.
    if (screen.queryByTestId(testId.endOfSupportDialog)) await tap('Close');
    const page = within(screen.getByTestId(testId.scrollView));
    expect(page.queryAllByRole('heading').map(({ children }) => children.join(''))).toEqual(cards);
    page.getByRole('button', { name: 'Next track' });
  });

  test.each([
    ['ORB8', 'the ambience mode', () => choose('Noise-Cancelling')],
    ['LUN7', 'the ambience mode', () => choose('Noise-Cancelling')],
    ['DAR6', 'the next preset', nextPreset],
    ['LUN6', 'the next preset', nextPreset],
    ['LUN3+', 'the next preset', nextPreset],
    ['LUN7', 'the equalizer', () => flip('Equalizer')],
    ['NEK2', 'background music', () => flip('BGM Mode')],
    ['LUN7', 'low latency', () => flip('Low Latency Mode')],
  ])('a silent %s is asked for %s: one message, and the home as it was', async (code, _, use) => {
    const { device } = await openScreen('DeviceHome', code, { ambience: { mode: 0 } });
    const before = looks();
    device.fault({ silent: true });
    await use();
    await after(() => shown.alerts[0]?.press('Turn On'), 40_000);
    const alerts = alertMessages();
    await after(() => shown.alerts[0]?.press('Cancel'));
    expect([alerts, shown.loading]).toEqual([['Failed to change settings.'], false]);
    expect(looks()).toEqual(before);
  });
}
