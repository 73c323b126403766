/** QR codes on a real phone. These libraries start their native side as they load. */
import { StyleSheet } from 'react-native';
import { loadImage } from 'react-native-nitro-image';
import { Camera, useCameraDevice } from 'react-native-vision-camera';
import {
  type Barcode,
  createBarcodeScanner,
  type TargetBarcodeFormat,
  useBarcodeScannerOutput,
} from 'react-native-vision-camera-barcode-scanner';
import { logDebugError } from '../../Utils/log';
import type { CodeScannerProps } from '../facilities/Camera';
import { useDisposal } from './useDisposal';
import { useIsAppActive } from './useIsAppActive';

const barcodeFormats: TargetBarcodeFormat[] = ['qr-code'];
const constraints = [{ fps: 30 }];

const textsOf = (codes: Barcode[]) => codes.flatMap(({ rawValue }) => rawValue ?? []);

// Not the library's own scanner view: that throws while there is no back camera.
export default function CodeScanner({ onCodes }: CodeScannerProps) {
  const device = useCameraDevice('back');
  const isActive = useIsAppActive();
  const output = useBarcodeScannerOutput({
    barcodeFormats,
    outputResolution: 'full',
    onBarcodeScanned(codes) {
      const texts = textsOf(codes);
      if (texts.length > 0) onCodes(texts);
    },
    onError: logDebugError,
  });
  useDisposal(output);
  if (!device) return null;
  return (
    <Camera
      style={StyleSheet.absoluteFill}
      device={device}
      isActive={isActive}
      outputs={[output]}
      constraints={constraints}
      onError={logDebugError}
    />
  );
}

export async function readCodes(uri: string): Promise<string[]> {
  const image = await loadImage({ filePath: uri });
  const scanner = createBarcodeScanner({ barcodeFormats });
  try {
    return textsOf(await scanner.scanCodesInImageAsync(image));
  } finally {
    image.dispose();
    scanner.dispose();
  }
}
