import { Image, View } from 'react-native';
import { useAppSize } from '../../../Components/useAppSize';
import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import { imageSource } from '../../../Logics/DeviceUtils/imageSource';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** The device in a colour, on the upper third of a screen. */
export function ProductPicture({ device, colorId }: { device: NkDevice | null; colorId: number }) {
  const { height_body } = useAppSize();
  return (
    <View style={[styles.ground, { height: height_body / 3 }]}>
      {device && (
        <Image
          source={imageSource(device.modelInfo, colorId)}
          resizeMode="contain"
          style={styles.picture}
        />
      )}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  ground: { padding: 16, backgroundColor: '$backgroundSecondary' },
  picture: { flex: 1, width: '100%' },
});
