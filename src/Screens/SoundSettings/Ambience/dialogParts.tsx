/** What the pages of the measurements' dialogs are made of. */

import type { ReactNode } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { Bullet } from '../../../Components/Bullet';
import { LiveText } from '../../../Components/LiveText';
import { Text } from '../../../Components/Text';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';

export const Column = ({ children }: { children: ReactNode }) => (
  <View style={styles.column}>{children}</View>
);

/** A screen reader says it when the page changes under its user. */
export const Statement = ({ children }: { children: string }) => (
  <LiveText style={[styles.text, styles.centred]}>{children}</LiveText>
);

export const Remark = ({ children }: { children: string }) => (
  <Text style={[styles.text, styles.remark]}>{children}</Text>
);

export const Point = (props: { sign?: ReactNode; children: string }) => (
  <Bullet {...props} textStyle={styles.text} />
);

export const Spinner = () => <ActivityIndicator size="small" color={getColor('$textSecondary')} />;

const styles = EStyleSheetWrapper.create({
  column: { width: '100%', alignItems: 'center', gap: 12 },
  text: { fontSize: 15, lineHeight: 21, color: '$textPrimary' },
  centred: { textAlign: 'center' },
  remark: { alignSelf: 'stretch', flexShrink: 1 },
});
