import type { Coordinates } from '../../Native/facilities/Geolocation';

/** One fix of the phone, kept whole as its location service gave it. */
export type LocatorPosition = Coordinates;

/** Stands for a side that was never fixed. */
export const NO_POSITION: LocatorPosition = { latitude: 0, longitude: 0 };

export const isValidCoordinate = (
  position: Partial<LocatorPosition> | null | undefined,
): position is LocatorPosition =>
  Number.isFinite(position?.latitude) &&
  Number.isFinite(position?.longitude) &&
  (position?.latitude !== 0 || position.longitude !== 0);

const EARTH_RADIUS_M = 6378137;
const SAME_PLACE_M = 5;

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function isEqualLocation(a: LocatorPosition, b: LocatorPosition): boolean {
  const [latitudeA, latitudeB] = [radians(a.latitude), radians(b.latitude)];
  const cosine =
    Math.sin(latitudeA) * Math.sin(latitudeB) +
    Math.cos(latitudeA) * Math.cos(latitudeB) * Math.cos(radians(b.longitude - a.longitude));
  // For one and the same place, rounding may leave more than 1.
  return EARTH_RADIUS_M * Math.acos(Math.min(cosine, 1)) <= SAME_PLACE_M;
}

/** All digits and no exponent, which a number next to the equator or to Greenwich would get. */
function plainDecimal(value: number): string {
  const [digits = '', exponent] = Math.abs(value).toString().split('e-');
  if (exponent === undefined) return String(value);
  const zeros = '0'.repeat(Number(exponent) - 1);
  return `${value < 0 ? '-' : ''}0.${zeros}${digits.replace('.', '')}`;
}

/** As links to maps name a place. */
export const coordinatesInLink = ({ latitude, longitude }: LocatorPosition): string =>
  `${plainDecimal(latitude)},${plainDecimal(longitude)}`;
