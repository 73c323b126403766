import { type ColorValue, View } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';

export const Divider = ({ color }: { color?: ColorValue }) => (
  <View style={[styles.line, color !== undefined && { backgroundColor: color }]} />
);

const styles = EStyleSheetWrapper.create({
  line: { width: '100%', height: 1, backgroundColor: '$surfaceSecondary' },
});
