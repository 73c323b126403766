import { fireEvent, screen } from '@testing-library/react-native';
import { modelByCode, newRecord } from '../../../../simulator/devices/newRecord';
import { after } from '../../../../simulator/testing/after';
import {
  answer,
  backToHome,
  bankOf,
  chooseInMenu,
  control,
  dragKnob,
  holdKnob,
  openEqualizer,
  press,
  touch,
} from '../../../../simulator/testing/areas/equalizer';
import { HEALTHY } from '../../../../simulator/testing/connection';
import { finger } from '../../../../simulator/testing/finger';
import { alertMessages, FAILED } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { saveDeviceAppSetting } from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { getEqV2Library } from '../../../Logics/DeviceSettings/Equalizer/EqV2Library';
import type { EqV2Entity } from '../../../Models/Equalizer';
import { getCurrentScreenName, popTo } from '../../../Utils/navigation';
import { paramWriter } from '../hooks/paramWriter';
import { addTestEqData } from './testEqData';

const FLAT = [0, 0, 0, 0, 0];

/** As on a phone that has not seen the equalizer. */
function forgetAll(): void {
  for (const key of phone.storage.keys()) {
    if (/DATA:|DidShow|DEVICE_APP/.test(key)) phone.storage.remove(key);
  }
  forgetLibraries();
}

/** Every test begins with new devices, and with such a phone. */
async function openAnew(code: string, patch = {}) {
  forgetAll();
  phone.facilities.faults.storage = false;
  const bank = phone.device(code).state.eq.bank;
  const original = newRecord(modelByCode(code)).eq.banks[bank];
  const eq = { on: true, banks: { [bank]: original }, ...patch };
  const { device } = await openEqualizer(code, { eq, buds: { secondary: code !== 'OPA1' } });
  return device;
}

/** The app holds the libraries of one device. */
const forgetLibraries = () => getEqV2Library('another device', 'GEQ');

async function openParametric() {
  const device = await openAnew('OPA1');
  await press('Parametric EQ', 'radio');
  await press('Next');
  await press('Done');
  return device;
}

async function dragHandle(band: number, ...way: [dx: number, dy: number][]) {
  const hand = finger(control('radio', `Band ${band}`));
  await hand.down();
  for (const [dx, dy] of way) await hand.move(dx, dy);
  await hand.up();
  await after(() => {}, 2000);
}

async function selectBand(band: number): Promise<void> {
  await press('Edit');
  for (let at = 1; at < band; at += 1) await press('Band: Next');
}

/** Without a wait for the device. */
const quickly = (change: () => unknown) => after(change, 400);

async function enterName(dialog: string, name: string) {
  await fireEvent.changeText(screen.getByLabelText(dialog, { exact: true }), name);
  await press('Save');
}

async function saveAs(name: string) {
  await press('Save');
  await enterName('Save to Library', name);
}

function storedEntries(mode: string): EqV2Entity[] {
  const text = phone.storage.get(`${mode}DATA:${getConnectedDevice()?.deviceId}`);
  return JSON.parse(text ?? '[]');
}
const storedNames = (mode: string) => storedEntries(mode).map(({ name }) => name);

