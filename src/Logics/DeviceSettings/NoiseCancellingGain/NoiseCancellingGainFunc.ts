import { operations } from '../../../Transports/CommandTransport';
import { deviceSetting } from '../deviceSetting';
import { pacedWrites } from '../pacedWrites';
import { NoiseCancellingGainState } from './NoiseCancellingGainState';
import { NoiseCancellingGainUtils } from './NoiseCancellingGainUtils';

const { supportsGainSetting } = NoiseCancellingGainUtils;

const setting = deviceSetting({
  initLine: 'init: NoiseCancellingGain',
  cell: NoiseCancellingGainState,
  isSupport: supportsGainSetting,
  read: operations.getNoiseCancellingGain,
  write: operations.setNoiseCancellingGain,
  fromDevice: ({ rch, lch }) => ({ rchGain: rch, lchGain: lch }),
  toDevice: ({ rchGain, lchGain }) => [{ rch: rchGain, lch: lchGain }],
  describe: ({ rchGain, lchGain }) => `rch: ${rchGain} lch: ${lchGain}`,
});

const writes = pacedWrites<{ rchGain: number; lchGain: number }>({
  name: 'NoiseCancellingGainFunc.mutate',
  pauseMs: 300,
  write: setting.mutate,
});

function init(): void {
  setting.init();
  writes.reset();
}

async function mutate(rchGain: number, lchGain: number): Promise<void> {
  const present = setting.getRef();
  // Back at the gain that the device has: one that waits is no longer wanted.
  if (rchGain === present.rchGain && lchGain === present.lchGain) writes.dropWaiting();
  else await writes.request({ rchGain, lchGain });
}

export const NoiseCancellingGainFunc = {
  init,
  query: setting.query,
  mutate,
  getRefGain: setting.getRef,
};
