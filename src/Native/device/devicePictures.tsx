/** Camera, photos and sharing on a real phone; each library loads when it is first needed. */
import { lazy } from 'react';
import { Image } from 'react-native';
import type { Camera } from '../facilities/Camera';
import type { Pictures, SharedFile } from '../facilities/Pictures';

export const deviceCamera: Camera = {
  CodeScanner: lazy(() => import('./deviceCodes')),
  FaceCamera: lazy(() => import('./deviceFaceCamera')),
};

export const devicePictures: Pictures = {
  async pick() {
    const { launchImageLibraryAsync } = await import('expo-image-picker');
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
    return assets?.[0]?.uri ?? null;
  },
  readCodes: async (uri) => (await import('./deviceCodes')).readCodes(uri),
  async capture(view) {
    const { captureRef } = await import('react-native-view-shot');
    const file = await captureRef(view, { format: 'jpg', quality: 0.95 });
    // An iPhone gives a bare path.
    return file.startsWith('/') ? `file://${file}` : file;
  },
  resize: async (uri, box) => (await import('./deviceImageEditor')).resize(uri, box),
  crop: async (uri, region) => (await import('./deviceImageEditor')).crop(uri, region),
  Picture: ({ uri, style }) => <Image source={{ uri }} resizeMode="contain" style={style} />,
};

export async function shareFile({ url, type, title }: SharedFile): Promise<void> {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(url, { mimeType: type, dialogTitle: title });
}