test('OPA1: from the choice of a mode through edits and the library to the other mode', async () => {
  const device = await openAnew('OPA1');
  await press('Parametric EQ', 'radio');
  await press('Next');
  expect(getCurrentScreenName()).toBe('EqualizerV2');
  await press('V-shaped', 'radio');
  expect(bankOf(device)).toMatchObject({ name: 'V-shaped', gains: [3, 1.2, -1.2, 1.2, 3] });
  await press('Original', 'radio');
  await press('Done');
  expect(storedNames('PEQ')).toHaveLength(5);

  await dragHandle(3, [0, -20], [34, -55]);
  expect(bankOf(device)).toMatchObject({ gains: [0, 0, 3, 0, 0], saved: true });
  expect(bankOf(device)?.freq[2]).toBe(2000);
  screen.getByText('3.0');
  await press('Gain ＋');
  await touch('Undo');
  expect(bankOf(device)?.gains[2]).toBe(3);

  await press('Bypass', 'checkbox');
  expect(bankOf(device)?.gains).toEqual(FLAT);
  expect(control('button', 'Save')).toBeDisabled();
  await press('Bypass', 'checkbox');
  await saveAs(' First ');
  expect(bankOf(device)).toMatchObject({ name: ' First ', gains: [0, 0, 3, 0, 0], saved: true });
  await dragHandle(1, [0, 55]);
  await saveAs('Second');

  await chooseInMenu('Edit Library');
  await press('Change Name: Second');
  await enterName('Change Name', 'Renamed');
  expect(bankOf(device)?.name).toBe('Renamed');
  const up = { nativeEvent: { actionName: 'increment' } };
  await after(() => fireEvent(control('adjustable', 'Move: Renamed'), 'accessibilityAction', up));
  expect(storedNames('PEQ').slice(5)).toEqual(['Renamed', ' First ']);
  await press(/First/, 'checkbox');
  await press('Delete from Library');
  await answer('Delete');
  expect(storedNames('PEQ').slice(5)).toEqual(['Renamed']);
  await press('Done');

  await chooseInMenu('Switch to Graphic EQ Mode');
  await answer('Switch');
  expect(bankOf(device)).toMatchObject({ name: 'Original', gains: FLAT, saved: true });
  expect(bankOf(device)?.freq[2]).toBe(1000);
  control('adjustable', '1kHz');

  // As after a restart, the library comes from the storage.
  await chooseInMenu('Switch to Parametric EQ Mode');
  await answer('Switch');
  await backToHome();
  forgetLibraries();
  await press(/: Equalizer$/);
  await press('Original');
  await press('Renamed');
  expect(bankOf(device)).toMatchObject({ name: 'Renamed', gains: [-3, 0, 3, 0, 0] });
});

test.each(['OPA1', 'STV2', 'WDN1'])(
  '%s: a parametric curve outlives the connection',
  async (code) => {
    const device = await openAnew(code);
    await press('Parametric EQ', 'radio');
    await press('Next');
    if (code === 'OPA1') await press('Done');
    for (const name of ['Bass Boost', 'Clear Vocal']) {
      await press('Next');
      expect(bankOf(device)?.name).toBe(name);
    }
    await screen.unmount();

    await openEqualizer(code);
    await selectBand(2);
    screen.getByText('0.67');
    device.fault({ refuse: ['setEqParams'] });
    await press('Gain ＋');
    await answer();
    expect(control('button', 'Save')).toBeDisabled();
    device.fault(HEALTHY);
    await press('Gain ＋');
    await saveAs('Mine');
    expect(storedEntries('PEQ').at(-1)?.param).toMatchObject({
      gains: [-4, 1.7, -0.2, 5, 2],
      q: [0.4, 0.67, 0.67, 0.82, 0.4],
    });
    await screen.unmount();

    await openEqualizer(code);
    await selectBand(2);
    await press('Gain ＋');
    await saveAs('Mine');
    expect(alertMessages()).toEqual(['Would you like to replace Mine?']);
    await answer('Replace');
    await press('Previous');
    await press('Next');
    expect(storedNames('PEQ').slice(5)).toEqual(['Mine']);
    expect(bankOf(device)).toMatchObject({ name: 'Mine', gains: [-4, 1.9, -0.2, 5, 2] });
    await press('Next');
    expect(bankOf(device)?.name).toBe('Original');
  },
);

test('an edit that nobody has named outlives the connection too', async () => {
  await openParametric();
  for (const _entry of ['Bass Boost', 'Clear Vocal']) await press('Next');
  await selectBand(2);
  await press('Gain ＋');
  await screen.unmount();

  await openEqualizer('OPA1');
  await selectBand(2);
  screen.getByText('1.7');
  screen.getByText('0.67');
});

test('an edit that a lost link has cut off is saved under the name of its setting', async () => {
  await openAnew('ORB6');
  await press('Edit');
  await dragKnob('1kHz', 1);
  await saveAs('Mine');
  await press('Edit');
  await dragKnob('1kHz', 4);
  await screen.unmount();

  await openEqualizer('ORB6');
  await saveAs('Mine');
  expect(alertMessages()).toEqual(['Would you like to replace Mine?']);
  await answer('Replace');
  expect(storedEntries('GEQ').slice(5)).toMatchObject([
    { name: 'Mine', param: { gains: [0, 0, 2.5, 0, 0] } },
  ]);
});

test('a step between two widths that the device rounds alike is an edit', async () => {
  await openParametric();
  await dragHandle(1, [0, -37]);
  for (const _step of [0.67, 0.56, 0.47]) await press('Q −');
  await saveAs('Mine');
  await press('Edit');
  await press('Q −');
  screen.getByText('0.40');
  expect(control('button', 'Save')).toBeEnabled();
});

