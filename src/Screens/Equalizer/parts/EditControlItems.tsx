import type { ReactElement } from 'react';
import { View } from 'react-native';
import { SpringButton } from '../../../Components/Buttons/SpringButton';
import { FittingText } from '../../../Components/FittingText';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import { UndoRedoSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { spoken } from '../../../Localization/spoken';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor, isDark } from '../../../Logics/Theme/Theme';

type Action = () => Promise<unknown>;

interface Props {
  enableReset: boolean;
  enableUndo: boolean;
  enableRedo: boolean;
  onReset: Action;
  onUndo: Action;
  onRedo: Action;
}

export const EDIT_CONTROL_HEIGHT = 44;

interface ControlProps {
  name: string;
  width?: number;
  isEnabled: boolean;
  action: Action;
  children: ReactElement;
}

const Control = ({ name, width = 32, isEnabled, action, children }: ControlProps) => (
  <SpringButton
    aria-label={name}
    width={width}
    height={32}
    backgroundColor={getColor('$backgroundPrimary')}
    borderColor={getColor(isDark() ? '$textPrimary' : '$backgroundPrimary')}
    textColor={getColor('$textPrimary')}
    dropShadow={!isDark()}
    disable={!isEnabled}
    innerItem={children}
    onPress={() => {
      hapticFeedback();
      action().catch(showSettingErrorPopup);
    }}
  />
);

/** Reset, undo and redo under an editor. */
export const EditControlItems = (props: Props) => (
  <View style={styles.bar}>
    <Control name={messages.BU_29} width={92} isEnabled={props.enableReset} action={props.onReset}>
      <FittingText style={styles.reset}>{messages.BU_29}</FittingText>
    </Control>
    <View style={styles.history}>
      <Control name={spoken('undo')} isEnabled={props.enableUndo} action={props.onUndo}>
        <UndoRedoSvg type="undo" />
      </Control>
      <Control name={spoken('redo')} isEnabled={props.enableRedo} action={props.onRedo}>
        <UndoRedoSvg type="redo" />
      </Control>
    </View>
  </View>
);

const styles = EStyleSheetWrapper.create({
  bar: {
    // Over the caption below, into which its buttons' touch areas reach.
    zIndex: 1,
    height: EDIT_CONTROL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  history: { flexDirection: 'row', gap: 24 },
  reset: { maxWidth: 80, fontSize: 13, color: '$textPrimary' },
});
