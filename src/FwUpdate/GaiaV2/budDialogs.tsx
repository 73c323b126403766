/** The dialogs around the change from one bud to the other, and after both are updated. */
import { type ReactElement, useState } from 'react';
import { FwUpdateSelectButton } from '../../Components/Buttons/FwUpdateSelectButton';
import { DialogMessage } from '../../Components/Dialog/DialogContent';
import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import { openManual } from '../../Logics/SupportContents/deviceSupport';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { LocalImages } from '../../Utils/LocalImages';
import { isAndroid, isIosOver13 } from '../../Utils/Platform';
import { showUpdateCompleteDialogForEarbuds } from '../dialogs/completionDialogs';
import {
  askByContent,
  Busy,
  closeButton,
  GuidePicture,
  nextOrCancel,
  positive,
  showNote,
} from '../dialogs/dialogKit';
import { lines, texts } from '../dialogs/updateMessages';
import { BluetoothSettingsButton } from './DialogConnectionGuideContent';

/** True for Next. */
export const showInstruction = async (
  dialogId: number,
  message: string,
  contentView: ReactElement | null = null,
): Promise<boolean> => {
  const title = texts.MESSAGE_FW_UPDATE;
  const button = nextOrCancel();
  return (await showMessageDialog(dialogId, { title, message, contentView, button })) === 0;
};

/** Stays until the next dialog takes its place. */
export const showScanAndConnectingDialog = (dialogId: number) =>
  showMessageDialog(dialogId, {
    title: texts.MESSAGE_FW_UPDATE,
    message: texts.MESSAGE_CONNECTING,
    contentView: (
      <>
        <Busy below={40} />
        <DialogMessage message={texts.MESSAGE_CONNECTING_NOTE} />
      </>
    ),
  });

export const showLchIsLatestDialog = (dialogId: number) =>
  showMessageDialog(dialogId, {
    title: texts.MESSAGE_FW_UPDATE,
    message: texts.MESSAGE_L_FWUPDATE_LUN1_LATEST,
    button: [positive(texts.MESSAGE_NEXT)],
  });

export const showLun1UpdateCompleteDialog = (dialogId: number) =>
  showNote(dialogId, texts.MESSAGE_UPDATE_COMPLETE, texts.MESSAGE_FAILED_NOTE_TW);

/** That of DAR6, with the links to the FAQ and the manual. */
export const showUpdateCompleteDialog = (dialogId: number, modelInfo: DeviceModelInfo) =>
  showUpdateCompleteDialogForEarbuds(
    dialogId,
    () => openManual(modelInfo),
    texts.MESSAGE_FAILED_NOTE_TW,
  );

function SettingResetContentView({ onNext }: { onNext: () => void }) {
  const [wasInSettings, setWasInSettings] = useState(false);
  return (
    <>
      <BluetoothSettingsButton onPress={() => setWasInSettings(true)} />
      <FwUpdateSelectButton
        type="negative"
        title={texts.MESSAGE_NEXT}
        enabled={wasInSettings}
        noNeedMarginBottom
        onPress={onNext}
      />
    </>
  );
}

/** LUN1 must be reset after its update, and the phone must forget the names that its buds had. */
export async function showLun1CompleteProcedure(dialogId: number, name: string): Promise<void> {
  const title = texts.MESSAGE_FW_UPDATE;
  await showMessageDialog(dialogId, {
    title,
    message: texts.MESSAGE_DEVICE_RESET,
    contentView: <GuidePicture source={LocalImages.lun1_reset} height={150} />,
    button: [positive(texts.MESSAGE_NEXT)],
  });

  const pairings =
    isAndroid() || isIosOver13() ? texts.MESSAGE_RESET_SETTING : texts.MESSAGE_RESET_SETTING_IOS12;
  const message = `${pairings.replaceAll('DEVICE_NAME', () => name)}\n`;
  await askByContent(dialogId, { title, message }, (answer) => (
    <SettingResetContentView onNext={() => answer(0)} />
  ));

  await showMessageDialog(dialogId, {
    title: texts.MESSAGE_UPDATE_COMPLETE,
    contentView: (
      <>
        <DialogMessage
          message={texts.MESSAGE_LUN1_COMPLETE_NOTE_01}
          textStyle={{ textDecorationLine: 'underline' }}
        />
        <DialogMessage
          message={lines(
            texts.MESSAGE_LUN1_COMPLETE_NOTE_02,
            '',
            texts.MESSAGE_LUN1_COMPLETE_NOTE_03,
          )}
        />
      </>
    ),
    button: [closeButton()],
  });
}