test('a held button repeats from the newest value, faster after a while, as one step to undo', async () => {
  const device = await openParametric();
  await dragHandle(3, [0, -11], [0, 0]);
  await after(() => fireEvent(control('button', 'Frequency ＋'), 'longPress'), 8 * 130 + 2 * 240);
  await after(() => fireEvent(control('button', 'Frequency ＋'), 'pressOut'), 2000);
  expect(bankOf(device)?.freq[2]).toBe(3520);
  await touch('Undo');
  expect(bankOf(device)?.freq[2]).toBe(1000);
});

test('bands that add up to too much bring the warning', async () => {
  await openParametric();
  await dragHandle(3, [0, -105]);
  expect(screen.queryByText('Some clipping may occur.')).toBeNull();
  await dragHandle(4, [-50, -105]);
  screen.getByText('Some clipping may occur.');
});

test('leaving a bypassed editor asks about the edits, and ends the bypass', async () => {
  const device = await openParametric();
  await press('Next');
  await dragHandle(3, [0, -55]);
  await press('Bypass', 'checkbox');
  await press('Back');
  await answer('Cancel');
  expect(getCurrentScreenName()).toBe('EqualizerV2');
  await press('Back');
  await answer('Discard');
  expect(getCurrentScreenName()).toBe('DeviceHome');
  expect(bankOf(device)).toMatchObject({ gains: [5, -3.6, 0, -0.4, 2], saved: true });
});

test('a bypass ends with an editor that is closed from outside', async () => {
  const device = await openParametric();
  await press('Next');
  await press('Bypass', 'checkbox');
  expect(bankOf(device)).toMatchObject({ gains: FLAT });
  await after(() => popTo('DeviceHome'));
  await after(() => {}, 2000);
  expect(bankOf(device)).toMatchObject({ gains: [5, -3.6, 0, -0.4, 2] });
});

test('the introduction closes although the device refuses', async () => {
  const device = await openAnew('OPA1');
  await press('Next');
  device.fault({ refuse: ['setEqParams'] });
  await press('Done');
  expect(alertMessages()).toEqual(['Failed']);
  expect(screen.queryByText('Select the desired equalizer.')).toBeNull();
});

describe.each(['ORB6', 'LUN7'])('%s', (code) => {
  test('plays a drag while it lasts, undoes five steps, and replaces its own entry', async () => {
    const device = await openAnew(code);
    await press('Edit');
    const knob = await holdKnob('1kHz');
    for (const steps of [1, 2, 3, 7]) await knob.by(steps);
    await after(() => {}, 500);
    expect(bankOf(device)).toMatchObject({ gains: [0, 0, 3.5, 0, 0], saved: false });
    await knob.up();
    await saveAs('Mine');

    await press('Edit');
    for (let edit = 0; edit < 7; edit += 1) await dragKnob('4kHz', 1);
    for (let undo = 0; undo < 5; undo += 1) await touch('Undo');
    expect(control('button', 'Undo')).toBeDisabled();
    await saveAs('Mine');
    expect(alertMessages()).toEqual(['Would you like to replace Mine?']);
    await answer('Replace');
    expect(storedNames('GEQ').slice(5)).toEqual(['Mine']);
    await press('Next');
    await press('Previous');
    expect(bankOf(device)).toMatchObject({ name: 'Mine', gains: [0, 0, 3.5, 1, 0], saved: true });
  });

  test('warns of a missing earbud, also over the library', async () => {
    const device = await openAnew(code);
    await press('Original');
    await after(() => device.change({ buds: { secondary: false } }));
    await press('Discard and go back');
    expect(getCurrentScreenName()).toBe('DeviceHome');
  });
});

test('LUN7 is switched on for an entry; ORB6 asks, and stays connected while its link returns', async () => {
  const lun7 = await openAnew('LUN7', { on: false });
  await press('Next');
  await after(() => {}, 3000);
  expect(lun7.state.eq.on).toBe(true);
  expect(bankOf(lun7)?.name).toBe('Bass Boost');
  await screen.unmount();

  const orb6 = await openAnew('ORB6');
  await chooseInMenu('Disable EQ');
  await after(() => {}, 5000);
  expect(orb6.state.eq.on).toBe(false);
  await press('Enable EQ');
  await answer('Enable EQ');
  await after(() => {}, 5000);
  expect(orb6.state.eq.on).toBe(true);
  expect(getCurrentScreenName()).toBe('EqualizerV2');
  expect(phone.facilities.shown.loading).toBe(false);
});

