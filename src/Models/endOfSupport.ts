/** The last day of support by model name, as announced in Japan. */
const LAST_DAYS: ReadonlyMap<string, string> = new Map([
  ['NK-SPK4', '2025-03-31'],
  ['NK-SPK6', '2025-03-31'],
  ['NKP-MEL2', '2025-03-31'],
  ['NKP-DAR1', '2025-03-31'],
]);

export const lastDayOfSupport = (modelName: string) => LAST_DAYS.get(modelName);

/** Support ends with that day in Japan, wherever the phone is. */
export const isSupportEnded = (modelName: string): boolean => {
  const day = lastDayOfSupport(modelName);
  return day !== undefined && Date.now() >= Date.parse(`${day}T15:00:00Z`);
};
