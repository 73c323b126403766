import '../../../simulator/testing/iosPhone';
import { screen } from '@testing-library/react-native';
import { testRowsOfAllModels } from '../../../simulator/suites/bothPhones/testRowsOfAllModels';
import { after } from '../../../simulator/testing/after';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { choose, flip, isChosen, sliderValue, touchSlider } from '../../../simulator/testing/user';
import { ConnectionStatusFunc } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { CodecModeType } from '../../Models/SoundTypes';

testRowsOfAllModels();

test('an iPhone shows its own volume in the steps of a device whose level it cannot set', async () => {
  const { device } = await openScreen('VolumeStep', 'DAR6', { volume: { steps: 1, level: 3 } });
  expect(sliderValue('Volume')).toBe(16);
  await after(() => phone.pressVolumeKey(1));
  expect(sliderValue('Volume')).toBe(18);

  const finger = await touchSlider('Volume', 32);
  await finger.move(0, 10);
  await finger.up();
  await after(() => {});
  expect([phone.state.mediaVolume, device.state.volume.level]).toEqual([0.25, 3]);
});

test('a codec that an iPhone lacks is not offered, and shows as SBC', async () => {
  await openScreen('CodecMode', 'QEN8', { codec: { mode: CodecModeType.APTX } });
  expect([screen.queryByRole('radio', { name: 'aptX' }), isChosen('SBC')]).toEqual([null, true]);
});

test.each([
  ['CodecMode', () => choose('AAC', 6000)],
  [
    'LowLatency',
    () =>
      flip('Low Latency Mode').then(() =>
        after(() => phone.facilities.shown.alerts[0]?.press(), 8000),
      ),
  ],
] as const)('the connection outlasts the new audio link that %s brings', async (route, change) => {
  const { device } = await openScreen(route, 'WDN1', {
    lowLatency: false,
    codec: { mode: CodecModeType.AUTO },
  });
  const statuses: string[] = [];
  const stop = ConnectionStatusFunc.setOnStatusChanged((status) => statuses.push(status));
  await change();
  stop();
  expect([statuses, device.state.codec.mode]).toEqual([
    ['PAUSED', 'SYNCHRONIZED'],
    CodecModeType.AAC,
  ]);
});
