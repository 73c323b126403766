/** What happens to phone and device while the user is busy. */

import { keysOf } from '../../../src/Utils/keysOf';
import { modelByCode } from '../../devices/newRecord';
import type { DeviceFaults, SimulatedDevice } from '../../devices/SimulatedDevice';
import { hasSingleBuds, takeOut } from '../../devices/update/singleBuds';
import { HEALTHY } from '../../testing/connection';
import { phone } from '../../testing/phone';
import type { Run } from './Run';

/** Begins a trouble, and gives the function that ends it, if it lasts. */
type Trouble = (device: SimulatedDevice, run: Run) => unknown;

export const LANGUAGES = ['en-US', 'de-DE', 'ja-JP', 'ru-RU', 'zh-Hant-TW', 'ko-KR', 'ar-EG'];

const { faults, internet, pictures } = phone.facilities;

const FACILITIES = keysOf(faults);

const lasting = (set: (isOn: boolean) => void) => {
  set(true);
  return () => set(false);
};

const failing = (facility: keyof typeof faults) => () =>
  lasting((isOn) => {
    faults[facility] = isOn;
  });

const faulty =
  (fault: (run: Run) => DeviceFaults): Trouble =>
  (device, run) => {
    device.fault(fault(run));
    return () => device.fault(HEALTHY);
  };

const featuresOf = ({ code }: SimulatedDevice) => modelByCode(code).supportFeatures;

function takeScreens(): boolean {
  const { shown } = phone.facilities;
  if (phone.os !== 'android' || shown.asking) return false;
  phone.port.app.exit();
  // They go unanswered.
  phone.later(() => shown.alerts.splice(0));
  return true;
}

const deviceTroubles: Record<string, Trouble> = {
  'device refuses': faulty(() => ({ refuse: true })),
  'device is silent': faulty(() => ({ silent: true })),
  'device is slow': faulty((run) => ({ delayMs: run.pick([1000, 3000, 7000]) })),
  'device is out of reach': faulty((run) => ({ stallsMs: run.pick([3000, 12_000, 30_000]) })),
  'device takes no connection': faulty(() => ({ refuseConnect: true, dropLink: 0 })),
  'transfer goes wrong': faulty((run) => ({
    update: run.pick(['refuses', 'fails', 'losesLink', 'stalls', 'silent', 'keepsOld']),
  })),
};

const otherTroubles: Record<string, Trouble> = {
  'link lost': ({ code }) => lasting((isOn) => (isOn ? phone.unlink(code) : phone.link(code))),
  'command link drops': (device) => device.fault({ dropLink: 0 }),
  'command link drops at the next request': (device) => device.fault({ dropLink: 1 }),
  'another device takes over': (device, run) => {
    const other = run.devices.find((each) => each !== device) ?? device;
    if (run.chance(0.7)) phone.unlink(device.code);
    phone.link(other.code);
  },
  'bud away': (device) => {
    if (!modelByCode(device.code).isTw) return;
    return lasting((isAway) => device.change({ buds: { secondary: !isAway } }));
  },
  'single bud taken out': (device, run) => {
    if (!hasSingleBuds(device)) return;
    takeOut(phone, device, run.pick(['L', 'R']));
    return () => takeOut(phone, device, 'both');
  },
  call: (device) => lasting((active) => device.change({ call: { active } })),
  music: (device) => device.change({ media: { playing: !device.state.media.playing } }),
  'quick hear-through': (device) => {
    const { ambienceModeSetting, ambienceModeV2 } = featuresOf(device);
    if (!ambienceModeSetting || ambienceModeV2 || device.code === 'FLT3') return;
    return lasting((on) => device.change({ quickHearThrough: { on } }));
  },
  'talk-through': (device) => {
    if (!featuresOf(device).talkThrough) return;
    return lasting((on) => device.change({ talkThrough: { on } }));
  },
  'low battery': (device) =>
    lasting((isLow) => device.change({ battery: { primary: isLow ? 5 : 80 } })),
  'out of range': (device) =>
    lasting((isFar) => device.change({ signal: { primary: isFar ? -98 : -52 } })),
  'timer rings': (device, run) => {
    if (!featuresOf(device).budsTimer) return;
    const slot = run.pick([0, 1]);
    device.change({
      timers: device.state.timers.map((timer, at) =>
        at === slot ? { ...timer, state: 'ringing' } : timer,
      ),
    });
  },
  'Bluetooth off': () => lasting((isOff) => phone.setBluetooth(!isOff)),
  'location off': () => lasting((isOff) => phone.setLocation(!isOff)),
  background: () => {
    if (phone.facilities.shown.asking) return;
    phone.background();
  },
  // As when memory is short, or the app is swiped away while its service runs.
  'Android takes the screens in the background': () => void takeScreens(),
  // For another size of the text, which is changed in the quick settings.
  'Android builds the screens anew': () => {
    if (phone.port.app.state === 'active' && takeScreens()) phone.later(() => phone.foreground());
  },
  'storage fails': failing('storage'),
  'a facility fails': (_, run) => {
    const facility = run.pick(FACILITIES);
    run.tell(`! it is ${facility}`);
    return failing(facility)();
  },
  'no network': () => lasting((isOff) => phone.setNetwork(!isOff)),
  'bad network': (_, run) => {
    internet.faults.set('', run.pick([500, 'loginPage', 'silent', 'stalls', 'cut', 'damaged']));
    return () => internet.faults.clear();
  },
  'strange code before the camera': () =>
    lasting((isOn) => pictures.showCode(isOn ? 'https://example.com/menu' : undefined)),
  'volume key': (_, run) => phone.pressVolumeKey(run.pick([1, -1])),
  theme: () => phone.setDark(!phone.state.dark),
  language: (_, run) => phone.setLanguages(run.pick(LANGUAGES)),
};

/** What can meet any screen in the middle of its work. */
const OFTEN = /link|device|background|screens|facility|storage/;

export function troubleMaker(run: Run) {
  const troubles = Object.entries({ ...otherTroubles, ...(run.chance(0.5) && deviceTroubles) });
  const weightOf = ([name]: [string, Trouble]) => (OFTEN.test(name) ? 3 : 1);
  /** Of the troubles that have begun and not yet ended. */
  const ends = new Set<() => void>();
  let isOver = false;

  function begin(): void {
    const [name, trouble] = run.weighted(troubles, weightOf) ?? [];
    const [linked = run.pick(run.devices)] = phone.linkedDevices();
    if (isOver || !trouble) return;
    run.tell(`! ${name}`);
    const undo = trouble(linked, run);
    if (typeof undo !== 'function') return;
    const end = () => {
      if (!ends.delete(end)) return;
      run.tell(`! over: ${name}`);
      undo();
    };
    ends.add(end);
    phone.later(end, run.moment(30_000));
  }

  return {
    /** In the middle of what the user does next. */
    soon: () => phone.later(begin, run.moment(1500)),
    endAll() {
      isOver = true;
      for (const end of ends) end();
      for (const device of run.devices) device.fault(HEALTHY);
    },
  };
}
