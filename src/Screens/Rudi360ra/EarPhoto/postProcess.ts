import { messages } from '../../../Localization/messages';
import { alertConfirm } from '../../../Logics/Alerts/Alerts';
import { addImageCachePath } from '../../../Logics/ImageCache/ImageCache';
import type { CameraPhoto } from '../../../Native/facilities/Camera';
import { phone } from '../../../Native/phone';
import { logDebug, logDebugError } from '../../../Utils/log';

/** Its `path` is a URI. */
export type CapturedPhoto = CameraPhoto;

/** A listed photo is deleted after the measurement, or else at the next start. */
export const deleteLater = (uri: string) => void addImageCachePath(uri).catch(logDebugError);

export function showCameraError(error: unknown): void {
  logDebugError(error);
  alertConfirm(messages.NameWrongFormat_Title, messages.BU_23);
}

async function resizeAndRotateImageIfNeed(photo: CapturedPhoto): Promise<CapturedPhoto> {
  logDebug('rotateImageIfNeed', photo);
  const { uri, width, height } = await phone().pictures.resize(photo.path, {
    width: Math.min(photo.width, photo.height),
    height: Math.max(photo.width, photo.height),
  });
  deleteLater(uri);
  await phone().files.remove(photo.path).catch(logDebugError);
  return { ...photo, path: uri, width, height, orientation: 'portrait' };
}

/** Makes an upright PNG of a photo. One that cannot be converted goes on as it is. */
export function postProcess(taken: CameraPhoto): Promise<CapturedPhoto> {
  const original = { ...taken, path: `file://${taken.path}` };
  // The conversion takes seconds on a phone, in which the app may be ended.
  deleteLater(original.path);
  return resizeAndRotateImageIfNeed(original).catch((error) => {
    showCameraError(error);
    return original;
  });
}
