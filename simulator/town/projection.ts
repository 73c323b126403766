/** The plane that the town lies on: Mercator's, as that of real maps. Its unit is a metre at the equator. */
import type { Coordinates } from '../../src/Native/facilities/Geolocation';
import { HOME } from '../phone/PhoneState';

/** East and south of the town's centre. */
export interface Point {
  x: number;
  y: number;
}

/** Its streets run this many degrees east of north. */
export const STREET_BEARING = 16;

const EARTH_RADIUS_M = 6378137;
export const RADIAN = Math.PI / 180;

const northing = (latitude: number) => EARTH_RADIUS_M * Math.asinh(Math.tan(latitude * RADIAN));

export const project = ({ latitude, longitude }: Coordinates): Point => ({
  x: EARTH_RADIUS_M * (longitude - HOME.longitude) * RADIAN,
  y: northing(HOME.latitude) - northing(latitude),
});

export const unproject = ({ x, y }: Point): Coordinates => ({
  latitude: Math.atan(Math.sinh((northing(HOME.latitude) - y) / EARTH_RADIUS_M)) / RADIAN,
  longitude: HOME.longitude + x / EARTH_RADIUS_M / RADIAN,
});

export const unitsPerMetre = ({ latitude }: Coordinates) => 1 / Math.cos(latitude * RADIAN);

/** So many metres up the street. */
export function upTheStreet(from: Coordinates, metres: number): Coordinates {
  const { x, y } = project(from);
  const [way, angle] = [metres * unitsPerMetre(from), STREET_BEARING * RADIAN];
  return { ...from, ...unproject({ x: x + way * Math.sin(angle), y: y - way * Math.cos(angle) }) };
}
