import { logDebugError } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { logAnalyticsEvent } from './logAnalyticsEvent';
import { type SettingEvent, settingEvents } from './settingEvents';

type Kind = keyof typeof settingEvents;
type ValueOf<K extends Kind> = (typeof settingEvents)[K] extends SettingEvent<infer T> ? T : never;

const kinds = Object.keys(settingEvents) as Kind[];

/** The kinds of setting changes, by name. */
export const analyticsEventType = Object.fromEntries(kinds.map((kind) => [kind, kind])) as {
  readonly [K in Kind]: K;
};
export type analyticsEventType = Kind;

const readers = new Map<Kind, () => unknown>();

/**
 * A feature says where its value is read, once, while its operations load:
 * `provideAnalyticsValue('setBgmMode', BgmModeFunc.getRef)`. That way round, because this unit would
 * otherwise have to load every feature.
 */
export function provideAnalyticsValue<K extends Kind>(kind: K, read: () => ValueOf<K>): void {
  readers.set(kind, read);
}

const lacksReader = (kind: Kind) =>
  settingEvents[kind].parameters !== undefined && !readers.has(kind);

/** Reports a setting change. Call it when the feature already holds the new value. */
export function setAnalyticsLogEvent(kind: analyticsEventType): void {
  const model = getConnectedDevice()?.modelInfo;
  if (!model) return;
  try {
    if (lacksReader(kind)) throw new Error(`No feature provides the analytics value of ${kind}`);
    const { name, parameters } = settingEvents[kind] as SettingEvent<unknown>;
    const value = readers.get(kind)?.();
    logAnalyticsEvent(name, { device: model.modelName, ...parameters?.(value, model) });
  } catch (error) {
    // The setting has changed all the same.
    logDebugError(error);
  }
}
