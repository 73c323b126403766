import { memo, type ReactNode, useEffect, useMemo, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressableOpacity } from './Buttons/PressableOpacity';
import { onNativeDriver } from './nativeDriver';
import { TouchArea } from './TouchArea';
import { useAppSize } from './useAppSize';

export interface OptionItem<Id extends number> {
  id: Id;
  item: ReactNode;
  /** What a screen reader says where the item is a picture. */
  name?: string;
}

interface Props<Id extends number> {
  optionItems: readonly OptionItem<Id>[];
  currentOptionId: number;
  onChangeOptionId: (id: Id) => void;
  baseStyle?: StyleProp<ViewStyle>;
  baseWidth?: number;
  baseHeight?: number;
  highlightStyle?: StyleProp<ViewStyle>;
  highlightWidth?: number;
  /** Of the names that stand under the bar and are touched like what they name. */
  captionHeight?: number;
  /** The highlight's style may draw a border. */
  enableSelectedBorder?: boolean;
  testId?: Readonly<Partial<Record<number, string>>>;
}

interface SegmentProps<Id extends number> {
  option: OptionItem<Id>;
  isChosen: boolean;
  onChoose: (id: Id) => void;
  height: number;
  captionHeight: number | undefined;
  testId: string | undefined;
}

function Choice<Id extends number>({
  option,
  isChosen,
  onChoose,
  height,
  captionHeight = 0,
  testId,
}: SegmentProps<Id>) {
  const content = useMemo(
    () => (
      <>
        <TouchArea height={height - captionHeight} shift={captionHeight / 2} />
        {option.item}
      </>
    ),
    [height, captionHeight, option],
  );
  const choose = () => {
    if (!isChosen) onChoose(option.id);
  };
  return (
    <PressableOpacity
      role="radio"
      aria-label={option.name}
      aria-checked={isChosen}
      testID={testId}
      onPress={choose}
      style={styles.segment}
    >
      {content}
    </PressableOpacity>
  );
}
const Segment = memo(Choice) as typeof Choice;

/** Segments side by side, with a highlight that slides to the chosen one. */
export function OptionSlider<Id extends number>(props: Props<Id>) {
  const { width: appWidth } = useAppSize();
  const {
    optionItems,
    currentOptionId,
    baseWidth = appWidth - 40,
    baseHeight = 30,
    highlightWidth = 0,
  } = props;
  const segment = baseWidth / optionItems.length;
  const index = optionItems.findIndex(({ id }) => id === currentOptionId);
  const [left] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (index < 0) return;
    const toValue = (index + 0.5) * segment - highlightWidth / 2;
    Animated.timing(left, { toValue, duration: 200, ...onNativeDriver }).start();
  }, [index, segment, highlightWidth, left]);

  const shape = { height: baseHeight, borderRadius: baseHeight / 2 };
  return (
    <View role="radiogroup" style={[styles.bar, shape, { width: baseWidth }, props.baseStyle]}>
      <Animated.View
        style={[
          styles.highlight,
          shape,
          { width: highlightWidth, transform: [{ translateX: left }] },
          props.highlightStyle,
          !props.enableSelectedBorder && styles.borderless,
        ]}
      />
      {optionItems.map((option) => (
        <Segment
          key={option.id}
          option={option}
          isChosen={option.id === currentOptionId}
          onChoose={props.onChangeOptionId}
          height={baseHeight}
          captionHeight={props.captionHeight}
          testId={props.testId?.[option.id]}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row' },
  highlight: { position: 'absolute', left: 0, top: 0 },
  borderless: { borderWidth: 0 },
  segment: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