test('a value that waits for LUN7 to be switched on does not overwrite a newer one', async () => {
  const device = await openAnew('LUN7', { on: false });
  const { change } = paramWriter();
  device.fault({ delayMs: 300 });
  const edit = (gain: number) => void change({ gains: [gain, 0, 0, 0, 0] });
  await after(() => edit(1), 100);
  await after(() => edit(4), 5000);
  expect([device.state.eq.on, bankOf(device)?.gains[0]]).toEqual([true, 4]);
});

test('the first press on a band shows that band at once', async () => {
  await openParametric();
  await press('Edit');
  await finger(control('radio', 'Band 3'), { locationX: 30, locationY: 30 }).down();
  screen.getByRole('radio', { name: 'Band 3', checked: true });
});

test('an undo right after a drag is shown, and the next edit starts from it', async () => {
  const device = await openParametric();
  const hand = finger(control('radio', 'Band 3'));
  await hand.down();
  await hand.move(0, -55);
  await hand.up();
  await after(() => {}, 250);
  expect(bankOf(device)?.gains).toEqual([0, 0, 3, 0, 0]);
  await touch('Undo');
  expect(screen.queryByText('3.0')).toBeNull();
  await dragHandle(1, [0, 55]);
  expect(bankOf(device)?.gains).toEqual([-3, 0, 0, 0, 0]);
});

test.each([
  { way: ['Back'], yes: 'Discard', gains: FLAT },
  { way: ['More options', 'Switch to Graphic EQ Mode'], yes: 'Discard', gains: FLAT },
  { way: ['Next'], yes: 'Continue', gains: [5, -3.6, 0, -0.4, 2] },
])('$way drops an edit that is still on its way', async ({ way, yes, gains }) => {
  const device = await openParametric();
  await dragHandle(3, [0, -11], [0, 0]);
  device.fault({ delayMs: 2000 });
  for (const _step of [1, 2]) await quickly(() => fireEvent.press(control('button', 'Gain ＋')));
  for (const name of way) await quickly(() => fireEvent.press(control('button', name)));
  await quickly(() => phone.facilities.shown.alerts.at(-1)?.press(yes));
  await after(() => {}, 20_000);
  expect(bankOf(device)?.gains).toEqual(gains);
});

test('a parametric curve is no graphic one until the device has taken another', async () => {
  const device = await openParametric();
  await dragHandle(3, [34, 0]);
  await backToHome();
  await after(() => void saveDeviceAppSetting('eqV2Mode', 'GEQ'));
  await press(/: Equalizer$/);
  expect(getCurrentScreenName()).toBe('EqualizerModeSelect');
  device.fault({ silent: true });
  await press('Next');
  await after(() => {}, 4000);
  await press('Next');
  expect(getCurrentScreenName()).toBe('EqualizerModeSelect');
  device.fault(HEALTHY);
  await after(() => {}, 10_000);
  await press('Next');
  expect(getCurrentScreenName()).toBe('EqualizerV2');
  expect(bankOf(device)?.freq[2]).toBe(1000);
});

test('on another phone, the graphic mode takes the parametric preset away with its name', async () => {
  const device = await openParametric();
  await press('Next');
  await screen.unmount();
  forgetAll();

  await openEqualizer('OPA1');
  expect(bankOf(device)?.name).toBe('Bass Boost');
  await press('Next');
  expect(getCurrentScreenName()).toBe('EqualizerV2');
  expect(bankOf(device)).toMatchObject({ name: 'Original', gains: FLAT });
});

test('a new name for the selected setting leaves its unsaved edits to be saved or undone', async () => {
  const device = await openAnew('ORB6');
  await press('Edit');
  await dragKnob('1kHz', 1);
  await saveAs('Mine');
  await press('Edit');
  await dragKnob('1kHz', 4);
  await chooseInMenu('Edit Library');
  await press('Change Name: Mine');
  await enterName('Change Name', 'Ours');
  await press('Done');
  expect(bankOf(device)).toMatchObject({ name: 'Ours', gains: [0, 0, 2.5, 0, 0] });
  expect(control('button', 'Undo')).toBeEnabled();
  await press('Save');
  await press('Save');
  await answer('Replace');
  expect(storedEntries('GEQ').at(-1)).toMatchObject({
    name: 'Ours',
    param: { gains: [0, 0, 2.5, 0, 0] },
  });
});

