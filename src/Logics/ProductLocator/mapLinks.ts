/** Hands a saved place to other apps: directions on the web, and Baidu Maps where Google's map is not to be had. */
import { nativeModule, phone } from '../../Native/phone';
import { isInstalledApp, openDeepLink } from '../../Utils/deepLink';
import { logDebug, logDebugError } from '../../Utils/log';
import { getCurrentTimeZone, isIOS } from '../../Utils/Platform';
import { getSavedCoordType } from './CoordType';
import { coordinatesInLink, type LocatorPosition } from './LocatorPosition';

const MAP_HOST = process.env.EXPO_PUBLIC_MAP_HOST ?? 'www.google.com';
const BAIDU_MAP_HOST = process.env.EXPO_PUBLIC_BAIDU_MAP_HOST ?? 'map.baidu.com';

const BAIDU_MAPS = 'com.baidu.BaiduMap';
const OWN_PACKAGE = 'jp.co.norvek.quellin';
const CHINA_TIME_ZONES = ['Asia/Shanghai', 'Asia/Urumqi'];

export function openDirections(destination: LocatorPosition): void {
  const url = `https://${MAP_HOST}/maps/dir/?api=1&destination=${coordinatesInLink(destination)}`;
  phone().openUrl(url).catch(logDebugError);
}

/** iOS has one build for all countries. */
const isFlavorChina = async (): Promise<boolean> =>
  isIOS() || nativeModule('CommonModule').isFlavorChina();

export async function isNotSupportGoogleMap(): Promise<boolean> {
  if (!(await isFlavorChina())) return false;
  const timeZone = await getCurrentTimeZone();
  logDebug(`timeZone: ${timeZone}`);
  return CHINA_TIME_ZONES.includes(timeZone);
}

export const isInstalledBaiduMapApp = () => isInstalledApp(BAIDU_MAPS);

type Place = [latitude: number, longitude: number, title: string, content?: string];

async function openBaiduMapOnApp(...[latitude, longitude, title, content]: Place): Promise<void> {
  if (isIOS()) throw new Error('openBaiduMapOnApp: iOS is not supported');
  const query = [
    `location=${coordinatesInLink({ latitude, longitude })}`,
    `title=${encodeURIComponent(title)}`,
    ...(content ? [`content=${encodeURIComponent(content)}`] : []),
    `coord_type=${await getSavedCoordType()}`,
    `src=${OWN_PACKAGE}`,
  ];
  const link = `baidumap://map/marker?${query.join('&')}`;
  logDebug(`openBaiduMapOnApp: ${link}`);
  await openDeepLink(link);
}

async function openBaiduMap(...place: Place): Promise<void> {
  if (isIOS()) throw new Error('openBaiduMap: iOS is not supported');
  if (await isInstalledBaiduMapApp()) await openBaiduMapOnApp(...place);
  else await openDeepLink(`https://${BAIDU_MAP_HOST}/zt/client/index/`);
}

export function openMapAppForChina(
  { latitude, longitude }: LocatorPosition,
  name: string,
  side?: 'L' | 'R',
): void {
  openBaiduMap(latitude, longitude, side ? `${side} - ${name}` : name).catch(logDebugError);
}
