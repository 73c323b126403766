import { type ReactNode, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { Pressable } from '../../Components/pressables';
import { Text } from '../../Components/Text';
import { whileHeld } from '../../Components/whileHeld';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

const LINES = 3;

interface Props {
  text: string;
  children: ReactNode;
  /** A finger lies on what it can move here: the children, or the text that scrolls. */
  onHeld: (isHeld: boolean) => void;
}

/** A text of three lines over its children; a longer one takes their place when it is tapped. */
export function ExpandableDescriptionFrame(props: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const [cutHeight, setCutHeight] = useState(0);
  const [wholeHeight, setWholeHeight] = useState(0);
  const isExpandable = isExpanded || (cutHeight > 0 && wholeHeight > cutHeight + 1);
  const held = whileHeld(props.onHeld);

  return (
    <View {...(isExpanded && held)} style={styles.frame}>
      <ScrollView scrollEnabled={isExpanded}>
        <Pressable
          role={isExpandable ? 'button' : undefined}
          aria-expanded={isExpandable ? isExpanded : undefined}
          disabled={!isExpandable}
          onPress={() => setExpanded(!isExpanded)}
          style={styles.block}
        >
          <Text
            numberOfLines={isExpanded ? undefined : LINES}
            onLayout={({ nativeEvent }) => isExpanded || setCutHeight(nativeEvent.layout.height)}
            style={styles.text}
          >
            {props.text}
          </Text>
        </Pressable>
      </ScrollView>
      {/* Not every platform tells the lines of a text that it has cut, so an unseen whole one is measured. */}
      <View aria-hidden style={[styles.block, styles.unseen]}>
        <Text
          onLayout={({ nativeEvent }) => setWholeHeight(nativeEvent.layout.height)}
          style={styles.text}
        >
          {props.text}
        </Text>
      </View>
      {!isExpanded && <View {...held}>{props.children}</View>}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  frame: { height: 110, overflow: 'hidden' },
  block: { paddingHorizontal: 20 },
  text: { fontSize: 13, lineHeight: 18, color: '$textSecondary' },
  unseen: { position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none' },
});