test('a call in the middle of an edit leaves it to be saved or discarded afterwards', async () => {
  const device = await openAnew('ORB8');
  await press('Next');
  await press('Edit');
  await dragKnob('1kHz', 4);
  for (const active of [true, false]) await after(() => device.change({ call: { active } }), 2000);
  expect(getCurrentScreenName()).toBe('DeviceHome');
  expect(bankOf(device)?.gains[2]).toBe(1);

  await press(/: Equalizer$/);
  expect(control('button', 'Save')).toBeEnabled();
  await press('Back');
  await answer('Discard');
  expect(bankOf(device)).toMatchObject({ name: 'Bass Boost', gains: [4.5, -3, -1, 0, 1.5] });
});

test('what the other phone has set while an earbud was away keeps its name', async () => {
  const device = await openAnew('ORB8');
  await press('Next');
  await press('Back');
  const bank = { ...bankOf(device), name: 'Theirs', gains: [1, 1, 1, 1, 1] };
  const eq = { banks: { [device.state.eq.bank]: bank } };
  await after(() => device.change({ buds: { secondary: false }, eq }), 3000);
  await after(() => device.change({ buds: { secondary: true } }), 5000);
  await press(/: Equalizer$/);
  expect(bankOf(device)?.name).toBe('Theirs');
  expect(control('button', 'Save')).toBeDisabled();
});

test('the device keeps a choice although the phone is put away at once', async () => {
  const device = await openAnew('ORB6');
  await quickly(() => fireEvent.press(control('button', 'Next')));
  await after(() => phone.background(), 3000);
  expect(bankOf(device)).toMatchObject({ name: 'Bass Boost', saved: true });
  await after(() => phone.foreground());
});

test('a value that waited when a write failed is never sent', async () => {
  const device = await openAnew('ORB6');
  await press('Edit');
  device.fault({ refuse: ['setEqParams'] });
  const knob = await holdKnob('80Hz');
  await knob.by(2);
  await knob.by(8);
  await knob.up();
  await after(() => {});
  await answer();
  device.fault(HEALTHY);
  await dragKnob('250Hz', 2);
  expect(bankOf(device)?.gains).toEqual([0, 1, 0, 0, 0]);
});

test('a full library says so and leads to where room is made; a failed deletion keeps its ticks', async () => {
  await openAnew('ORB6');
  const held = getConnectedDevice();
  await after(() => void (held && addTestEqData(held)));
  for (const name of ['Hundredth', 'One more']) {
    await press('Edit');
    await dragKnob('1kHz', 1);
    await saveAs(name);
  }
  expect(alertMessages()).toEqual(['No more My Settings can be saved.']);
  await answer('Edit Library');

  await press('Hundredth', 'checkbox');
  phone.facilities.faults.storage = true;
  await press('Delete from Library');
  await answer('Delete');
  expect(alertMessages()).toEqual(['Failed']);
  expect(control('checkbox', 'Hundredth')).toBeChecked();
  expect(phone.facilities.shown.loading).toBe(false);
});

test('a setting that cannot be replaced says so', async () => {
  await openAnew('ORB6');
  for (const _time of ['new', 'replaced']) {
    await press('Edit');
    await dragKnob('1kHz', 1);
    await saveAs('Mine');
  }
  phone.facilities.faults.storage = true;
  await answer('Replace');
  expect(alertMessages()).toEqual([FAILED]);
  await answer();
});

test('a screen that closes under its overlay takes it along', async () => {
  const device = await openAnew('ORB6');
  device.fault({ silent: true });
  await press('Next');
  expect(phone.facilities.shown.loading).toBe(true);
  await backToHome();
  expect(phone.facilities.shown.loading).toBe(false);
});

test('the card steps round the library, and refuses without the second earbud', async () => {
  await openAnew('LUN6');
  await screen.unmount();
  const { device } = await openScreen('DeviceHome', 'LUN6');
  await press('Equalizer: Previous');
  expect(bankOf(device)).toMatchObject({ name: 'Treble Enhance', saved: true });
  expect(phone.facilities.shown.analytics.events.at(-1)).toMatchObject({
    name: 'SetEqV2OnHome',
    parameters: { preset: 'Treble Enhance', method: 'prev' },
  });
  device.fault({ refuse: ['114/6'] });
  await press('Equalizer: Next');
  expect(alertMessages()).toEqual([FAILED]);
  await answer();
  await after(() => device.change({ buds: { secondary: false } }));
  await press('Equalizer: Next');
  expect(alertMessages()).toEqual([expect.stringContaining('L and R')]);
});
