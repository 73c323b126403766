import { View } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../Logics/Theme/Theme';

interface Props {
  total: number;
  current: number;
}

export function NavigationProgressDots({ total, current }: Props) {
  // The wizard that follows the theme gets them ready-made, and does not draw them again.
  useAppTheme('NavigationProgressDots');
  return (
    <View style={styles.row}>
      {Array.from({ length: total }, (_, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a dot is nothing but its place
        <View key={index} style={[styles.dot, index === current && styles.current]} />
      ))}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  dot: {
    width: 8,
    height: 8,
    marginHorizontal: 4,
    borderRadius: 4,
    backgroundColor: '$textSecondary',
  },
  current: { backgroundColor: '$textPrimary' },
});
