import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { HEALTHY } from '../../../../simulator/testing/connection';
import { alertMessages, valuesOf } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import {
  answer,
  choose,
  pass,
  sees,
  sliderValue,
  touchSlider,
} from '../../../../simulator/testing/user';
import { VolumeBalanceFunc } from '../../../Logics/DeviceSettings/VolumeBalance/VolumeBalanceFunc';
import { goBack, navigate } from '../../../Utils/navigation';
import { fadingArcs } from './rings/fadingArcs';
import { ripplesOfMove } from './rings/ripplesOfMove';

const openVolume = (level: number) =>
  openScreen('VolumeStep', 'ORB6', { media: { playing: true }, volume: { steps: 0, level } });

/** Goes down, repeats so often, and comes up. */
async function hold(name: string, repeats: number) {
  const button = () => screen.getByRole('button', { name });
  await fireEvent(button(), 'pressIn');
  await after(() => fireEvent(button(), 'longPress'), repeats * 120);
  await after(() => fireEvent(button(), 'pressOut'), 2000);
}

test('a drag writes its first level and its last, and reports do not pull at the fader', async () => {
  const { device } = await openVolume(3);
  device.fault({ delayMs: 200 });
  const finger = await touchSlider('Volume', 16);
  for (const up of [1, 2, 4, 6]) await finger.move(0, -up);
  await pass(1000);
  await after(() => device.change({ volume: { level: 12 } }));
  expect([valuesOf('setVolumeLevel'), sliderValue('Volume'), sees('9')]).toEqual([[4, 9], 9, true]);
  await finger.up();
  await pass(500);
  expect(sliderValue('Volume')).toBe(12);
});

test('after a refusal the fader returns, and the level that waited is never sent', async () => {
  const { device } = await openVolume(3);
  device.fault({ refuse: ['setVolumeLevel'] });
  const finger = await touchSlider('Volume', 16);
  for (const up of [1, 6]) await finger.move(0, -up);
  await finger.up();
  await pass(1000);
  expect([alertMessages(), sliderValue('Volume')]).toEqual([['Failed to change settings.'], 3]);
  await answer('Cancel');

  device.fault(HEALTHY);
  await hold('Volume down', 0);
  expect(valuesOf('setVolumeLevel')).toEqual([4, 2]);
});

test('a held button climbs to the top and stops there; more steps scale the fader', async () => {
  await openVolume(13);
  await hold('Volume up', 8);
  expect(valuesOf('setVolumeLevel')).toEqual([14, 15, 16]);
  await choose('64steps');
  expect(sliderValue('Volume')).toBe(64);
});

test.each([
  { from: 5, to: 9, maxLevel: 16, arcs: [24, 28, 32, 36] },
  { from: 9, to: 7, maxLevel: 32, arcs: [16, 14] },
  { from: 50, to: 50, maxLevel: 100, arcs: [32] },
])('a move from $from to $to of $maxLevel lights $arcs', ({ from, to, maxLevel, arcs }) => {
  const intensity = (index: number) => (index === arcs.at(-1) ? 1 : 0.5);
  expect(ripplesOfMove(from, to, maxLevel)).toEqual(
    arcs.map((index) => ({ index, intensity: intensity(index) })),
  );
});

test('a ripple peaks after 200 ms, is gone after 700, and a new one goes on from it', () => {
  const arcs = fadingArcs();
  const opacities = (ms: number) => arcs.at(ms).map(({ opacity }) => Number(opacity.toFixed(3)));
  arcs.launch(0, 1, 0);
  arcs.launch(64, 0.5, 0);
  arcs.launch(65, 1, 0);
  expect([opacities(200), opacities(280)]).toEqual([
    [0.42, 0.21],
    [0.252, 0.252],
  ]);
  arcs.launch(0, 1, 500);
  expect([opacities(500), opacities(700), opacities(1200)]).toEqual([[0.168, 0.168], [0.42], []]);
});

test('the phone’s volume stands in for a device without its own', async () => {
  await openScreen('DeviceHome', 'QEN8');
  await after(() => phone.setMediaVolume(4));
  await after(() => phone.setMediaVolume(4));
  expect(sliderValue('Volume')).toBe(4);
  const finger = await touchSlider('Volume', 15);
  await finger.move(7, 0);
  await finger.up();
  await pass(1000);
  expect([phone.state.mediaVolume, sliderValue('Volume')]).toEqual([11, 11]);
});

test('the balance screen shows what was asked for when it is opened again, and what a refusal left', async () => {
  const { device } = await openScreen('VolumeBalance', 'DAR6', { volume: { balance: 0 } });
  await hold('Right', 5);
  const asked = VolumeBalanceFunc.getRefVolumeBalance();
  await after(goBack);
  await after(() => navigate('VolumeBalance'));
  expect([asked > 1, sliderValue('L/R Balance Adjustment')]).toEqual([true, asked]);
  await pass(3000);
  expect(device.state.volume.balance).toBe(asked);

  device.fault({ refuse: ['v53'] });
  await hold('Reset', 0);
  await pass(3000);
  expect(sliderValue('L/R Balance Adjustment')).toBe(asked);
});

test('the balance is dragged, stepped and reset, and reported when its screen is left', async () => {
  const { device } = await openScreen('VolumeBalance', 'NEK2', { volume: { balance: -30 } });
  const finger = await touchSlider('L/R Balance Adjustment', 200);
  await finger.move(70, 0);
  await finger.up();
  await pass(1000);
  expect([device.state.volume.balance, sees('Right'), sees('40')]).toEqual([40, true, true]);
  await hold('Right', 20);
  expect(device.state.volume.balance).toBe(100);
  await hold('Reset', 0);
  await hold('Left', 2);
  expect([device.state.volume.balance, sliderValue('L/R Balance Adjustment')]).toEqual([-15, -15]);

  await after(goBack);
  await pass(1000);
  expect(phone.facilities.shown.analytics.events).toMatchObject([
    { name: 'SetVolumeBalanceWhenExit', parameters: { settingValue: -15 } },
  ]);
});
