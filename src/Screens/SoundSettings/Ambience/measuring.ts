import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import type { Outcome } from '../../../Logics/DeviceSettings/AmbienceControl/measurement';
import { NcSystemResult, NcSystemResultReason } from '../../../Models/SoundTypes';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebugError } from '../../../Utils/log';
import { useQuickHearThroughIsOn } from '../../accessors/useQuickHearThrough';
import { useTalkThroughIsOn } from '../../accessors/useTalkThrough';
import { useIsMounted } from '../../Base/useIsMounted';

export function showNcSystemErrorPopup(reason: NcSystemResultReason): void {
  if (reason === NcSystemResultReason.IN_CALLING) showErrorPopup(messages.ME_150_03);
  else if (reason === NcSystemResultReason.NO_SECONDARY) showErrorPopup(messages.ME_091);
  else showErrorPopup(messages.ME_150_04);
}

/** A feature by which the device measures. */
interface Measuring {
  start(): Promise<Outcome>;
  getRefOutcome(): Promise<Outcome> | undefined;
}

/**
 * Joins the run that goes on, which a screen before may have begun. One that cannot begin is a failed one:
 * its waiting page has no button to leave it by.
 */
export const outcomeOf = (feature: Measuring): Promise<Outcome> =>
  (feature.getRefOutcome() ?? feature.start()).catch((error) => {
    logDebugError(error);
    return [NcSystemResult.FAILED, NcSystemResultReason.TRANSPORT_ERROR];
  });

/** Tells of a failed run once its dialog has closed, unless the screen has gone too. */
export function useFailureReport(): (reason: NcSystemResultReason) => Promise<void> {
  const isMounted = useIsMounted();
  return async (reason) => {
    await sleep_promise(500);
    if (isMounted()) showNcSystemErrorPopup(reason);
  };
}

/** Quick hear-through and talk-through put the ambience mode out of force while they are on. */
export function useIsAmbienceSuspended(): boolean {
  const isQuickHearThroughOn = useQuickHearThroughIsOn();
  return useTalkThroughIsOn() || isQuickHearThroughOn;
}
