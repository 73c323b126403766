import { getDefaultStore } from 'jotai';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { connectedModelName, logAnalyticsEvent } from '../Analytics/logAnalyticsEvent';
import { isAuthorizedNotifications } from '../Permissions/Permissions';
import { MisplaceAlertOptionsState, MisplaceAlertState } from './MisplaceAlertState';

const store = getDefaultStore();

const option = () => String(store.get(MisplaceAlertOptionsState).primaryRssiCorrectionValue);

async function logNotice(name: string): Promise<void> {
  const isNotificationArrowed = String(await isAuthorizedNotifications());
  const device = connectedModelName() ?? null;
  if (device) {
    await phone().analytics.setUserProperties({ notification_permission: isNotificationArrowed });
  }
  logAnalyticsEvent(name, { device, isNotificationArrowed, misplaceAlertOption: option() });
}

/** Also without a device, whose loss may be what the notice tells of. */
export function reportPrimaryNotice(): void {
  logNotice('NotifyMisplacePrimary').catch(logDebugError);
}

export function reportSecondaryNotice(): void {
  if (connectedModelName()) logNotice('NotifyMisplaceSecondary').catch(logDebugError);
}

export function reportSetting(): void {
  const device = connectedModelName();
  if (!device) return;
  const isEnabled = String(store.get(MisplaceAlertState));
  logAnalyticsEvent('SetMisplaceAlert', { device, isEnabled, misplaceAlertOption: option() });
}
