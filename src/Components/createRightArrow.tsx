import { type StyleProp, View, type ViewStyle } from 'react-native';
import { VArrowSvg } from '../Icons';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../Logics/Theme/Theme';

/** The mark of rows that lead somewhere, at the right edge unless a style places it. */
export const createRightArrow = (
  style?: StyleProp<ViewStyle>,
  size = 24,
  color = getColor('$textTertiary'),
) => (
  <View style={style ?? styles.rowEnd}>
    <VArrowSvg rotate={-90} size={size} color={color} />
  </View>
);

const styles = EStyleSheetWrapper.create({
  rowEnd: { position: 'absolute', top: 0, bottom: 0, right: 10, justifyContent: 'center' },
});
