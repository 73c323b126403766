import { joinSentences } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { alertConfirm, alertResetYesNo, showLoading } from '../../../Logics/Alerts/Alerts';
import { ConnectionManagerFunc } from '../../../Logics/ConnectionManager/ConnectionManagerFunc';
import { SystemControlFunc } from '../../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import type { DeviceModelInfo } from '../../../Models/DeviceModelInfo';
import { logDebugError } from '../../../Utils/log';

const RESTART_MS = 10_000;

/** The overlay is no screen's: the lost link that it waits for closes them all. */
async function restart(): Promise<void> {
  await SystemControlFunc.rebootDevice().catch(logDebugError);
  showLoading(true);
  try {
    await ConnectionManagerFunc.waitForDisconnection(RESTART_MS);
  } finally {
    showLoading(false);
  }
}

/** Earbuds restart in their case; other devices can be told to. */
export function showRebootDialog({ isTw }: DeviceModelInfo): void {
  if (isTw) {
    alertConfirm(messages.ME_069, messages.BU_23);
    return;
  }
  const question = joinSentences(messages.ME_034, messages.ME_071);
  alertResetYesNo(question, messages.BU_20, messages.BU_04, (isYes) => {
    if (isYes) restart().catch(logDebugError);
  });
}
