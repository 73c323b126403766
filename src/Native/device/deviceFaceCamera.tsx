/** The front camera of a real phone. These libraries start their native side as they load. */
import { Paths } from 'expo-file-system';
import { useImperativeHandle, useRef, useState } from 'react';
import { Platform, StyleSheet } from 'react-native';
import {
  Camera,
  type CameraPhotoOutput,
  type CameraRef,
  CommonResolutions,
  useCameraDevice,
  usePhotoOutput,
} from 'react-native-vision-camera';
import {
  createFaceDetectorOutput,
  type Face,
  transformFacesToPreviewCoordinates,
} from 'react-native-vision-camera-face-detector';
import { logDebugError } from '../../Utils/log';
import { type CameraPhoto, FACE_INTERVAL_MS, type FaceCameraProps } from '../facilities/Camera';
import { useDisposal } from './useDisposal';
import { useIsAppActive } from './useIsAppActive';

const isIOS = Platform.OS === 'ios';
const constraints = [{ fps: isIOS ? 30 : 15 }];

/** Nothing before the preview's first picture, when Android does not know yet where a face would be. */
function placed(faces: Face[], camera: CameraRef): Face[] | undefined {
  try {
    return transformFacesToPreviewCoordinates(faces, camera);
  } catch {
    return undefined;
  }
}

async function takePhoto(output: CameraPhotoOutput): Promise<CameraPhoto> {
  const photo = await output.capturePhoto({ flashMode: 'off', enableShutterSound: true }, {});
  try {
    // Not the library's temporary folder: on an iPhone that lies outside of what the app cleans up.
    const path = `${Paths.cache.uri.slice('file://'.length)}ear-${Date.now()}.jpg`;
    await photo.saveToFileAsync(decodeURI(path));
    const { width, height, orientation, isMirrored } = photo;
    return { path, width, height, orientation, isMirrored };
  } finally {
    photo.dispose();
  }
}

export default function FaceCamera({ ref, subject, onFaces }: FaceCameraProps) {
  const device = useCameraDevice('front');
  const isActive = useIsAppActive();
  const view = useRef<CameraRef>(null);
  const photos = usePhotoOutput({
    ...(!isIOS && { targetResolution: CommonResolutions.HIGHEST_4_3 }),
    containerFormat: 'jpeg',
    qualityPrioritization: device?.supportsSpeedQualityPrioritization ? 'speed' : 'balanced',
  });
  useImperativeHandle(ref, () => ({ takePhoto: () => takePhoto(photos) }), [photos]);

  const lastReport = useRef(0);
  const report = useRef<(faces: Face[]) => void>(undefined);
  report.current = (faces) => {
    const camera = view.current;
    const isDue = Date.now() - lastReport.current >= FACE_INTERVAL_MS;
    if (!isDue || !isActive || subject !== 'face' || !camera?.preview) return;
    const found = placed(faces, camera);
    if (!found) return;
    lastReport.current = Date.now();
    onFaces(found);
  };
  // Not the library's hook: that makes a new output with each drawing, which restarts the camera.
  const [detector] = useState(() =>
    createFaceDetectorOutput({
      autoMode: true,
      cameraFacing: 'front',
      mirrorMode: 'off',
      performanceMode: 'fast',
      outputResolution: 'preview',
      onFacesDetected: (faces) => report.current?.(faces),
      onError: logDebugError,
    }),
  );

  useDisposal(detector);

  if (!device) return null;
  const setsExposure = isIOS && device.supportsExposureBias;
  return (
    <Camera
      ref={view}
      style={[StyleSheet.absoluteFill, styles.mirror]}
      // Android's other kind of preview takes no transform.
      implementationMode="compatible"
      device={device}
      isActive={isActive}
      outputs={[photos, detector]}
      constraints={constraints}
      mirrorMode="off"
      orientationSource="interface"
      resizeMode="cover"
      exposure={setsExposure ? (device.minExposureBias + device.maxExposureBias) / 2 : undefined}
      onError={logDebugError}
    />
  );
}

// The library mirrors preview and photos together, or neither.
const styles = StyleSheet.create({ mirror: { transform: [{ scaleX: -1 }] } });
