import type { AnalyticsValue } from '../../Native/facilities/Analytics';
import { phone } from '../../Native/phone';
import { logDebugError } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';

export type EventParameters = Record<string, AnalyticsValue>;

/**
 * Hands an event to the analytics client, which drops it unless the user has agreed. Nobody waits for
 * it, and its failure must not touch what the event tells of.
 */
export function logAnalyticsEvent(name: string, parameters: EventParameters = {}): void {
  phone().analytics.logEvent(name, parameters).catch(logDebugError);
}

export const connectedModelName = (): string | undefined =>
  getConnectedDevice()?.modelInfo.modelName;

/** With the connected model, unless the parameters name one. */
export const logDeviceEvent = (name: string, parameters: EventParameters): void =>
  logAnalyticsEvent(name, { device: connectedModelName() ?? '', ...parameters });
