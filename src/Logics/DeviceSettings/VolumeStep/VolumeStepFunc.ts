import { getDefaultStore } from 'jotai';
import { type CancellableSleep, cancellableSleep } from '../../../Utils/BackgroundTimer';
import { logDebug } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { incrementAppReviewCounter } from '../../AppReview/AppReview';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { VolumeLevelState } from '../VolumeLevel/VolumeLevelState';
import { VolumeStepState } from './VolumeStepState';
import { VolumeStepUtils } from './VolumeStepUtils';

const store = getDefaultStore();

const HOLD_MS = 1000;

/** Lasts until the device has told its level in the new scale. */
let currentHold: CancellableSleep | undefined;

function init(): void {
  resetCell(VolumeStepState);
  currentHold = undefined;
  logDebug('init: VolumeStep');
}

const query = () =>
  readSetting('getVolumeStep', VolumeStepUtils.isSupport, (step) => {
    setAsTold(VolumeStepState, step);
    return `getVolumeStep: step=${step}`;
  });

/** A request that comes while the last one is under way is dropped. */
async function mutate(step: number): Promise<void> {
  if (!VolumeStepUtils.isSupport(getConnectedDevice()) || currentHold?.isActive()) return;
  const hold = cancellableSleep(HOLD_MS);
  currentHold = hold;
  const unsubscribe = store.sub(VolumeLevelState, hold.cancel);
  // Silence is the same in every scale, so no level will be told.
  if (store.get(VolumeLevelState) === 0) hold.cancel();
  try {
    await changeSetting('setVolumeStep', VolumeStepUtils.isSupport, [step], {
      set: () => tentatively(VolumeStepState, step),
      reread: query,
      line: `setVolumeStep: step=${step}`,
      report: () => setAnalyticsLogEvent(analyticsEventType.setVolumeStep, step),
    });
    incrementAppReviewCounter(1);
    await hold.promise;
  } finally {
    hold.cancel();
    unsubscribe();
  }
}

export const VolumeStepFunc = {
  init,
  query,
  mutate,
  getRefVolumeStep: () => store.get(VolumeStepState),
};
