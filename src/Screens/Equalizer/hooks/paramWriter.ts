import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { pacedWrites } from '../../../Logics/DeviceSettings/pacedWrites';
import type { EqParameter } from '../../../Models/EqParameter';
import { ProtocolType } from '../../../Models/ProductIds';
import { phone } from '../../../Native/phone';
import { deepCopy } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';

const PAUSE_MS = 100;
const SAVE_AFTER_MS = 1000;

/** These chips take no parameters while their equalizer is off. */
const needsSwitchOn = () =>
  !EqFunc.getRefIsEnabled() && getConnectedDevice()?.modelInfo.protocolType === ProtocolType.AIROHA;

/**
 * Brings edits of the second generation to the device as fast as it takes them, and has it keep the
 * result once they rest. `onTarget` hears what a run will end with, and null when it is over.
 */
export function paramWriter(onTarget: (target: EqParameter | null) => void) {
  let target: EqParameter | null = null;
  let saveTimer: number | undefined;

  /** Outlives the screen: a save that is due still runs. */
  function saveSoon(): void {
    const { timers } = phone();
    timers.clearTimeout(saveTimer);
    saveTimer = timers.setTimeout(() => EqFunc.saveParams().catch(logDebugError), SAVE_AFTER_MS);
  }

  const writes = pacedWrites<EqParameter>({
    name: 'changeCurrentParam',
    pauseMs: PAUSE_MS,
    async write(param, isFirst) {
      if (isFirst && needsSwitchOn()) await EqFunc.mutateIsEnabled(true);
      await EqFunc.changeParams(param);
      saveSoon();
    },
  });

  function aimAt(next: EqParameter | null): void {
    target = next;
    onTarget(next);
  }

  const latest = () => target ?? EqFunc.getRefCurrentParam();

  async function change(change: Partial<EqParameter>): Promise<void> {
    const param = { ...latest(), ...deepCopy(change) };
    aimAt(param);
    try {
      await writes.request(param);
    } finally {
      if (!writes.isRunning()) aimAt(null);
    }
  }

  return { change, latest, saveSoon, isRunning: writes.isRunning };
}
