import { getDefaultStore } from 'jotai';
import type { NoiseCancellingGain } from '../../../Transports/CommandTransport';
import { logDebug } from '../../../Utils/log';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { pacedWrites } from '../pacedWrites';
import { changeSetting, readSetting } from '../settingAccess';
import { NoiseCancellingGainState } from './NoiseCancellingGainState';
import { NoiseCancellingGainUtils } from './NoiseCancellingGainUtils';

const store = getDefaultStore();
const { supportsGainSetting } = NoiseCancellingGainUtils;

const getRefGain = () => store.get(NoiseCancellingGainState);
const toCell = ({ rch, lch }: NoiseCancellingGain) => ({ rchGain: rch, lchGain: lch });

const query = () =>
  readSetting('getNoiseCancellingGain', supportsGainSetting, (gain) => {
    setAsTold(NoiseCancellingGainState, toCell(gain));
    return `getNoiseCancellingGain: ${JSON.stringify(gain)}`;
  });

const writes = pacedWrites<NoiseCancellingGain>({
  name: 'NoiseCancellingGainFunc.mutate',
  pauseMs: 300,
  write: (gain) =>
    changeSetting('setNoiseCancellingGain', supportsGainSetting, [gain], {
      set: () => tentatively(NoiseCancellingGainState, toCell(gain)),
      reread: query,
      line: `setNoiseCancellingGain: rch: ${gain.rch} lch: ${gain.lch}`,
    }),
});

function init(): void {
  resetCell(NoiseCancellingGainState);
  writes.reset();
  logDebug('init: NoiseCancellingGain');
}

async function mutate(rch: number, lch: number): Promise<void> {
  const { rchGain, lchGain } = getRefGain();
  // Back at the gain that the device has: one that waits is no longer wanted.
  if (rch === rchGain && lch === lchGain) writes.dropWaiting();
  else await writes.request({ rch, lch });
}

export const NoiseCancellingGainFunc = { init, query, mutate, getRefGain };
