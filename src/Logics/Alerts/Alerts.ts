import { messages } from '../../Localization/messages';
import type { AlertButton, AlertOptions } from '../../Native/facilities/Alerts';
import { nativeModule, phone } from '../../Native/phone';
import { isValidString } from '../../Utils/Converters';
import { logDebugError } from '../../Utils/log';
import { showSystemAlert } from '../../Utils/systemAlert';
import { linkCheck } from '../ConnectedDevice/ConnectedDevice';
import { alertOf } from './askToChoose';
import type { ModalDialogHost } from './ModalDialogHost';

/** False when the phone refuses, as it may without a screen while a background task runs. */
function present(
  title: string,
  message: string,
  buttons: AlertButton[],
  options?: AlertOptions,
): boolean {
  try {
    showSystemAlert(title, message, buttons, options);
    return true;
  } catch (error) {
    logDebugError(error);
    return false;
  }
}

// Alerts of which each kind shows at most once at a time; further requests are dropped

const showing = new Set<string>();

export function askOnce(
  kind: string,
  title: string,
  message: string,
  buttons: readonly AlertButton[],
): void {
  if (showing.has(kind)) return;
  const closed = () => {
    showing.delete(kind);
  };
  const closing = buttons.map((button) => ({
    ...button,
    onPress() {
      closed();
      button.onPress?.();
    },
  }));
  const shown = present(title, message, closing, { cancelable: false, onDismiss: closed });
  // Only now: the mark of an alert that never showed would keep back all later ones of its kind.
  if (shown) showing.add(kind);
}

type AlertKind = 'error' | 'lea' | 'leaFwUpdate' | 'qht' | 'secondaryState' | 'nameFormat';

const showOnce = (kind: AlertKind, title: string, message: string, buttonText: string): void =>
  askOnce(kind, title, message, [{ text: buttonText, style: 'cancel' }]);

/** Read `AppScreen.modalDialogView` at each use: it is absent until the app's screens are up. */
export let AppScreen: { modalDialogView?: ModalDialogHost | undefined } = {};

/** New screens are up. Android tells nobody that alerts went with the former ones, or found none. */
export function setAppScreen(screen: typeof AppScreen): void {
  AppScreen = screen;
  showing.clear();
}

export const showErrorPopup = (message: string = messages.ME_057): void =>
  showOnce('error', messages.ME_056, message, messages.Button_Cancel);

export const showSettingErrorPopup = (): void => showErrorPopup(messages.ME_088);

export const showLeaModeError = (): void =>
  showOnce('lea', messages.ME_090, messages.LeaMode_Setting_Error_Message, messages.Button_Close);

export function showLeaModeFwUpdateError(): void {
  const { title, message } = alertOf(messages.LeaMode_FwUpdate_Error_Message);
  showOnce('leaFwUpdate', title, message, messages.Button_Close);
}

export const showQhtError = (): void =>
  showOnce('qht', messages.ME_090, messages.ME_030, messages.Button_Close);

export const showSecondaryStateError = (): void =>
  showOnce(
    'secondaryState',
    messages.SecondaryState_Error_Title,
    messages.SecondaryState_Error_Message,
    messages.Button_Close,
  );

export const showWrongNameFormatError = (): void =>
  showOnce(
    'nameFormat',
    messages.NameWrongFormat_Title,
    messages.NameWrongFormat_Message,
    messages.Button_Cancel,
  );

// Alerts that show at every call

export function alertConfirm(message: string, buttonText?: string, onPress?: () => void): void {
  const text = isValidString(buttonText) ? buttonText : messages.OK;
  present('', message, [{ text, style: 'cancel', ...(onPress && { onPress }) }], {
    cancelable: false,
  });
}

/** A yes is one only over the link on which the question was asked. */
export function alertResetYesNo(
  message: string,
  yes: string,
  no: string,
  answer: (isYes: boolean) => void,
): void {
  const isLinked = linkCheck();
  present('', message, [
    { text: yes, style: 'default', onPress: () => answer(isLinked()) },
    { text: no, style: 'cancel', onPress: () => answer(false) },
  ]);
}

// The native loading overlay. It does not count: one hide removes it

export function showLoading(visible: boolean): void {
  const common = nativeModule('CommonModule');
  if (visible) common.showLoading();
  else common.dismissLoading();
}

export function showLoadingWithTimeout(ms: number): void {
  showLoading(true);
  phone().timers.setTimeout(() => showLoading(false), ms);
}
