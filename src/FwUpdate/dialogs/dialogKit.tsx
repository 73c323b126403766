/** What the update's dialogs are made of. All answer the index of the pressed button, or -1. */
import type { ReactElement } from 'react';
import { ActivityIndicator, type ImageSourcePropType } from 'react-native';
import { FwUpdateSelectButton } from '../../Components/Buttons/FwUpdateSelectButton';
import { DialogImageContent } from '../../Components/Dialog/DialogContent';
import {
  type MessageDialogOptions,
  showMessageDialog,
} from '../../Components/Dialog/showMessageDialog';
import { useAppSize } from '../../Components/useAppSize';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import { texts } from './updateMessages';

export type Answer = (index: number) => void;

export const positive = (title: string) => ({ title, type: 'positive' }) as const;
export const negative = (title: string) => ({ title, type: 'negative' }) as const;

export const closeButton = () => positive(texts.MESSAGE_CLOSE);
export const nextOrCancel = () => [positive(texts.MESSAGE_NEXT), negative(texts.MESSAGE_CANCEL)];

/** A dialog whose only button closes it. */
export const showNote = (dialogId: number, title: string, message = '') =>
  showMessageDialog(dialogId, { title, message, button: [closeButton()] });

/** A dialog whose buttons and links stand in its content. */
export const askByContent = (
  dialogId: number,
  options: Pick<MessageDialogOptions, 'title' | 'message'>,
  content: (answer: Answer) => ReactElement,
): Promise<number> =>
  new Promise((answer, fail) => {
    const onDismiss = () => answer(-1);
    showMessageDialog(dialogId, { ...options, contentView: content(answer), onDismiss }).catch(
      fail,
    );
  });

/** Waits for its turn behind the dialogs of other flows. */
export async function acquireDialog(): Promise<number> {
  const host = AppScreen.modalDialogView;
  if (!host) throw new Error('The app has no screens for a dialog');
  return host.acquireDialogId();
}

/** Does nothing for an id that is no longer the current one. */
export const releaseDialog = async (dialogId: number): Promise<void> =>
  AppScreen.modalDialogView?.dismissAndRelease(dialogId);

export const Busy = ({
  size = 'small',
  below = 20,
}: {
  size?: 'small' | 'large';
  below?: number;
}) => <ActivityIndicator size={size} color="gray" style={{ marginBottom: below }} />;

interface PictureProps {
  caption?: string;
  source: ImageSourcePropType;
  height: number;
}

/** Smaller on a short screen, where the buttons below must stay in sight. */
export const GuidePicture = ({ caption, source, height }: PictureProps) => (
  <DialogImageContent
    {...(caption !== undefined && { title: caption })}
    source={source}
    imageStyle={{ width: '100%', height: Math.min(height, useAppSize().height / 4) }}
  />
);

interface ChoiceProps {
  title: string;
  enabled: boolean;
  testId?: string;
  onPress: Answer;
}

/** The button that goes on, 0, over Cancel, 1. */
export const GoOnOrCancel = ({ onPress, ...goOn }: ChoiceProps) => (
  <>
    <FwUpdateSelectButton
      {...goOn}
      type="positive"
      placeInStack={-0.5}
      onPress={() => onPress(0)}
    />
    <FwUpdateSelectButton
      type="negative"
      title={texts.MESSAGE_CANCEL}
      noNeedMarginBottom
      placeInStack={0.5}
      onPress={() => onPress(1)}
    />
  </>
);
