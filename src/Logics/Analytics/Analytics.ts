import { keysOf } from '../../Utils/keysOf';
import { logDebugError } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { logAnalyticsEvent } from './logAnalyticsEvent';
import { type SettingEvent, settingEvents } from './settingEvents';

type Kind = keyof typeof settingEvents;
type ValueOf<K extends Kind> = (typeof settingEvents)[K] extends {
  parameters: (value: infer T, model: never) => unknown;
}
  ? [value: T]
  : [];

const kinds = keysOf(settingEvents);

/** The kinds of setting changes, by name. */
export const analyticsEventType = Object.fromEntries(kinds.map((kind) => [kind, kind])) as {
  readonly [K in Kind]: K;
};
export type analyticsEventType = Kind;

/** Reports a setting change with the value that the setting has now. Never disturbs its caller. */
export function setAnalyticsLogEvent<K extends Kind>(kind: K, ...[value]: ValueOf<K>): void {
  const model = getConnectedDevice()?.modelInfo;
  if (!model) return;
  try {
    const { name, parameters } = settingEvents[kind] as SettingEvent<unknown>;
    logAnalyticsEvent(name, { device: model.modelName, ...parameters?.(value, model) });
  } catch (error) {
    // The setting has changed all the same.
    logDebugError(error);
  }
}
