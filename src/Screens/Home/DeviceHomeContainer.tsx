import type { ReactNode } from 'react';
import { Image, View } from 'react-native';
import { useAppSize } from '../../Components/useAppSize';
import { black } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { hasVariant } from '../../Logics/Theme/Theme';
import { LocalImages } from '../../Utils/LocalImages';

/** The ground of the home: plain, or the pattern of an edition. */
export function DeviceHomeContainer({ children }: { children: ReactNode }) {
  const { height } = useAppSize();
  const hasPattern = hasVariant('replaceHomeBackground');
  return (
    <View style={[styles.ground, hasPattern ? styles.dark : styles.plain]}>
      {hasPattern && (
        <Image
          source={LocalImages.lun7_gx_background}
          resizeMode="repeat"
          style={[styles.pattern, { height }]}
        />
      )}
      {children}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  ground: { flex: 1, overflow: 'hidden' },
  plain: { backgroundColor: '$backgroundPrimary' },
  dark: { backgroundColor: black },
  pattern: { position: 'absolute', top: 0, left: 0, width: '100%' },
});
