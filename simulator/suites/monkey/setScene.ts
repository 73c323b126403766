/** Phone, storage and devices as the app finds them when it starts. */
import { debugFlagTitles } from '../../../src/Logics/DeveloperSettings/DebugFlags';
import { HRTF_FILE_PATH } from '../../../src/Logics/Rudi360ra/locations';
import { gfpsKeyData, readKeyData } from '../../../src/Models/gfpsKeyData';
import { modelCodes } from '../../devices/newRecord';
import { OPTIONAL_APPS } from '../../phone/otherApps';
import { seededRandom } from '../../random';
import { allowLocator } from '../../testing/areas/locator';
import { allowBluetooth } from '../../testing/connection';
import { passSetUp } from '../../testing/passSetUp';
import { phone } from '../../testing/phone';
import { drawConditions } from '../conditions';
import { errandOf } from './errands';
import type { Run } from './Run';
import { LANGUAGES } from './troubles';

/** Between them they have most screens, and come up more often. */
const RICH = ['ORB6', 'LUN7', 'LUN6', 'ORB8', 'OPA1'];

/** The developer switches that add a screen. */
const SCREEN_SWITCHES = [
  debugFlagTitles.useFileFwUpdate,
  debugFlagTitles.enableGfpsColorSetting,
  debugFlagTitles.enableNotificationTest,
  debugFlagTitles.enableLimitedFeatures,
];

const MADE_UP_KEYS = ['1'.repeat(128), '2'.repeat(64)];
/** As a developer's build brings them along. */
const FAST_PAIR_ROWS = { NKP_ORB6: { BK: MADE_UP_KEYS, WH: MADE_UP_KEYS, GY: MADE_UP_KEYS } };

/** What earlier uses of the app have left, by how often a run finds it. */
const PASTS: Record<string, [share: number, leave: () => void]> = {
  'older terms': [0.02, () => phone.storage.set('EulaAgreedVersionKey', '29')],
  'Bluetooth refused': [0.03, () => phone.set({ permissions: {} })],
  'locator on': [
    0.25,
    () => {
      allowLocator();
      phone.storage.set('ProductLocatorSettings', '{"isEnabled":true}');
    },
  ],
  developer: [
    0.06,
    () => {
      phone.storage.set('isActiveDebugSetting', '1');
      for (const title of SCREEN_SWITCHES) phone.storage.set(title, 'on');
      gfpsKeyData.push(...readKeyData(JSON.stringify(FAST_PAIR_ROWS)));
    },
  ],
};

function leavePast(run: Run): string[] {
  if (run.chance(0.05) && !run.errand) return ['first start'];
  passSetUp();
  allowBluetooth();
  if (run.errand && run.chance(0.7)) phone.facilities.files.add(HRTF_FILE_PATH, 'earlier profile');
  const needed: Record<string, boolean | undefined> = {
    developer: run.errand?.isForDevelopers,
    // With it the app goes on in the background, and is woken there.
    'locator on': run.startsAgain === 'unseen',
  };
  const drawn = Object.entries(PASTS).filter(
    ([name, [share]]) => run.chance(share) || needed[name],
  );
  for (const [, [, leave]] of drawn) leave();
  return drawn.map(([name]) => name);
}

export function setScene(run: Run): void {
  run.errand = errandOf(run.seed);
  const past = leavePast(run);
  phone.set({
    dark: run.chance(0.2),
    languages: [run.chance(0.8) ? 'en-US' : run.pick(LANGUAGES)],
    permissionAnswer: run.pick(['allow', 'ask']),
    installedApps: [
      ...(run.chance(0.8) ? phone.state.installedApps : []),
      ...OPTIONAL_APPS.flatMap(({ id }) => (run.chance(0.5) && id[phone.os]) || []),
    ],
  });
  // The smallest phone that runs the app: much lies below the fold, and dialogs over everything.
  if (run.chance(0.25)) phone.facilities.setWindowSize({ width: 320, height: 568 });
  phone.facilities.pictures.addPhoto('a photo of a cat');

  run.haste = run.pick([0, 0.2, 0.5]);
  run.wantsUpdate = run.chance(0.12) && !run.errand;
  const anyModel = () => run.pick(run.chance(0.4) ? RICH : modelCodes());
  const { models, firmware } = run.errand ?? {};
  const codes = [...new Set([models ? run.pick(models) : anyModel(), anyModel()])];
  const { devices, told } = drawConditions(phone, seededRandom(~run.seed), codes);
  for (const device of devices) {
    run.devices.push(device);
    if (run.wantsUpdate || run.chance(0.1)) {
      const older = device.state.firmware.primary - run.pick([1, 1, 6]);
      device.change({ firmware: { primary: older, secondary: older } });
    }
    if (firmware && device.code === codes[0]) {
      device.change({ firmware: { primary: firmware, secondary: firmware } });
    }
    device.change({ media: { playing: run.chance(0.5) } });
    // A slow device leaves more time for things to overlap.
    device.fault({ delayMs: run.pick([0, 0, 100, 400]) });
  }
  run.tell([phone.os, codes.join(' and '), ...past, told].join(', '));
  if (codes[0] && run.chance(0.95)) phone.link(codes[0]);
}
