import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import {
  answer,
  bankOf,
  control,
  dragKnob,
  holdKnob,
  openEqualizer,
  press,
  settled,
  touch,
} from '../../../../simulator/testing/areas/equalizer';
import { HEALTHY } from '../../../../simulator/testing/connection';
import { alertMessages, FAILED } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { testId } from '../../../Components/testId';
import { getCurrentScreenName, popToTop } from '../../../Utils/navigation';

const FLAT = [0, 0, 0, 0, 0];
const ONE_BAND = 0x021a;
const ALL_BANDS = 0x021b;

const writes = () =>
  phone.calls.map(({ args }) => args[0]).filter((id) => id === ONE_BAND || id === ALL_BANDS);

async function openEditor() {
  const eq = { bank: 1, banks: { 1: { gains: FLAT, name: '' } } };
  const { device } = await openEqualizer('DAR6', { eq, quickHearThrough: { on: false } });
  await press('Edit');
  return device;
}

test('NEK1 takes a preset from its card and from its list', async () => {
  const { device } = await openScreen('DeviceHome', 'NEK1');
  await press('Equalizer: Previous');
  expect(device.state.eq.bank).toBe(2);
  await press(/: Equalizer$/);
  expect(control('radio', 'Clear Voice')).toBeChecked();
  await press('Bass Boost', 'radio');
  expect(device.state.eq.bank).toBe(1);

  device.fault({ refuse: ['0x0214'] });
  await press('Original', 'radio');
  expect(alertMessages()).toEqual([FAILED]);
  expect(control('radio', 'Bass Boost')).toBeChecked();
});

test('the preset screen shows the gains of the chosen bank, and reports it on leaving', async () => {
  const { device } = await openEqualizer('DAR6', { eq: { bank: 3 } });
  await press('Bass Boost', 'radio');
  expect(bankOf(device)?.gains[0]).toBe(4.5);
  expect(control('adjustable', '80Hz')).toHaveAccessibilityValue({ now: 9 });
  await press('Back');
  expect(phone.facilities.shown.analytics.events.at(-1)).toMatchObject({
    name: 'FixedEqualizerParameter',
    parameters: { bankName: 'Bass Boost', band1Gain: 4.5 },
  });
});

test('the first value plays at once, and the latest of each band after the pause', async () => {
  const device = await openEditor();
  const low = await holdKnob('80Hz');
  for (const steps of [1, 2, 4]) await low.by(steps);
  await low.up();
  await after(() => {}, 50);
  expect(bankOf(device)?.gains).toEqual([0.5, 0, 0, 0, 0]);
  expect(control('adjustable', '80Hz')).toHaveAccessibilityValue({ now: 4 });

  await dragKnob('4kHz', -7);
  expect(bankOf(device)?.gains).toEqual([2, 0, 0, -3.5, 0]);
  expect(writes()).toEqual([ONE_BAND, ALL_BANDS]);
});

test('edits are undone, redone and saved under a name', async () => {
  const device = await openEditor();
  await press('V-shaped');
  const aboveMiddleKnob = screen.getAllByTestId(testId.equalizerView)[2];
  await after(() => aboveMiddleKnob && fireEvent.press(aboveMiddleKnob));
  expect(bankOf(device)?.gains).toEqual([3, 1, -1.5, 1, 3]);
  await touch('Undo');
  await touch('Undo');
  expect(bankOf(device)?.gains).toEqual(FLAT);
  expect(control('button', 'Undo')).toBeDisabled();
  await touch('Redo');

  const field = screen.getByLabelText('Change Name');
  await fireEvent.changeText(field, 'On the train');
  await fireEvent.changeText(field, 'On the way to work');
  await press('Save');
  expect(bankOf(device)).toMatchObject({
    gains: [3, 1, -2, 1, 3],
    name: 'On the train',
    saved: true,
  });
  expect(getCurrentScreenName()).toBe('EqualizerPreset');
});

test('a save right after a slider keeps what the slider has left', async () => {
  const device = await openEditor();
  const knob = await holdKnob('1kHz');
  for (const steps of [2, 6]) await knob.by(steps);
  await knob.up();
  await after(() => fireEvent.press(control('button', 'Save')), 3000);
  expect(bankOf(device)).toMatchObject({ gains: [0, 0, 3, 0, 0], saved: true });
  expect(getCurrentScreenName()).toBe('EqualizerPreset');
});

test('leaving with edits asks first, and writes the old gains back', async () => {
  const device = await openEditor();
  await dragKnob('1kHz', 6);
  await press('Cancel');
  await press('No');
  expect(bankOf(device)?.gains).toEqual([0, 0, 3, 0, 0]);
  await press('Back');
  await press('Yes');
  expect(bankOf(device)?.gains).toEqual(FLAT);
  expect(getCurrentScreenName()).toBe('EqualizerPreset');
});

test('a discarded preset goes although the device is still busy with it', async () => {
  const device = await openEditor();
  device.fault({ delayMs: 3000 });
  for (const name of ['V-shaped', 'Back', 'Yes']) {
    await after(() => fireEvent.press(control('button', name)), 500);
  }
  await after(() => {}, 10_000);
  expect(bankOf(device)?.gains).toEqual(FLAT);
  expect(getCurrentScreenName()).toBe('EqualizerPreset');
});

test('that question goes with its editor, as after a lost link', async () => {
  await openEditor();
  await dragKnob('1kHz', 6);
  await press('Cancel');
  screen.getByText('Do you want to cancel editing?');
  await settled(popToTop);
  expect(screen.queryByText('Do you want to cancel editing?')).toBeNull();
});

test('a value that waited when a write failed is never sent', async () => {
  const device = await openEditor();
  device.fault({ refuse: ['0x021A'] });
  const knob = await holdKnob('80Hz');
  await knob.by(2);
  await knob.by(8);
  await knob.up();
  await after(() => {});
  expect(alertMessages()).toEqual([FAILED]);
  expect(control('adjustable', '80Hz')).toHaveAccessibilityValue({ now: 0 });

  await answer();
  device.fault(HEALTHY);
  await dragKnob('250Hz', 2);
  expect(bankOf(device)?.gains).toEqual([0, 1, 0, 0, 0]);
});

describe('quick hear-through', () => {
  const LINK = 'Save current settings and go back';

  test('its alert goes when it does', async () => {
    const device = await openEditor();
    await after(() => device.change({ quickHearThrough: { on: true } }));
    screen.getByText(LINK);
    await settled(() => device.change({ quickHearThrough: { on: false } }));
    expect(screen.queryByText(LINK)).toBeNull();
    expect(getCurrentScreenName()).toBe('EqualizerCustomize');
  });

  test.each([
    { silent: undefined, saved: true, alerts: [] },
    { silent: true, saved: false, alerts: [FAILED] },
  ])('its link saves and leads home; silent: $silent', async ({ silent, saved, alerts }) => {
    const device = await openEditor();
    await dragKnob('1kHz', 6);
    await after(() => device.change({ quickHearThrough: { on: true } }));
    device.fault({ silent });
    await after(() => fireEvent.press(screen.getByText(LINK)), 7000);
    expect(getCurrentScreenName()).toBe('DeviceHome');
    expect(bankOf(device)?.saved).toBe(saved);
    expect(alertMessages()).toEqual(alerts);
    expect(phone.facilities.shown.loading).toBe(false);
  });
});
