/** What the developer screens are made of. */

import type { ComponentProps, ReactNode } from 'react';
import {
  ScrollView,
  type StyleProp,
  TextInput,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { FunctionTextButton } from '../../Components/Buttons/FunctionTextButton';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { Text } from '../../Components/Text';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';

/** For actions whose failure only the log hears of. */
export const quietly = (action: () => unknown) => (): void => {
  const run = async () => action();
  run().catch(logDebugError);
};

interface Content {
  children: ReactNode;
}

export const Block = ({ style, children }: Content & { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.block, style]}>{children}</View>
);

export const Row = ({ children }: Content) => <View style={styles.row}>{children}</View>;

export const Heading = ({ children }: Content) => (
  <Text role="heading" style={styles.heading}>
    {children}
  </Text>
);

export const Line = ({ style, children }: Content & { style?: StyleProp<TextStyle> }) => (
  <Text selectable style={[styles.line, style]}>
    {children}
  </Text>
);

export const Note = ({ children }: Content) => <Text style={styles.note}>{children}</Text>;

/** A frame of a fixed height whose content scrolls. */
export const Box = ({ height, children }: Content & { height: number }) => (
  <View style={[styles.frame, { height }]}>
    <ScrollView
      nestedScrollEnabled
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.boxContent}
    >
      {children}
    </ScrollView>
  </View>
);

/** Takes letters and digits as they are typed, without suggestions. */
export const HexField = ({ style, ...props }: ComponentProps<typeof TextInput>) => (
  <TextInput
    keyboardType={isAndroid() ? 'visible-password' : 'ascii-capable'}
    autoCapitalize="none"
    autoCorrect={false}
    allowFontScaling={false}
    returnKeyType="done"
    style={[styles.frame, styles.field, style]}
    {...props}
  />
);

interface Action {
  title: string;
  onPress: () => unknown;
}

export const ActionButton = ({
  onPress,
  ...props
}: Action & ComponentProps<typeof FunctionTextButton>) => (
  <FunctionTextButton type="secondary" height={40} onPress={quietly(onPress)} {...props} />
);

/** An underlined text at the right, or in the middle where it ends a block. */
export const TextLink = ({ title, onPress, isCentred }: Action & { isCentred?: boolean }) => (
  <LinkButton title={title} align={isCentred ? 'center' : 'right'} onPress={quietly(onPress)} />
);

const styles = EStyleSheetWrapper.create({
  block: { gap: 8, paddingHorizontal: 20, paddingVertical: 16 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 16 },
  heading: { fontSize: 16, fontWeight: 'bold', color: '$textPrimary' },
  line: { fontSize: 14, lineHeight: 20, fontVariant: ['tabular-nums'], color: '$textPrimary' },
  note: { fontSize: 12, lineHeight: 16, color: '$textSecondary' },
  frame: { borderWidth: 1, borderRadius: 6, borderColor: '$textSecondary' },
  boxContent: { padding: 10 },
  field: { height: 48, fontSize: 18, textAlign: 'center', color: '$textPrimary' },
});
