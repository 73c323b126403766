/** Rows that tell why a feature cannot do all of its work, and lead to where that is mended. */

import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { LinkButton } from './Buttons/LinkButton';
import { PressableOpacity } from './Buttons/PressableOpacity';
import { createRightArrow } from './createRightArrow';
import { Text } from './Text';

interface Props {
  icon: ReactNode;
  text: string;
  /** At the right end, in place of the arrow. */
  sign?: ReactNode;
  /** Without it the row only tells. */
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

export function NoticeRow({ icon, text, sign, onPress, style, testId }: Props) {
  const content = (
    <>
      {icon}
      <Text style={styles.text} testID={testId}>
        {text}
      </Text>
      {onPress && (sign ?? createRightArrow(styles.arrow))}
    </>
  );
  return onPress ? (
    <PressableOpacity style={[styles.row, style]} onPress={onPress}>
      {content}
    </PressableOpacity>
  ) : (
    <View style={[styles.row, style]}>{content}</View>
  );
}

export const FramedNoticeRow = (props: Omit<Props, 'style'>) => (
  <NoticeRow {...props} style={styles.frame} />
);

interface FrameProps {
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  children: ReactNode;
}

/** The frame of all that stands apart from the rows of a screen. */
export function Frame({ style, onPress, children }: FrameProps) {
  const Box = onPress ? PressableOpacity : View;
  return (
    <Box onPress={onPress} style={[styles.frame, style]}>
      {children}
    </Box>
  );
}

/** At the foot of a frame that leads somewhere. */
export const FrameLink = ({ title }: { title: string }) => (
  <View style={styles.way}>
    <Text style={styles.wayTitle}>{title}</Text>
    {createRightArrow(styles.arrow, 20)}
  </View>
);

interface LinkedProps {
  icon?: ReactNode;
  text: string;
  link: string;
  onPress: () => void;
}

export const NoticeWithLink = ({ icon, text, link, onPress }: LinkedProps) => (
  <Frame style={styles.aboveLink}>
    <View style={styles.line}>
      {icon}
      <Text style={styles.text}>{text}</Text>
    </View>
    <LinkButton title={link} onPress={onPress} align="right" />
  </Frame>
);

const styles = EStyleSheetWrapper.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  frame: {
    marginHorizontal: 20,
    marginVertical: 16,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '$surfaceSecondary',
  },
  // The link brings room of its own.
  aboveLink: { paddingBottom: 0 },
  line: { flexDirection: 'row', gap: 12 },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: '$textPrimary' },
  way: { flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  wayTitle: { fontSize: 13, color: '$textSecondary' },
  arrow: { marginRight: -8 },
});
