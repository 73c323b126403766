import type { ReactElement, ReactNode } from 'react';
import { FwUpdateSelectButton } from '../../Components/Buttons/FwUpdateSelectButton';
import { DialogContent, DialogMessage, DialogTitle } from '../../Components/Dialog/DialogContent';
import { DialogPage, hostOf } from '../../Components/Dialog/drawDialog';
import { platformEula } from '../../Content/Legal/LegalTexts';
import { language } from '../../Localization/messages';
import { APP_TITLE } from '../../Utils/Constants';
import { LocalImages } from '../../Utils/LocalImages';
import { logDebug } from '../../Utils/log';
import { AgreeBox, SmallPrint } from '../dialogs/agreementDialogs';
import { GoOnOrCancel, GuidePicture } from '../dialogs/dialogKit';
import { FwUpdateProgressDialog } from '../dialogs/FwUpdateProgressDialog';
import { keepLit, unawaited } from '../run/commonSteps';
import { v1Texts as texts } from './v1Messages';

export type DialogContentType =
  | 'UPDATE_NOTES'
  | 'UPDATE_EULA'
  | 'UPDATE_PROGRESS'
  | 'UPDATE_NOTE_STV1'
  | 'UPDATE_COMPLETE_AND_NOTE'
  | 'UPDATE_COMPLETE_AND_NOTE_TW'
  | 'UPDATE_INVALID_BOOT_MODE_GUIDE'
  | 'UPDATE_INVALID_BOOT_MODE_REBOOT'
  | 'UPDATE_ERROR'
  | 'UPDATE_CANCELED_NOTE'
  | 'UPDATE_LOW_BATTERY';

/** Who can bring the device back: the app, its charging case, or a computer. */
export type ErrorMessageType =
  'ERROR_REBOOTABLE' | 'ERROR_NOT_REBOOTABLE_TWS' | 'ERROR_NOT_REBOOTABLE';

interface State {
  contentType: DialogContentType;
  progress: number;
  progressMessage: string;
  progressCancelable: boolean;
  errorMessageType: ErrorMessageType;
  errorDetail: string;
  isAgreed: boolean;
}

/** A content with one button. */
interface Note {
  title?: string;
  paragraphs: string[];
  picture?: ReactNode;
  button?: string;
}

type NoteType = Exclude<DialogContentType, 'UPDATE_NOTES' | 'UPDATE_EULA' | 'UPDATE_PROGRESS'>;

const ERROR_NOTES = {
  ERROR_REBOOTABLE: 'MESSAGE_FAILED_NOTE_REBOOTABLE',
  ERROR_NOT_REBOOTABLE_TWS: 'MESSAGE_FAILED_NOTE_TW',
  ERROR_NOT_REBOOTABLE: 'MESSAGE_FAILED_NOTE_NOT_REBOOTABLE',
} as const;

const notes: Record<NoteType, (state: State) => Note> = {
  UPDATE_NOTE_STV1: () => ({
    paragraphs: [texts.MESSAGE_STV1_REBOOT_NOTE],
    picture: <GuidePicture source={LocalImages.update_reboot_stv1} height={180} />,
    button: texts.MESSAGE_REBOOT,
  }),
  UPDATE_COMPLETE_AND_NOTE: () => ({ paragraphs: [texts.MESSAGE_FINISH_NOTE_NOT_REBOOTABLE] }),
  UPDATE_COMPLETE_AND_NOTE_TW: () => ({
    title: texts.MESSAGE_COMPLETE_UPDATE,
    paragraphs: [texts.MESSAGE_FINISH_NOTE_NOT_REBOOTABLE_TW],
  }),
  UPDATE_INVALID_BOOT_MODE_GUIDE: () => ({
    paragraphs: [texts.MESSAGE_INVALID_BOOT_MODE, texts.MESSAGE_FINISH_NOTE_NOT_REBOOTABLE],
  }),
  UPDATE_INVALID_BOOT_MODE_REBOOT: () => ({
    paragraphs: [texts.MESSAGE_INVALID_BOOT_MODE, texts.MESSAGE_FAILED_NOTE_REBOOTABLE],
    button: texts.MESSAGE_REBOOT,
  }),
  UPDATE_ERROR: ({ errorMessageType, errorDetail }) => ({
    title: texts.MESSAGE_UPDATE_FAILED,
    paragraphs: [texts[ERROR_NOTES[errorMessageType]], errorDetail],
    ...(errorMessageType === 'ERROR_REBOOTABLE' && { button: texts.MESSAGE_REBOOT }),
  }),
  UPDATE_CANCELED_NOTE: () => ({ paragraphs: [texts.MESSAGE_CANCELED_NOT_REBOOTABLE] }),
  UPDATE_LOW_BATTERY: () => ({
    title: texts.MESSAGE_UPDATE_FAILED,
    paragraphs: [texts.MESSAGE_LOW_BATTERY],
  }),
};

