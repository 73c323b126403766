import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../../Components/createRightArrow';
import { Text } from '../../../Components/Text';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  name: string;
  value?: string;
  icon?: ReactNode;
  onPress?: () => void;
  /** A row that leads nowhere just now answers a press, but has no arrow. */
  isBlocked?: boolean;
}

/** A fact about the product, or the way to the screen that changes it. */
export function InfoRow({ name, value, icon, onPress, isBlocked = false }: Props) {
  const content = (
    <>
      <View style={styles.icon}>{icon}</View>
      <Text style={styles.name}>{name}</Text>
      {value !== undefined && <Text style={styles.value}>{value}</Text>}
      {onPress && !isBlocked && createRightArrow(styles.arrow)}
    </>
  );
  if (!onPress) return <View style={styles.row}>{content}</View>;
  return (
    <PressableOpacity style={styles.row} onPress={onPress}>
      {content}
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingRight: 20,
  },
  icon: { width: 52, paddingLeft: 4 },
  name: { flexGrow: 1, flexShrink: 1, marginRight: 12, fontSize: 15, color: '$textPrimary' },
  value: {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 21,
    textAlign: 'right',
    fontVariant: ['tabular-nums'],
    color: '$textSecondary',
  },
  arrow: { marginLeft: 2, marginRight: -8 },
});
