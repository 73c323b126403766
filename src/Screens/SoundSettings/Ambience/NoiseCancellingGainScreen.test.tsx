import { fireEvent, screen } from '@testing-library/react-native';
import { alertMessages } from '../../../../simulator/testing/observed';
import { openScreen } from '../../../../simulator/testing/screen';
import { choose, pass, sees, sliderValue, tap } from '../../../../simulator/testing/user';
import { ORB6_MODEL_INFO } from '../../../Models/records/ORB6';

const NAME = 'ノイズキャンセリングゲイン設定';

// No model of the catalogue offers the setting yet.
Object.assign(ORB6_MODEL_INFO.supportFeatures, { noiseCancellingGainSetting: () => true });

/** The simulated chip keeps the gain where it keeps the level, which counts from 1. */
const withGain = (gain: number) => ({ ambience: { mode: 2, level: gain + 1 } });

async function drag(...positions: number[]) {
  const [track] = screen.container.queryAll(({ type }) => type === 'RNCSlider');
  if (!track) throw new Error('No track');
  const send = (event: string, value = 0) =>
    fireEvent(track, `RNCSlider${event}`, { nativeEvent: { value } });
  await send('SlidingStart');
  for (const position of positions) await send('ValueChange', position);
  await send('SlidingComplete');
  await pass(2000);
}

test('the link is there while noise is cancelled, and its screen reads the gain anew', async () => {
  const { device } = await openScreen('AmbienceControl', 'ORB6', { ambience: { mode: 0 } });
  expect(sees(NAME)).toBe(false);
  await choose('Noise-Cancelling', 5000);
  device.change(withGain(7));
  await tap(NAME);
  expect(sliderValue(NAME)).toBe(7);
});

test.each([
  { refuse: [], gain: 12 },
  { refuse: ['setAptVolume'], gain: 2 },
])('a drag ends at $gain without a word; refused: $refuse', async ({ refuse, gain }) => {
  const { device } = await openScreen('NoiseCancellingGain', 'ORB6', withGain(2));
  device.fault({ refuse });
  await drag(3, 4, 11.7);
  expect(device.state).toMatchObject(withGain(gain));
  expect([sliderValue(NAME), alertMessages()]).toEqual([gain, []]);
});
