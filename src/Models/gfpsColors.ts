/**
 * Fast Pair model ids by model, in the order of the colour ids. A build for real devices sets the
 * registered ids as JSON of the same form in EXPO_PUBLIC_FAST_PAIR_MODEL_IDS; the ids below are
 * those of the simulated devices.
 */
const SIMULATED_MODEL_IDS = {
  NKP_NEK1: ['4E1200', '4E1201'],
  NKP_LUN6: ['4E1100', '4E1101', '4E1102'],
  NKP_STV2: ['4E0D00', '4E0D01', '4E0D02', '4E0D03', '4E0D04'],
  NKP_LUN3: ['4E1300', '4E1301', '4E1302', '4E1303'],
  NKP_LUN3plus: ['4E1900', '4E1901', '4E1902', '4E1903'],
  NKP_CUB2: ['4E1500', '4E1501', '4E1502', '4E1503', '4E1504', '4E1505', '4E1506', '4E1507'],
  NKP_ORB6: ['4E1600', '4E1601', '4E1602'],
};
type ModelName = keyof typeof SIMULATED_MODEL_IDS;
type ModelIds = Record<ModelName, readonly string[]>;

const isModelId = (value: unknown) => typeof value === 'string' && /^[0-9A-F]{6}$/.test(value);

/** Refuses an incomplete list: devices would silently show the colour of another one. */
export const readModelIds = (input: string | undefined): ModelIds => {
  if (!input) return SIMULATED_MODEL_IDS;
  const registered = JSON.parse(input) as Partial<ModelIds>;
  for (const [model, { length }] of Object.entries(SIMULATED_MODEL_IDS)) {
    const ids = registered[model as ModelName];
    if (ids?.length !== length || !ids.every(isModelId)) {
      throw new Error(`Fast Pair model ids: ${model} needs ${length} ids such as 4E1200`);
    }
  }
  return registered as ModelIds;
};

export const gfpsModelIds = readModelIds(process.env.EXPO_PUBLIC_FAST_PAIR_MODEL_IDS);

/** Model id to colour id, for the models whose Fast Pair identity tells their colour. */
export const gfpsColors = Object.fromEntries(
  Object.entries(gfpsModelIds).map(([model, ids]) => [
    model,
    Object.fromEntries(ids.map((id, colorId) => [id, colorId])),
  ]),
) as Record<ModelName, Readonly<Record<string, number>>>;
