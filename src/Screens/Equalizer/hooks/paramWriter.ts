import { atom, getDefaultStore } from 'jotai';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { pacedWrites } from '../../../Logics/DeviceSettings/pacedWrites';
import type { EqParameter } from '../../../Models/EqParameter';
import { ProtocolType } from '../../../Models/ProductIds';
import { BackgroundTimer } from '../../../Utils/BackgroundTimer';
import { deepCopy } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';
import { EqCurrentParamState } from '../../accessors/useEq';

const store = getDefaultStore();

const PAUSE_MS = 100;
const SAVE_AFTER_MS = 1000;

/** These chips take no parameters while their equalizer is off. */
const needsSwitchOn = () =>
  !EqFunc.getRefIsEnabled() && getConnectedDevice()?.modelInfo.protocolType === ProtocolType.AIROHA;

function newWriter() {
  /** What the run under way will end with. */
  const targetState = atom<EqParameter | null>(null);
  const workingState = atom((get) => get(targetState) ?? get(EqCurrentParamState));
  let saveTimer: number | undefined;

  /** Outlives the screen and the app's stay in front: a save that is due still runs. */
  function saveSoon(): void {
    BackgroundTimer.clearTimeout(saveTimer);
    saveTimer = BackgroundTimer.setTimeout(
      () => EqFunc.saveParams().catch(logDebugError),
      SAVE_AFTER_MS,
    );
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

  const latest = () => store.get(workingState);

  async function change(change: Partial<EqParameter>): Promise<void> {
    const param = { ...latest(), ...deepCopy(change) };
    store.set(targetState, param);
    try {
      await writes.request(param);
    } finally {
      if (!writes.isRunning()) store.set(targetState, null);
    }
  }

  /** Once the edits so far can no longer overwrite what comes next. */
  async function drop(): Promise<void> {
    writes.dropWaiting();
    await writes.ended().catch(logDebugError);
  }

  return { change, workingState, latest, saveSoon, isRunning: writes.isRunning, drop };
}

const writers = new WeakMap<object, ReturnType<typeof newWriter>>();
const NO_DEVICE = {};

/**
 * Brings edits of the second generation to the device as fast as it takes them, and has it keep the
 * result once they rest. All screens share the connection's one, so that none overtakes another.
 */
export function paramWriter() {
  const connection = getConnectedDevice()?.transport ?? NO_DEVICE;
  const writer = writers.get(connection) ?? newWriter();
  writers.set(connection, writer);
  return writer;
}
