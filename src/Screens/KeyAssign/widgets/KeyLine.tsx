import { type StyleProp, View, type ViewStyle } from 'react-native';
import { FittingText } from '../../../Components/FittingText';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { KeyTypeId } from '../../../Models/KeyTypes';

const YELLOW = '#F8EA21';
const ORANGE = '#F38F1E';

/** As the pictures mark it. Only models with both kinds of key tell theirs; the others' is yellow. */
export const keyColor = (keyId?: KeyTypeId) => (keyId === KeyTypeId.Switch ? ORANGE : YELLOW);

interface Props {
  name: string;
  color?: string;
  style?: StyleProp<ViewStyle>;
}

/** A key's name behind the dot that marks it in the picture. */
export const KeyLine = ({ name, color = YELLOW, style }: Props) => (
  <View style={[styles.line, style]}>
    <View style={[styles.dot, { backgroundColor: color }]} />
    <FittingText style={styles.name}>{name}</FittingText>
  </View>
);

const styles = EStyleSheetWrapper.create({
  line: { minHeight: 40, flexDirection: 'row', alignItems: 'center', gap: 8 },
  dot: { width: 9, height: 9, borderRadius: 4.5 },
  name: { flexShrink: 1, fontSize: 14, fontWeight: '500', color: '$textPrimary' },
});
