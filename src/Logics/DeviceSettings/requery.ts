/**
 * Lets a feature have others read anew, by name. Features that follow one another in both directions,
 * such as buds and battery, would otherwise import each other in a circle.
 */
import { logDebugError } from '../../Utils/log';
import type { FeatureQuery, FeatureUnits } from '../ConnectionManager/SettingsSync/featureUnits';

let units: Partial<FeatureUnits> = {};

export const provideFeatures = (given: Partial<FeatureUnits>): void => {
  units = given;
};

/** Does nothing for a feature that is not there yet. */
export async function runQuery(query: FeatureQuery): Promise<void> {
  const [unit = '', operation = ''] = query.split('.');
  const operations = units as Record<string, Record<string, () => Promise<unknown>>>;
  await operations[unit]?.[operation]?.();
}

/** One after the other; a failure is only logged. */
export async function requery(...queries: readonly FeatureQuery[]): Promise<void> {
  for (const query of queries) await runQuery(query).catch(logDebugError);
}
