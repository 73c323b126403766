import { logDebugError } from '../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';

/** How Baidu Maps is to read a position: some phones in China report theirs in the national system. */
export const CoordType = { WGS84: 'wgs84', GCJ04: 'gcj02' } as const;
export type CoordType = (typeof CoordType)[keyof typeof CoordType];

const KEY = 'BaiduCoordType';

const isCoordType = (value: unknown): value is CoordType =>
  value === CoordType.WGS84 || value === CoordType.GCJ04;

export function saveCoordType(type: CoordType): void {
  setDataWithKey(type, KEY).catch(logDebugError);
}

export async function getSavedCoordType(): Promise<CoordType> {
  const stored = await getDataWithKey(KEY);
  return isCoordType(stored) ? stored : CoordType.WGS84;
}
