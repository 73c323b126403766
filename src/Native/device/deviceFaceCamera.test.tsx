import { render } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import FaceCamera from './deviceFaceCamera';

const mockCamera = {
  isReady: false,
  isDisposed: false,
  find: (_faces: object[]) => {},
};
jest.mock('react-native-vision-camera', () => ({
  CommonResolutions: {},
  useCameraDevice: () => ({}),
  usePhotoOutput: () => ({}),
  Camera({ ref }: { ref: { current: object } }) {
    ref.current = { preview: {} };
    return null;
  },
}));
jest.mock('react-native-vision-camera-face-detector', () => ({
  createFaceDetectorOutput({ onFacesDetected }: { onFacesDetected: (faces: object[]) => void }) {
    mockCamera.find = onFacesDetected;
    return { dispose: () => Object.assign(mockCamera, { isDisposed: true }) };
  },
  transformFacesToPreviewCoordinates(faces: object[]) {
    if (!mockCamera.isReady) throw new Error("PreviewView isn't ready yet!");
    return faces;
  },
}));
jest.mock('expo-file-system', () => ({ Paths: {} }));
jest.mock('./useIsAppActive', () => ({ useIsAppActive: () => true }));

test('faces count from the first picture on, and the detector goes after the camera', async () => {
  const onFaces = jest.fn();
  const screen = await render(<FaceCamera ref={null} subject="face" onFaces={onFaces} />);
  mockCamera.find([{ early: true }]);
  mockCamera.isReady = true;
  mockCamera.find([{ early: false }]);
  expect(onFaces.mock.calls).toEqual([[[{ early: false }]]]);

  await screen.unmount();
  expect(mockCamera.isDisposed).toBe(false);
  await after(() => {}, 1500);
  expect(mockCamera.isDisposed).toBe(true);
});
