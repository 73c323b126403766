import { screen } from '@testing-library/react-native';
import { after } from './after';
import { pickLinkedDevice } from './connection';
import { MODEL_CODES } from './modelCodes';
import { phone } from './phone';
import { openScreen } from './screen';
import { choose, flip, sees, tap } from './user';

const { shown } = phone.facilities;

/** The cards with a title, in their usual order, and who has them. The media card is on every home. */
const OWNERS = {
  'Ambience Control': 'CUB2 DAR6 FLT3 LUN3 LUN3+ LUN6 LUN7 MEL2 ORB6 ORB8 QEN2 QEN4 QEN8',
  Equalizer: 'CUB2 DAR6 LUN3 LUN3+ LUN6 LUN7 NEK1 NEK2 OPA1 ORB6 ORB8 STV2 WDN1',
  'BGM Mode': 'NEK2',
  'Low Latency Mode': 'CUB2 LUN3 LUN3+ LUN6 LUN7 OPA1 ORB6 ORB8 STV2 WDN1',
  'Private Timer': 'CUB2 LUN7 ORB6',
  Soundscape: 'CUB2 LUN3+ LUN7 NEK2 ORB6',
};

export const shownCards = () =>
  screen
    .queryAllByRole('heading')
    .map(({ children }) => children.join(''))
    .filter((title) => title in OWNERS);

const switches = () => screen.container.queryAll(({ type }) => type.endsWith('Switch'));
const nextPreset = () => tap('Equalizer: Next');

/** All that the home tells: its texts, and which switches and choices are on. */
const looks = () => [
  screen.queryAllByText(/./).map(({ children }) => children.join('')),
  switches().map(({ props }) => props.on ?? props.value),
  screen.queryAllByRole('radio', { checked: true }).map(({ props }) => props.testID),
];

/** The home of every model, the same on each kind of phone. */
export function testHome(): void {
  beforeAll(() => void pickLinkedDevice());

  test.each(MODEL_CODES)('%s shows its cards and no others', async (code) => {
    await openScreen('DeviceHome', code);
    if (sees('Notice of End of Support')) await tap('Close');
    const owned = Object.entries(OWNERS).filter(([, codes]) => codes.split(' ').includes(code));
    expect(shownCards()).toEqual(owned.map(([title]) => title));
    screen.getByRole('button', { name: 'Next track' });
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
    const alerts = shown.alerts.map(({ message }) => message);
    await after(() => shown.alerts[0]?.press('Cancel'));
    expect([alerts, shown.loading]).toEqual([['Failed to change settings.'], false]);
    expect(looks()).toEqual(before);
  });
}
