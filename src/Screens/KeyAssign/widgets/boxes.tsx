import type { ReactNode } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** An item of a key's list, with the hairline below it. */
export const KeyObjectBox = ({
  hideLine,
  children,
}: {
  hideLine?: boolean;
  children: ReactNode;
}) => (
  <View style={styles.item}>
    {children}
    {!hideLine && <View style={styles.hairline} />}
  </View>
);

interface SelectedProps {
  /** Leads to the choice; without it the box only shows. */
  onPress?: () => void;
  /** The lighter form of the previews. */
  isCompact?: boolean;
  children: ReactNode;
}

/** Frames the function that the user has chosen. */
export function SelectedBox({ onPress, isCompact = false, children }: SelectedProps) {
  const Box = onPress ? PressableOpacity : View;
  return (
    <Box onPress={onPress} style={[styles.box, isCompact && styles.compact]}>
      <Text style={styles.label}>{messages.OP_43_01}</Text>
      {children}
    </Box>
  );
}

const styles = EStyleSheetWrapper.create({
  item: { paddingTop: 20 },
  hairline: { height: 0.5, marginTop: 20, opacity: 0.3, backgroundColor: '$componentSecondary' },
  box: {
    padding: 15,
    paddingTop: 8,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '$componentPrimary',
  },
  // Out by its own padding, so that its content stands in line with the rows around it.
  compact: {
    marginHorizontal: -8,
    marginBottom: 8,
    padding: 7,
    paddingTop: 5,
    paddingBottom: 0,
    borderColor: '$componentSecondary',
  },
  label: { alignSelf: 'flex-end', marginBottom: -4, fontSize: 12, color: '$textSecondary' },
});
