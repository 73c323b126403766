import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { type CancellableSleep, cancellableSleep } from '../../../Utils/BackgroundTimer';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { incrementAppReviewCounter } from '../../AppReview/AppReview';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { asNumber, deviceSetting } from '../deviceSetting';
import { VolumeLevelState } from '../VolumeLevel/VolumeLevelState';
import { VolumeStepState } from './VolumeStepState';
import { VolumeStepUtils } from './VolumeStepUtils';

const store = getDefaultStore();

const HOLD_MS = 1000;

/** Lasts until the device has told its level in the new scale. */
let currentHold: CancellableSleep | undefined;

const setting = deviceSetting({
  ...asNumber,
  initLine: 'init: VolumeStep',
  cell: VolumeStepState,
  isSupport: VolumeStepUtils.isSupport,
  read: operations.getVolumeStep,
  write: operations.setVolumeStep,
  describe: (step) => `step=${step}`,
  report: (step) => setAnalyticsLogEvent('setVolumeStep', step),
});

function init(): void {
  setting.init();
  currentHold = undefined;
}

/** A request that comes while the last one is under way is dropped. */
async function mutate(step: number): Promise<void> {
  if (!VolumeStepUtils.isSupport(getConnectedDevice()) || currentHold?.isActive()) return;
  const hold = cancellableSleep(HOLD_MS);
  currentHold = hold;
  const unsubscribe = store.sub(VolumeLevelState, hold.cancel);
  // Silence is the same in every scale, so no level will be told.
  if (store.get(VolumeLevelState) === 0) hold.cancel();
  try {
    await setting.mutate(step);
    incrementAppReviewCounter(1);
    await hold.promise;
  } finally {
    hold.cancel();
    unsubscribe();
  }
}

export const VolumeStepFunc = {
  init,
  query: setting.query,
  mutate,
  getRefVolumeStep: setting.getRef,
};
