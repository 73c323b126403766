import { useEffect, useRef } from 'react';
import { PressableOpacity } from '../../../../Components/Buttons/PressableOpacity';
import { hapticFeedback } from '../../../../Components/hapticFeedback';
import { Text } from '../../../../Components/Text';
import { TouchArea } from '../../../../Components/TouchArea';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../../../Native/phone';

const SLOW = { everyMs: 130, steps: 1 };
const FAST = { everyMs: 240, steps: 2 };
const SLOW_REPEATS = 8;

interface Props {
  sign: string;
  /** Of the value, for screen readers. */
  title: string;
  onStep: (steps: number) => void;
  /** The press is over. */
  onComplete: () => void;
}

/** One step for a tap; held, it repeats, and takes double steps after a while. */
export function StepButton({ sign, title, onStep, onComplete }: Props) {
  const timer = useRef<number>(undefined);
  const latestStep = useRef(onStep);
  latestStep.current = onStep;
  useEffect(() => () => phone().timers.clearTimeout(timer.current), []);

  function step(steps: number): void {
    hapticFeedback();
    latestStep.current(steps);
  }

  function repeat(count: number): void {
    const { everyMs, steps } = count < SLOW_REPEATS ? SLOW : FAST;
    timer.current = phone().timers.setTimeout(() => {
      step(steps);
      repeat(count + 1);
    }, everyMs);
  }

  function release(): void {
    if (timer.current === undefined) return;
    phone().timers.clearTimeout(timer.current);
    timer.current = undefined;
    onComplete();
  }

  return (
    <PressableOpacity
      aria-label={`${title} ${sign}`}
      onPress={() => {
        step(1);
        onComplete();
      }}
      onLongPress={() => repeat(0)}
      onPressOut={release}
      style={styles.button}
    >
      <TouchArea width={40} height={32} />
      <Text style={styles.sign}>{sign}</Text>
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  button: {
    flex: 1,
    height: 32,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '$backgroundSecondary',
  },
  sign: { fontSize: 18, lineHeight: 22, color: '$textPrimary' },
});
