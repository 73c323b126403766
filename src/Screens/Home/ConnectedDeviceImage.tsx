import { Image, type StyleProp, type ViewStyle } from 'react-native';
import { Pressable } from '../../Components/pressables';
import { useAppSize } from '../../Components/useAppSize';
import { tapHomeDeviceImage } from '../../Logics/Analytics/HomeEvents';
import { imageSource } from '../../Logics/DeviceUtils/imageSource';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { hasVariant } from '../../Logics/Theme/Theme';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useConnectedDeviceColor } from '../accessors/useConnectedDeviceColor';

const HOLD_MS = 900;

export function ConnectedDeviceImage({ style }: { style?: StyleProp<ViewStyle> }) {
  const device = useConnectedDevice();
  const colorId = useConnectedDeviceColor();
  const side = useAppSize().width * 0.45;
  if (!device) return null;
  return (
    <Pressable
      // Taps are only counted: nothing that a screen reader should offer.
      accessible={false}
      tabIndex={-1}
      android_disableSound
      delayLongPress={HOLD_MS}
      onPress={() => tapHomeDeviceImage('Single')}
      onLongPress={() => tapHomeDeviceImage('Long')}
      style={[styles.picture, { width: side, height: side }, style]}
    >
      {/* The editions have a picture behind the whole block that shows the device. */}
      {!hasVariant('replaceHomeImage') && (
        <Image
          source={imageSource(device.modelInfo, colorId)}
          resizeMode="contain"
          style={styles.fill}
        />
      )}
    </Pressable>
  );
}

const styles = EStyleSheetWrapper.create({
  picture: { alignSelf: 'center', marginBottom: -8 },
  fill: { width: '100%', height: '100%' },
});
