/** What the pages of the measurements' dialogs are made of. */
import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Text } from '../../../Components/Text';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';

export const Column = ({ children }: { children: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

/** A screen reader says it when the page changes under its user. */
export const Statement = ({ children }: { children: string }) => (
  <Text aria-live="polite" style={[styles.text, styles.centred]}>
    {children}
  </Text>
);

export const Remark = ({ children }: { children: string }) => (
  <Text style={[styles.text, styles.remark]}>{children}</Text>
);

/** A remark beside a dot, or beside a sign of its own. */
export const Bullet = ({ sign, children }: { sign?: ReactNode; children: string }) => (
  <View style={styles.bullet}>
    <View style={styles.sign}>{sign ?? <Text style={styles.text}>・</Text>}</View>
    <Remark>{children}</Remark>
  </View>
);

export const Spinner = () => <ActivityIndicator size="small" color={getColor('$textSecondary')} />;

const styles = EStyleSheetWrapper.create({
  column: { width: '100%', alignItems: 'center', gap: 12 },
  text: { fontSize: 15, lineHeight: 21, color: '$textPrimary' },
  centred: { textAlign: 'center' },
  remark: { alignSelf: 'stretch', flexShrink: 1 },
  bullet: { alignSelf: 'stretch', flexDirection: 'row', gap: 4 },
  sign: { width: 21, alignItems: 'center' },
});
