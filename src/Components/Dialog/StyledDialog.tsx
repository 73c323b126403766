import { type ReactElement, useEffect, useRef } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { SelectTextButton } from '../Buttons/SelectTextButton';
import { Layer } from '../Layers';
import { testId as testIds } from '../testId';
import { DialogContent, DialogMessage, DialogTitle } from './DialogContent';
import { DialogView } from './DialogView';

interface Props {
  /** The dialog never closes by itself: its owner does, mostly in a button's `onPress`. */
  visible: boolean;
  title: string;
  message?: string;
  /** Between the message and the buttons. */
  contents?: ReactElement | null;
  button?: ReadonlyArray<{
    title: string;
    /** 'positive' is the filled one. */
    type: string;
    isEnabled?: boolean;
    onPress: () => void;
    testId?: string;
  }>;
  dialogStyle?: StyleProp<ViewStyle>;
  testId?: string;
}

function Card({ visible, title, message, contents, button = [], dialogStyle, testId }: Props) {
  const dialog = useRef<DialogView>(null);
  useEffect(() => {
    if (visible) dialog.current?.show();
    else if (dialog.current?.isShowing()) dialog.current.dismiss();
  }, [visible]);
  return (
    <DialogView
      ref={dialog}
      isClosing={!visible}
      dialogStyle={[styles.card, dialogStyle]}
      dismissOnTouchOutside={false}
    >
      <DialogContent>
        {title !== '' && (
          <DialogTitle title={title} testId={testId} textStyle={[styles.text, styles.title]} />
        )}
        <DialogMessage message={message} textStyle={styles.text} namesDialog={title === ''} />
        {contents}
        {button.map(({ title: label, type, isEnabled, onPress, testId: ownId }, place) => (
          <SelectTextButton
            // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may have the same title
            key={`${label}${place}`}
            title={label}
            type={type}
            enabled={isEnabled}
            onPress={onPress}
            multipleButtonMargin
            placeInStack={place - (button.length - 1) / 2}
            testId={ownId ?? testIds.close}
          />
        ))}
      </DialogContent>
    </DialogView>
  );
}

/** The dialog that a screen owns, in the colours of the theme. */
export const StyledDialog = (props: Props) => (
  <Layer isOpen={props.visible}>
    <Card {...props} />
  </Layer>
);

const styles = EStyleSheetWrapper.create({
  card: { backgroundColor: '$surfacePrimary' },
  text: { color: '$textPrimary' },
  title: { textAlign: 'center' },
});
