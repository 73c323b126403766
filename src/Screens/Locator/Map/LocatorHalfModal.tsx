import { type ReactNode, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider } from '../../../Components/Divider';
import { HalfModal } from '../../../Components/HalfModal/HalfModal';
import { KnobType } from '../../../Components/HalfModal/Knob';
import { logDebug } from '../../../Utils/log';

export const FULL_HEIGHT = 215;
const SMALL_HEIGHT = 120;
const SWITCH_POINT = FULL_HEIGHT * 0.75;

/** Rests at one of two heights above the phone's own bar. */
export function LocatorHalfModal(props: { minimumContent: ReactNode; moreContent: ReactNode }) {
  const { bottom } = useSafeAreaInsets();
  const [settled, setSettled] = useState(FULL_HEIGHT);
  const [isFull, setFull] = useState(true);
  const reachesFull = (distance: number) => settled + distance > SWITCH_POINT;
  return (
    <HalfModal
      isShow
      height={settled + bottom}
      upperLimit={FULL_HEIGHT + bottom}
      handleKnobType={settled === FULL_HEIGHT ? KnobType.flat : KnobType.pullingUp}
      onMove={(distance) => setFull(reachesFull(distance))}
      onEndMove={(distance, speed) => {
        logDebug(`LocatorHalfModal: onEndMove ${distance} ${speed}`);
        setFull(reachesFull(distance));
        setSettled(reachesFull(distance) ? FULL_HEIGHT : SMALL_HEIGHT);
      }}
    >
      {props.minimumContent}
      {isFull && <Divider />}
      {isFull && props.moreContent}
    </HalfModal>
  );
}
