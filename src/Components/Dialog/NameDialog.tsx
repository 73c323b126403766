import { type ReactElement, useEffect, useState } from 'react';
import { TextInput, View } from 'react-native';
import { messages } from '../../Localization/messages';
import { alert_01 } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { LiveText } from '../LiveText';
import { MAX_NAME_LENGTH, useNameInput } from '../nameInput';
import { testId } from '../testId';
import { StyledDialog } from './StyledDialog';

export interface NameDialogProps {
  visible: boolean;
  /** What the field begins with. */
  inputPreText: string;
  /** The name as it was typed, blanks included. */
  onPressSave: (name: string) => void;
  onPressCancel: () => void;
}

interface Props extends NameDialogProps {
  title: string;
  autoFocus?: boolean;
  /** The buttons wait until the user has finished typing. */
  waitsForKeyboard?: boolean;
  preview?: ReactElement;
}

/** Asks for a name that a device will store. */
export function NameDialog(props: Props) {
  const { visible, title, inputPreText, preview } = props;
  const [text, setText] = useState(inputPreText);
  useEffect(() => setText(inputPreText), [inputPreText]);
  const { field, isActive, isTooLong, isKeyboardUp, end } = useNameInput(text, setText);
  const isWaiting = props.waitsForKeyboard && isActive;

  function cancel(): void {
    props.onPressCancel();
    setText(inputPreText);
    end();
  }

  return (
    <StyledDialog
      visible={visible}
      title={title}
      dialogStyle={isKeyboardUp && styles.raised}
      contents={
        <>
          <TextInput
            {...field}
            aria-label={title}
            autoFocus={props.autoFocus}
            // One more than is taken, so that the notice can tell why it is not.
            maxLength={MAX_NAME_LENGTH + 1}
            style={[styles.field, isTooLong && styles.refused]}
          />
          <View style={styles.noticeRow}>
            {isTooLong && (
              <LiveText role="alert" style={styles.notice}>
                {messages.ME_144}
              </LiveText>
            )}
          </View>
          {preview && <View style={styles.preview}>{preview}</View>}
        </>
      }
      button={[
        {
          title: messages.BU_30,
          type: 'positive',
          isEnabled: text.trim() !== '' && !isWaiting,
          onPress: () => props.onPressSave(text),
          testId: testId.equalizerSaveInDialog,
        },
        {
          title: messages.Button_Cancel,
          type: 'negative',
          isEnabled: !isWaiting,
          onPress: cancel,
          testId: testId.equalizerEditNameCancel,
        },
      ]}
    />
  );
}

const styles = EStyleSheetWrapper.create({
  raised: { marginTop: 50, marginBottom: 'auto' },
  field: {
    width: 240,
    minHeight: 48,
    paddingHorizontal: 2,
    fontSize: 16,
    color: '$textPrimary',
    borderBottomWidth: 1,
    borderColor: '$textPrimary',
  },
  refused: { borderColor: alert_01 },
  noticeRow: { width: 240, height: 30, paddingTop: 4 },
  notice: { fontSize: 12, color: alert_01 },
  preview: { marginTop: -12, marginBottom: 24 },
});
