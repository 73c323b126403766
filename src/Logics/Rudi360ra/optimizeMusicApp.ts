/** Hands the user's profile to a music app: the file goes to the service, its address into a link. */
import { OPTIMIZATION_HOST } from '../../Content/rudi360ra';
import { APP_TITLE } from '../../Utils/Constants';
import { openDeepLink } from '../../Utils/deepLink';
import { logDebug, logDebugError } from '../../Utils/log';
import { encodeUrl } from '../../Utils/Platform';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { DeviceNameFunc } from '../DeviceSettings/DeviceName/DeviceNameFunc';
import type { CancelSource } from './CancelSource';
import { HRTF_FILE_PATH, rudi360raDeviceParamUrl } from './locations';
import { getCurrentCountry, uploadHrtfFile } from './Rudi360raClient';
import { Rudi360raInfo } from './Rudi360raInfo';
import type { DeepLinkInfo } from './serviceListFormats';

const VENDOR = 'jp.co.norvek';

/** These run code, or reach files and parts of apps that no link from outside should. */
const REFUSED_SCHEMES = ['javascript', 'data', 'file', 'content', 'intent'];

/** It comes from a downloaded file. */
function linkBaseOf({ launchType, urlScheme, launchParam }: DeepLinkInfo): string {
  const base =
    launchType === 'pre_install'
      ? `${urlScheme ?? ''}://${OPTIMIZATION_HOST}/start-optimize?`
      : (launchParam?.url ?? '');
  const scheme = /^([a-z][a-z\d+.-]*):/i.exec(base)?.[1]?.toLowerCase();
  if (!scheme || REFUSED_SCHEMES.includes(scheme)) {
    throw new Error('The music app has no usable launch address');
  }
  return base;
}

async function createDeepLink(link: DeepLinkInfo, hrtf: string, { modelInfo }: NkDevice) {
  const base = linkBaseOf(link);
  const cp = rudi360raDeviceParamUrl(modelInfo.modelName);
  logDebug(`hrtf=${hrtf}`);
  logDebug(`cp=${cp}`);
  const values = {
    hrtf,
    cp,
    app: APP_TITLE,
    dev: DeviceNameFunc.getRefDeviceName(),
    devtype: modelInfo.isTw ? 'active_a2dp' : 'active_a2dp_wired',
    vendor: VENDOR,
  };
  const pairs = Object.entries(values).map(
    async ([key, value]) => `${key}=${await encodeUrl(value)}`,
  );
  const query = (await Promise.all(pairs)).join('&');
  return base + (link.launchType === 'adjust' ? await encodeUrl(query) : query);
}

/** Answers the public address of the profile. */
export async function uploadHrtf(device: NkDevice, handle: CancelSource): Promise<string> {
  // Tells of a missing network within seconds, which the upload would not.
  await getCurrentCountry(handle);
  return uploadHrtfFile(device.deviceId, HRTF_FILE_PATH, handle);
}

/** No app reports back: it counts as optimised once its link is open. */
export async function openMusicApp(
  key: string,
  hrtfUrl: string,
  device: NkDevice,
  handle: CancelSource,
): Promise<void> {
  const info = Rudi360raInfo.instance;
  const linkInfo = info.getDeepLinkInfo(key);
  if (!linkInfo || handle.isCanceled) return;
  const link = await createDeepLink(linkInfo, hrtfUrl, device);
  if (handle.isCanceled) return;
  logDebug(`use360raOptimize: ${link}`);
  await openDeepLink(link);
  const { productId } = device.modelInfo;
  info
    .update360raOptimizedAppKeys(productId, [...info.getOptimizedAppKeys(productId), key])
    .catch(logDebugError);
}
