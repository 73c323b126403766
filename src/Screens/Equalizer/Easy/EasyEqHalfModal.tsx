import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { HalfModal } from '../../../Components/HalfModal/HalfModal';
import { KnobType } from '../../../Components/HalfModal/Knob';
import { useAppSize } from '../../../Components/useAppSize';
import { spoken } from '../../../Localization/spoken';
import { logDebug } from '../../../Utils/log';
import { HalfModalLayout, layoutAfterDrag, useSheetHeights } from './sheetLayout';

const { minimum, half, maximum } = HalfModalLayout;

interface Props {
  currentLayout: HalfModalLayout;
  dismiss: boolean;
  minimumContent: ReactNode;
  maxContent: ReactNode;
  backgroundImage?: string;
  onChangeLayout: (layout: HalfModalLayout) => void;
  onStartMove?: () => void;
  onEndMove?: () => void;
}

const PICTURE_OPACITY = 0.15;

const between = (value: number, from: number, to: number) =>
  Math.max(0, Math.min(1, (value - from) / (to - from)));

/** A sheet with three positions; its two contents fade into each other under the finger. */
export function EasyEqHalfModal(props: Props) {
  const { currentLayout, onChangeLayout } = props;
  const { height_body: body } = useAppSize();
  const heights = useSheetHeights();
  const resting = heights[currentLayout];
  const [dragged, setDragged] = useState<number | null>(null);

  function opacities() {
    if (dragged === null) {
      return {
        small: Number(currentLayout === minimum),
        picture: Number(currentLayout === maximum),
      };
    }
    return {
      small: dragged < body / 4 ? 1 : between(dragged, heights[half], heights[minimum]),
      picture: between(dragged, (body * 3) / 4, body),
    };
  }
  const { small, picture } = opacities();

  function release(delta: number, velocity: number): void {
    logDebug(`EasyEqHalfModal: velocity ${velocity}`);
    setDragged(null);
    onChangeLayout(layoutAfterDrag(currentLayout, (resting + delta) / body, velocity));
    props.onEndMove?.();
  }

  // Both stay while a finger drags: a touch ends with the view that it began on.
  const layer = (opacity: number, content: ReactNode) =>
    (opacity > 0 || dragged !== null) && <View style={[styles.layer, { opacity }]}>{content}</View>;

  return (
    <HalfModal
      aria-label={spoken(currentLayout === maximum ? 'hide' : 'show')}
      height={resting}
      isShow={!props.dismiss}
      backgroundImage={props.backgroundImage}
      backgroundImageOpacity={picture * PICTURE_OPACITY}
      handleKnobType={currentLayout === maximum ? KnobType.flat : KnobType.pullingUp}
      onPressHandle={() => onChangeLayout(currentLayout === half ? maximum : half)}
      onStartMove={props.onStartMove}
      onMove={(delta) => setDragged(resting + delta)}
      onEndMove={release}
    >
      {layer(small, props.minimumContent)}
      {layer(1 - small, props.maxContent)}
    </HalfModal>
  );
}

const styles = StyleSheet.create({ layer: { position: 'absolute', top: 0, left: 0, right: 0 } });
