import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { hasVariant, useAppTheme } from '../Logics/Theme/Theme';
import { LocalImages } from '../Utils/LocalImages';

/** The ground of a menu, down to the screen's end: plain, or the pattern of an edition. */
export function BackgroundImageContainer({ children }: { children: ReactNode }) {
  useAppTheme('BackgroundImageContainer');
  return (
    <View style={styles.ground}>
      {hasVariant('replaceHomeBackground') && (
        <Image source={LocalImages.lun7_gx_background} resizeMode="repeat" style={styles.pattern} />
      )}
      {children}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, backgroundColor: '$backgroundPrimary' },
  pattern: { position: 'absolute', width: '100%', height: '100%', opacity: 0.7 },
});
