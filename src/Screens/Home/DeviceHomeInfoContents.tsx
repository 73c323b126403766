import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { testId } from '../../Components/testId';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getThemeAsset, hasVariant } from '../../Logics/Theme/Theme';
import { LocalImages } from '../../Utils/LocalImages';
import { useConnectedDeviceColor } from '../accessors/useConnectedDeviceColor';
import { ConnectedDeviceImage } from './ConnectedDeviceImage';
import { DeviceInfoBlock } from './DeviceInfoBlock';
import { LIMITED_COLOR } from './limitedColor';
import { useBatteryInfoQuery, useStreamingCodecQuery } from './useDeviceInfoQueries';

function editionPicture(colorId: number): ImageSourcePropType | undefined {
  if (colorId === LIMITED_COLOR) return LocalImages.tavelo_background;
  return hasVariant('replaceHomeImage') ? getThemeAsset('lun7_gx_image') : undefined;
}

function InfoBackground({ children }: { children: ReactNode }) {
  const picture = editionPicture(useConnectedDeviceColor());
  return (
    <View style={[styles.block, !picture && styles.plain]} testID={testId.deviceHomeInfo}>
      {picture && (
        // In a view without padding: phones measure "100%" inside the block's.
        <View style={StyleSheet.absoluteFill}>
          <Image source={picture} resizeMode="cover" style={styles.picture} />
        </View>
      )}
      {children}
    </View>
  );
}

/** The device in its colour, with its codec and its batteries. */
export function DeviceHomeInfoContents() {
  useBatteryInfoQuery();
  useStreamingCodecQuery();
  return (
    <InfoBackground>
      <ConnectedDeviceImage />
      <DeviceInfoBlock />
    </InfoBackground>
  );
}

const styles = EStyleSheetWrapper.create({
  block: { paddingTop: 16, paddingBottom: 12, paddingHorizontal: 16, overflow: 'hidden' },
  plain: { backgroundColor: '$backgroundSecondary' },
  picture: { width: '100%', height: '100%' },
});
