import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { hapticFeedback } from '../hapticFeedback';
import { testId } from '../testId';
import { type DragListProps, HandleContext } from './dragging';

const HOLD_MS = 100;

export default function DragList({ rows, scrolls, onMove }: DragListProps) {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  const list = (
    <HandleContext value={Sortable.Handle}>
      <Sortable.Grid
        columns={1}
        data={rows}
        renderItem={({ item }) => item.content}
        scrollableRef={scrolls ? scrollView : undefined}
        customHandle
        dragActivationDelay={HOLD_MS}
        overDrag="vertical"
        enableActiveItemSnap={false}
        activeItemScale={1.02}
        activeItemShadowOpacity={0.3}
        inactiveItemOpacity={1}
        itemEntering={null}
        itemExiting={null}
        dimensionsAnimationType="worklet"
        onDragStart={() => hapticFeedback()}
        onDragEnd={({ fromIndex, toIndex }) => onMove(fromIndex, toIndex)}
      />
    </HandleContext>
  );
  if (!scrolls) return list;
  return (
    <Animated.ScrollView ref={scrollView} testID={testId.scrollView}>
      {list}
    </Animated.ScrollView>
  );
}
