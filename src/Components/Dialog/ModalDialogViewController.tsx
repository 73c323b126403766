import { Component, type ReactElement } from 'react';
import { AppScreen } from '../../Logics/Alerts/Alerts';
import type { ModalDialogHost } from '../../Logics/Alerts/ModalDialogHost';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug } from '../../Utils/log';
import { DialogView } from './DialogView';
import { UnseenDialog } from './UnseenDialog';

const GAP_MS = 1000;

/** Counts on when the screens are built anew: a flow of former ones must not hold a dialog of today. */
let lastDialogId = -1;

interface Waiting {
  id: number;
  grant: (id: number) => void;
  refuse: (error: Error) => void;
}

interface State {
  currentContent?: ReactElement | undefined;
}

/**
 * The one dialog of the app. A flow asks for an id, shows one content after another under it, and
 * releases it; flows that asked meanwhile follow in their order.
 */
export class ModalDialogViewController extends Component<object, State> implements ModalDialogHost {
  override state: State = {};

  private _dialogIdQueue: Waiting[] = [];
  /** From the grant of an id until the gap after its release is over. */
  private _isActive = false;
  private _currentDialogId: number | undefined;
  private _dialog: DialogView | null = null;
  private _setViewResolver: (() => void) | undefined;
  private _dissmissResolver: (() => void) | undefined;
  private _dismissal: Promise<void> | undefined;
  private _onDismissCallback: (() => void) | undefined;
  private _lastingId: number | undefined;
  /** The state follows only with the next drawing. */
  private _newestContent: ReactElement | undefined;

  override componentDidMount(): void {
    const { modalDialogView: unseen } = AppScreen;
    if (!(unseen instanceof UnseenDialog)) return;
    this._isActive = true;
    this._currentDialogId = this._lastingId = unseen.id;
    this._onDismissCallback = unseen.onDismiss;
    this._newestContent = unseen.content;
    this.setState({ currentContent: unseen.content });
    if (unseen.isShown) this._dialog?.show();
  }

  override componentDidUpdate(): void {
    const drawn = this._setViewResolver;
    this._setViewResolver = undefined;
    drawn?.();
  }

  /** Android takes the screens while the process lives on: nobody may wait for them. */
  override componentWillUnmount(): void {
    this._runDismissCallback();
    this.clear();
  }

  outliveScreens(id: number): void {
    this._checkCurrent(id);
    this._lastingId = id;
  }

  /** What is left of the host when the screens go. */
  handOver(): ModalDialogHost | undefined {
    const { _currentDialogId: id } = this;
    if (id === undefined || id !== this._lastingId) return undefined;
    const unseen = new UnseenDialog(id);
    unseen.content = this._newestContent;
    unseen.isShown = !this._dissmissResolver && this._dialog?.isShowing() === true;
    unseen.onDismiss = this._onDismissCallback;
    this._onDismissCallback = undefined;
    return unseen;
  }

  canAcquireDialogId(): boolean {
    return !this._isActive && this._dialogIdQueue.length === 0;
  }

  async acquireDialogId(): Promise<number> {
    this._mountedDialog();
    lastDialogId += 1;
    const id = lastDialogId;
    const granted = new Promise<number>((grant, refuse) => {
      this._dialogIdQueue.push({ id, grant, refuse });
    });
    const { _currentDialogId: current, _dialogIdQueue: queue } = this;
    logDebug(`acquireDialogId: ${id}, current: ${current}, waiting: ${queue.length}`);
    if (!this._isActive && queue.length === 1) this._grantNext();
    return granted;
  }

  async setView(id: number, content: ReactElement): Promise<void> {
    logDebug(`setView: ${id}`);
    this._mountedDialog();
    if (this._setViewResolver) throw new Error('Invalid State');
    this._checkCurrent(id);
    this._newestContent = content;
    if (content === this.state.currentContent) return;
    await new Promise<void>((drawn) => {
      this._setViewResolver = drawn;
      this.setState({ currentContent: content });
    });
  }

  setOnDismissCallback(id: number, callback: () => void): void {
    if (this.isCurrent(id)) this._onDismissCallback = callback;
  }

  async show(id: number): Promise<void> {
    logDebug(`show: ${id}`);
    this._mountedDialog();
    this._checkCurrent(id);
    // Still on its way out, the dialog would take a release for a second request to go.
    await this._dismissal;
    const dialog = this._mountedDialog();
    this._checkCurrent(id);
    await new Promise<void>((shown) => dialog.show(shown));
  }

  /** Keeps the id, so that the flow can show its next content later. */
  async dismiss(id: number): Promise<void> {
    logDebug(`dismiss: ${id}`);
    this._checkCurrent(id);
    const dialog = this._mountedDialog();
    if (this._dissmissResolver) return;
    if (!dialog.isShowing()) {
      logDebug('ModalDialogView is already dismissed');
      return;
    }
    this._dismissal = new Promise<void>((resolve) => {
      this._dissmissResolver = resolve;
    });
    dialog.dismiss();
    this._runDismissCallback();
    await this._dismissal;
  }

  async acquireAndShow(content: ReactElement): Promise<number> {
    const id = await this.acquireDialogId();
    await this.setView(id, content);
    await this.show(id);
    return id;
  }

  async dismissAndRelease(id: number): Promise<void> {
    logDebug(`dismissAndRelease: ${id}`);
    if (!this.isCurrent(id)) return;
    const gone = this.dismiss(id);
    this._currentDialogId = undefined;
    // The next flow's dismissal must not run it.
    this._onDismissCallback = undefined;
    this.setState({ currentContent: undefined });
    await gone;
    await sleep_promise(GAP_MS);
    // `clear` may have given the dialog to somebody else meanwhile.
    if (this._currentDialogId !== undefined) return;
    this._isActive = false;
    this._grantNext();
  }

  isCurrent(id: number): boolean {
    return this._currentDialogId === id;
  }

  clear(): void {
    logDebug('clear');
    this._dialog?.dismiss();
    for (const { refuse } of this._dialogIdQueue.splice(0)) {
      refuse(new Error('dialog was forcibly closed.'));
    }
    this._dismissed();
    this.componentDidUpdate();
    this._currentDialogId = undefined;
    this._isActive = false;
  }

  private _mountedDialog(): DialogView {
    if (!this._dialog) throw new Error('Invalid State');
    return this._dialog;
  }

  private _checkCurrent(id: number): void {
    if (!this.isCurrent(id)) throw new Error('Invalid dialogId');
  }

  private _grantNext(): void {
    if (!this._dialog) return;
    const next = this._dialogIdQueue.shift();
    if (!next) return;
    this._currentDialogId = next.id;
    this._isActive = true;
    next.grant(next.id);
  }

  private _runDismissCallback(): void {
    const callback = this._onDismissCallback;
    this._onDismissCallback = undefined;
    callback?.();
  }

  private readonly _dismissed = (): void => {
    const gone = this._dissmissResolver;
    this._dissmissResolver = undefined;
    gone?.();
  };

  private readonly _setDialog = (dialog: DialogView | null): void => {
    this._dialog = dialog;
  };

  override render() {
    return (
      <DialogView ref={this._setDialog} dismissOnTouchOutside={false} onDismissed={this._dismissed}>
        {this.state.currentContent}
      </DialogView>
    );
  }
}
