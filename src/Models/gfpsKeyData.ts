import { hex2Bytes } from '../Utils/Converters';
import { keysOf } from '../Utils/keysOf';
import { gfpsModelIds } from './gfpsColors';
import { DeviceModelType } from './ProductIds';

/** One colour's Fast Pair identity, as it is written to the device. */
export interface GfpsRow {
  readonly colorName: string;
  readonly modelId: string;
  readonly publicKey: readonly number[];
  /** Left out of copies, JSON and log lines; only the device itself may get it. */
  readonly privateKey: readonly number[];
}

export interface GfpsModelEntry {
  readonly device: DeviceModelType;
  readonly data: readonly GfpsRow[];
}

const COLOR_NAMES = {
  NKP_LUN3: ['BK', 'WH', 'BL', 'PK'],
  NKP_LUN3plus: ['BK', 'BG', 'GR', 'TBK'],
  NKP_CUB2: ['BK', 'WH', 'GR', 'CA', 'NRD', 'PBW', 'GY', 'BW'],
  NKP_ORB6: ['BK', 'WH', 'GY'],
} as const;
type ModelName = keyof typeof COLOR_NAMES;

const identityRow = (
  colorName: string,
  modelId: string,
  publicKey: number[],
  privateKey: number[],
): GfpsRow => {
  const row = { colorName, modelId, publicKey, privateKey };
  return Object.defineProperty(row, 'privateKey', { enumerable: false });
};

const keyBytes = (text: unknown, count: number) =>
  typeof text === 'string' && text.length === count * 2 && /^[0-9a-f]*$/i.test(text)
    ? hex2Bytes(text)
    : undefined;

type SecretRows = Partial<
  Record<ModelName, Record<string, [publicKey: string, privateKey: string]>>
>;

const parseSecretRows = (input: string) => {
  try {
    return JSON.parse(input) as SecretRows;
  } catch {
    // The parser's own message quotes the text, and with it a key.
    throw new Error('Fast Pair rows: not valid JSON');
  }
};

/**
 * The identities come with the build and are never part of the source: EXPO_PUBLIC_FAST_PAIR_ROWS
 * holds {"NKP_LUN3": {"BK": ["64 bytes public key in hex", "32 bytes private key"], ...}, ...}.
 * A model that it lacks has no entry, and its devices are neither offered an identity nor repaired.
 */
export const readKeyData = (input: string | undefined): GfpsModelEntry[] => {
  const secretRows = input ? parseSecretRows(input) : {};
  return keysOf(COLOR_NAMES).flatMap((model) => {
    const secrets = secretRows[model];
    if (!secrets) return [];
    const data = COLOR_NAMES[model].map((colorName, colorId) => {
      const [publicKey, privateKey] = secrets[colorName] ?? [];
      const modelId = gfpsModelIds[model][colorId];
      const keys = [keyBytes(publicKey, 64), keyBytes(privateKey, 32)] as const;
      if (!modelId || !keys[0] || !keys[1]) {
        throw new Error(`Fast Pair rows: ${model} ${colorName} is incomplete`);
      }
      return identityRow(colorName, modelId, keys[0], keys[1]);
    });
    return [{ device: DeviceModelType[model], data }];
  });
};

export const gfpsKeyData = readKeyData(process.env.EXPO_PUBLIC_FAST_PAIR_ROWS);

/** Written to a device, it turns Fast Pair off. */
export const gfpsBlankData = identityRow('NONE', 'FFFFFF', Array(64).fill(0), Array(32).fill(0));
