import { type ReactNode, useState } from 'react';
import { Animated, View } from 'react-native';
import { VArrowSvg } from '../Icons';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { outOfReach } from '../Navigation/outOfReach';
import { FittingText } from './FittingText';
import { ease, useMoving } from './layoutMotion';
import { Pressable } from './pressables';
import { TouchArea } from './TouchArea';

interface Props {
  title: string;
  /** Height of the open body. */
  contentSize: number;
  isCloseWhenInit?: boolean;
  /** Stays as it is, without a chevron. */
  disable?: boolean;
  children?: ReactNode;
}

/** A section that folds under its title. */
export function AccordionMenu({
  title,
  contentSize,
  isCloseWhenInit = false,
  disable = false,
  children,
}: Props) {
  const [isOpen, setOpen] = useState(!isCloseWhenInit);
  const height = useMoving(isOpen ? contentSize : 0, ease);
  return (
    <View style={styles.section}>
      <Pressable
        role="button"
        aria-expanded={isOpen}
        disabled={disable}
        onPress={() => setOpen(!isOpen)}
        style={styles.head}
      >
        <TouchArea height={HEAD_HEIGHT} />
        <FittingText style={styles.title}>{title}</FittingText>
        {!disable && <VArrowSvg rotate={isOpen ? 180 : 0} />}
      </Pressable>
      <Animated.View {...outOfReach(!isOpen)} style={[styles.body, { height }]}>
        {children}
      </Animated.View>
    </View>
  );
}

const HEAD_HEIGHT = 32;

const styles = EStyleSheetWrapper.create({
  section: { width: '100%' },
  head: {
    height: HEAD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
    backgroundColor: '$backgroundTertiary',
  },
  title: { flexShrink: 1, fontSize: 14, color: '$textPrimary' },
  body: { width: '100%', overflow: 'hidden' },
});
