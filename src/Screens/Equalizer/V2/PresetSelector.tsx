import { useRef } from 'react';
import { View } from 'react-native';
import { AllowCircularButton } from '../../../Components/Buttons/AllowCircularButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { FittingText } from '../../../Components/FittingText';
import { testId } from '../../../Components/testId';
import { PulldownTriangleSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { spoken } from '../../../Localization/spoken';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../../Utils/log';
import { navigate } from '../../../Utils/navigation';
import { cancelEditingAlert } from './questions';

type Action = () => unknown;

interface Props {
  currentName: string;
  /** There are unsaved edits. */
  needSaveParam: boolean;
  /** False when they are still there. */
  resetEditing: () => Promise<boolean>;
  onPressPrev: Action;
  onPressNext: Action;
}

export const PRESET_SELECTOR_HEIGHT = 48;

/** The name of the current setting: it opens the library, and its arrows step through it. */
export function PresetSelector(props: Props) {
  const isRunning = useRef(false);

  async function runGuarded(action: Action): Promise<void> {
    if (isRunning.current) return;
    if (props.needSaveParam && !(await cancelEditingAlert())) return;
    isRunning.current = true;
    try {
      if (!props.needSaveParam || (await props.resetEditing())) await action();
    } catch (error) {
      logDebugError(error);
    } finally {
      isRunning.current = false;
    }
  }
  const guarded = (action: Action) => () => void runGuarded(action);

  return (
    <View style={styles.bar}>
      <AllowCircularButton
        arrowRotate={90}
        aria-label={spoken('previous')}
        onPress={guarded(props.onPressPrev)}
        testId={testId.equalizerPrev}
      />
      <PressableOpacity
        onPress={guarded(() => navigate('EqualizerLibrary'))}
        testID={testId.equalizerNameLabel}
        style={styles.label}
      >
        <FittingText style={styles.name}>{props.currentName}</FittingText>
        <PulldownTriangleSvg />
      </PressableOpacity>
      <AllowCircularButton
        arrowRotate={270}
        aria-label={messages.BU_22}
        onPress={guarded(props.onPressNext)}
        testId={testId.equalizerNext}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  bar: { height: PRESET_SELECTOR_HEIGHT, flexDirection: 'row', paddingHorizontal: 4 },
  label: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 10 },
  name: { flexShrink: 1, fontSize: 24, textAlign: 'center', color: '$textPrimary' },
});
