import { type Atom, getDefaultStore, useAtomValue } from 'jotai';
import { useRef } from 'react';
import { View } from 'react-native';
import { FittingText } from '../../../../Components/FittingText';
import { hapticFeedback } from '../../../../Components/hapticFeedback';
import { Pressable } from '../../../../Components/pressables';
import { announce } from '../../../../Components/screenReader';
import { Text } from '../../../../Components/Text';
import { alert_01 } from '../../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../../../Native/phone';
import { StepButton } from './StepButton';

const DOUBLE_TAP_MS = 200;
export const PARAM_EDITOR_HEIGHT = 84;

interface Props {
  title: string;
  /** As text. A cell, so that a drag on the graph draws the number and not the buttons. */
  valueState: Atom<string>;
  unit?: string;
  isClip?: boolean;
  /** `steps` is negative for the minus button. */
  onStep: (steps: number) => void;
  completeChangeParam: () => void;
  /** By a double tap on the value. */
  setGainZero?: () => void;
}

function Reading({ valueState, isClip }: Pick<Props, 'valueState' | 'isClip'>) {
  return (
    <Text numberOfLines={1} style={[styles.value, isClip && styles.clipping]}>
      {useAtomValue(valueState)}
    </Text>
  );
}

/** One value of the selected band over its minus and plus buttons. */
export function ParamEditor(props: Props) {
  const { title, valueState, unit, isClip, onStep, completeChangeParam, setGainZero } = props;
  const lastTap = useRef(0);

  function tapValue(): void {
    const now = phone().timers.now();
    const isDouble = now - lastTap.current < DOUBLE_TAP_MS;
    lastTap.current = now;
    if (!isDouble || !setGainZero) return;
    setGainZero();
    completeChangeParam();
    hapticFeedback();
  }

  function completeStep(): void {
    completeChangeParam();
    // A screen reader stays at the button.
    announce([getDefaultStore().get(valueState), unit].join(' '), true);
  }

  return (
    <View role="group" aria-label={title} style={styles.editor}>
      <FittingText style={styles.title}>{title}</FittingText>
      <Pressable onPress={tapValue} tabIndex={-1} style={styles.reading}>
        <Reading valueState={valueState} isClip={isClip} />
        {unit && <Text style={[styles.unit, isClip && styles.clipping]}>{unit}</Text>}
      </Pressable>
      <View style={styles.buttons}>
        <StepButton
          sign="−"
          title={title}
          onStep={(steps) => onStep(-steps)}
          onComplete={completeStep}
        />
        <StepButton sign="＋" title={title} onStep={onStep} onComplete={completeStep} />
      </View>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  editor: { flex: 1, height: PARAM_EDITOR_HEIGHT },
  title: { fontSize: 12, lineHeight: 16, textAlign: 'center', color: '$textTertiary' },
  reading: {
    height: 32,
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'center',
    gap: 3,
  },
  value: {
    flexShrink: 1,
    fontSize: 22,
    lineHeight: 28,
    fontVariant: ['tabular-nums'],
    color: '$textPrimary',
  },
  unit: { fontSize: 12, color: '$textPrimary' },
  clipping: { color: alert_01 },
  buttons: { flexDirection: 'row', gap: 4 },
});
