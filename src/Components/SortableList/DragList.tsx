import { useEffect } from 'react';
import Animated, { useAnimatedRef } from 'react-native-reanimated';
import Sortable from 'react-native-sortables';
import { hapticFeedback } from '../hapticFeedback';
import { testId } from '../testId';
import { type DragListProps, GripContext, HandleContext } from './dragging';
import { Grip } from './Grip';
import { holdMs, liftAtOnce, slack } from './haste';

export default function DragList({ rows, scrolls, onMove }: DragListProps) {
  const scrollView = useAnimatedRef<Animated.ScrollView>();
  // The screen may go while a finger is on a sign, which then hears of no end.
  useEffect(() => () => liftAtOnce(false), []);
  const list = (
    <HandleContext value={Sortable.Handle}>
      <GripContext value={Grip}>
        <Sortable.Grid
          columns={1}
          data={rows}
          renderItem={({ item }) => item.content}
          scrollableRef={scrolls ? scrollView : undefined}
          customHandle
          dragActivationDelay={holdMs}
          dragActivationFailOffset={slack}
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
      </GripContext>
    </HandleContext>
  );
  if (!scrolls) return list;
  return (
    <Animated.ScrollView ref={scrollView} testID={testId.scrollView}>
      {list}
    </Animated.ScrollView>
  );
}
