/** The first generation: one command carries the mode together with its level or preset. */

import { getDefaultStore } from 'jotai';
import { NotImplementedError } from '../../../Models/errors';
import { DeviceModelType } from '../../../Models/ProductIds';
import { AmbienceMode, NoiseCancelPreset } from '../../../Models/SoundTypes';
import { operations } from '../../../Transports/CommandTransport';
import { logDebug, logDebugError } from '../../../Utils/log';
import { getDeviceAppSetting, saveDeviceAppSetting } from '../../ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers, primaryFirmware } from '../../DeviceUtils/DeviceUtils';
import { type DeviceCell, setAsTold, tentatively } from '../deviceCells';
import { QuickHearThroughIsOnState } from '../QuickHearThrough/QuickHearThroughState';
import { changeSetting, readSetting } from '../settingAccess';
import { askOn } from '../untilAnswered';
import {
  AmbienceModeState,
  HearThroughLevelState,
  NoiseCancellingPresetState,
} from './AmbienceControlState';
import { AmbienceControlUtils } from './AmbienceControlUtils';

const store = getDefaultStore();
const { canSetAmbienceMode } = AmbienceControlUtils;

/** What a mode has to adjust, and where the app keeps it for devices that do not tell it. */
interface Level {
  mode: AmbienceMode;
  cell: DeviceCell<number>;
  key: 'lastHtLevel' | 'lastNcPreset';
  initial: number;
}

const HEAR_THROUGH_LEVEL: Level = {
  mode: AmbienceMode.HEAR_THROUGH,
  cell: HearThroughLevelState,
  key: 'lastHtLevel',
  initial: 2,
};
const NOISE_CANCEL_PRESET: Level = {
  mode: AmbienceMode.NOISE_CANCEL,
  cell: NoiseCancellingPresetState,
  key: 'lastNcPreset',
  initial: NoiseCancelPreset.AIRPLANE,
};
const LEVELS = [HEAR_THROUGH_LEVEL, NOISE_CANCEL_PRESET];

const cellOf = (mode: number) => LEVELS.find((level) => level.mode === mode)?.cell;

const tellsOnlyCurrentLevel = offers((features) => features.noAmbienceLevelInfo);

/** Its first firmware cannot be asked. */
const isEarlyFlt3 = ({ modelType }: NkDevice) =>
  modelType === DeviceModelType.NKP_FLT3 && primaryFirmware() <= 0x0500;

/** The device names the outcome of an optimization by one of sixteen numbers. */
const toPreset = (level: number) =>
  level >= 128 && level <= 143 ? NoiseCancelPreset.OPTIMIZED : level;

const describe = () =>
  `mode=${store.get(AmbienceModeState)} htLevel=${store.get(HearThroughLevelState)} ` +
  `ncPreset=${store.get(NoiseCancellingPresetState)}`;

/** A level that is not known yet is recalled; that of the running mode is remembered. */
function recallOrRemember({ mode, cell, key, initial }: Level): void {
  const value = store.get(cell);
  if (value === 0) setAsTold(cell, getDeviceAppSetting(key) ?? initial);
  else if (store.get(AmbienceModeState) === mode) {
    saveDeviceAppSetting(key, value).catch(logDebugError);
  }
}

function updateMode(mode: number): void {
  const isQuick = mode === AmbienceMode.QUICK_HEAR_THROUGH;
  setAsTold(QuickHearThroughIsOnState, isQuick);
  if (!isQuick) setAsTold(AmbienceModeState, mode);
}

function updateModeWithLevel(mode: number, level: number): void {
  updateMode(mode);
  const cell = cellOf(mode);
  if (cell) setAsTold(cell, level);
  LEVELS.forEach(recallOrRemember);
}

export async function getAmbienceModeV1(device: NkDevice): Promise<void> {
  if (isEarlyFlt3(device)) return recallOrRemember(HEAR_THROUGH_LEVEL);
  if (!device.transport.getAmbienceMode) throw new NotImplementedError('getAmbienceModeV1');
  await readSetting(operations.getAmbienceMode, canSetAmbienceMode, (reply) => {
    const { mode, currentLevel, htLevel, ncLevel } = reply;
    if (tellsOnlyCurrentLevel(device)) {
      if (currentLevel === undefined) {
        throw new Error('Assertion error: getAmbienceModeV1 currentLevel == null');
      }
      updateModeWithLevel(mode, currentLevel);
    } else {
      if (htLevel === undefined || ncLevel === undefined) {
        throw new Error('Assertion error: getAmbienceModeV1 htLevel == null || newNcLevel == null');
      }
      updateMode(mode);
      setAsTold(HearThroughLevelState, htLevel);
      setAsTold(NoiseCancellingPresetState, toPreset(ncLevel));
    }
    return `getAmbienceModeV1: ${describe()}`;
  });
}

/** Without a level, the mode returns to the one that it had. */
export async function setAmbienceModeV1(
  device: NkDevice,
  mode: number,
  level?: number,
): Promise<void> {
  if (!device.transport.setAmbiecneMode) throw new NotImplementedError('setAmbienceModeV1');
  const cell = cellOf(mode);
  const sent = level ?? (cell ? store.get(cell) : 0);
  await changeSetting(operations.setAmbiecneMode, canSetAmbienceMode, [mode, sent], {
    set: () => {
      const changes = [
        tentatively(QuickHearThroughIsOnState, false),
        tentatively(AmbienceModeState, mode),
      ];
      if (cell) changes.push(tentatively(cell, sent));
      if (tellsOnlyCurrentLevel(device)) LEVELS.forEach(recallOrRemember);
      return changes;
    },
    reread: () => getAmbienceModeV1(device),
    line: `setAmbienceModeV1: mode=${mode} level=${sent}`,
  });
}

export async function onAmbienceModeChangedV1(device: NkDevice, mode: number): Promise<void> {
  const before = store.get(AmbienceModeState);
  if (mode === AmbienceMode.QUICK_HEAR_THROUGH || !setAsTold(AmbienceModeState, mode)) return;
  logDebug(`onAmbienceModeChanged: ${before} => ${mode}`);
  if (tellsOnlyCurrentLevel(device)) await askOn(() => getAmbienceModeV1(device));
}
