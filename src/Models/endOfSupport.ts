/** The last day of support by model name, as it is announced in Japan. */
const LAST_DAYS: Readonly<Record<string, string>> = {
  'NK-SPK4': '2025-03-31',
  'NK-SPK6': '2025-03-31',
  'NKP-MEL2': '2025-03-31',
  'NKP-DAR1': '2025-03-31',
};

export const lastDayOfSupport = (modelName: string): string | undefined =>
  Object.hasOwn(LAST_DAYS, modelName) ? LAST_DAYS[modelName] : undefined;

/** Support ends with that day in Japan, wherever the phone is. */
const endOfDayInJapan = (day: string) => Date.parse(`${day}T15:00:00Z`);

export const isSupportEnded = (modelName: string) => {
  const day = lastDayOfSupport(modelName);
  return day !== undefined && Date.now() >= endOfDayInJapan(day);
};