/** The one dialog of an older-style run, which its sequence switches from step to step. */
export class UpgradeDialogView {
  private state: State = {
    contentType: 'UPDATE_NOTES',
    progress: 0,
    progressMessage: texts.MESSAGE_PREPARING,
    progressCancelable: false,
    errorMessageType: 'ERROR_NOT_REBOOTABLE',
    errorDetail: '',
    isAgreed: false,
  };

  private readonly page: DialogPage;
  private pendingAnswer: ((answer: boolean) => void) | undefined;
  private isGone = false;

  constructor(dialogId: number) {
    this.page = new DialogPage(dialogId);
    // Released from outside, the dialog answers as Cancel does.
    hostOf(dialogId).setOnDismissCallback(dialogId, () => {
      this.isGone = true;
      this.pendingAnswer?.(false);
    });
  }

  /** Whoever still waits for the content before gets true. */
  showWithResult(contentType: DialogContentType): Promise<boolean> {
    if (this.isGone) return Promise.resolve(false);
    keepLit(contentType === 'UPDATE_PROGRESS');
    this.change({ contentType });
    this.pendingAnswer?.(true);
    return new Promise((answer) => {
      this.pendingAnswer = answer;
    });
  }

  setProgress = (progress: number) => this.change({ progress });
  setProgressMessage = (progressMessage: string) => this.change({ progressMessage });
  setProgressCancelable = (progressCancelable: boolean) => this.change({ progressCancelable });
  setErrorMessage = (errorMessageType: ErrorMessageType, errorDetail = '') =>
    this.change({ errorMessageType, errorDetail });

  private change(change: Partial<State>): void {
    this.state = { ...this.state, ...change };
    if (!this.isGone) unawaited(this.page.draw(this.render()));
  }

  private onButtonPress(answer: boolean): void {
    if (!this.pendingAnswer) logDebug('dialogButtonResolver is null');
    this.pendingAnswer?.(answer);
    this.pendingAnswer = undefined;
  }

  private renderTerms(isEula: boolean) {
    const { isAgreed } = this.state;
    const toggle = () => this.change({ isAgreed: !isAgreed });
    return (
      <DialogContent>
        <DialogTitle title={texts.MESSAGE_FW_UPDATE} />
        <DialogMessage message={APP_TITLE} />
        <SmallPrint text={isEula ? platformEula.data[language] : texts.MESSAGE_UPDATE_NOTES} />
        {isEula && <AgreeBox checked={isAgreed} onPress={toggle} />}
        <GoOnOrCancel
          title={isEula ? texts.MESSAGE_START : texts.MESSAGE_NEXT}
          enabled={!isEula || isAgreed}
          onPress={(index) => this.onButtonPress(index === 0)}
        />
      </DialogContent>
    );
  }

  private renderNote({ title, paragraphs, picture, button }: Note) {
    return (
      <DialogContent>
        <DialogTitle title={title ?? texts.MESSAGE_FW_UPDATE} />
        {paragraphs.map((paragraph) => (
          <DialogMessage key={paragraph} message={paragraph} />
        ))}
        {picture}
        <FwUpdateSelectButton
          type="positive"
          title={button ?? texts.MESSAGE_CLOSE}
          noNeedMarginBottom
          onPress={() => this.onButtonPress(true)}
        />
      </DialogContent>
    );
  }

  private render(): ReactElement {
    const { contentType, progress, progressMessage, progressCancelable } = this.state;
    if (contentType === 'UPDATE_NOTES' || contentType === 'UPDATE_EULA') {
      return this.renderTerms(contentType === 'UPDATE_EULA');
    }
    if (contentType !== 'UPDATE_PROGRESS') return this.renderNote(notes[contentType](this.state));
    return (
      <FwUpdateProgressDialog
        message={progressMessage}
        progress={progress}
        enableIndicator={!progressCancelable}
        cancelable={progressCancelable}
        onCanceled={() => this.onButtonPress(false)}
      />
    );
  }
}
