import { useRef, useState } from 'react';
import { hapticFeedback } from '../../../Components/hapticFeedback';
import type { ToastHandle } from '../../../Components/ToastObject';
import { messages } from '../../../Localization/messages';
import { alertConfirm } from '../../../Logics/Alerts/Alerts';
import { logDeviceEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { removeFileIfExist } from '../../../Logics/AppService/fileUtils';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EqMode, EqV2PresetType } from '../../../Models/Equalizer';
import { phone } from '../../../Native/phone';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useEqV2Library } from '../hooks/useEqV2Library';
import { useEqV2Params } from '../hooks/useEqV2Params';
import { decodeQrParam, type SharedEq } from './qrPayload';

/** As long as the toast takes to be read. */
const BEFORE_LEAVING_MS = 2000;

/** From a code to the library and the device. Every import is a parametric setting. */
export function useEqImport() {
  const navigation = useNavigation();
  const { newCustomizedEq } = useEqV2Library(EqMode.PEQ);
  const { applyEqEntity, needShowLoading } = useEqV2Params(EqMode.PEQ);
  useLoadingOverlayWhile(needShowLoading);
  const [imported, setImported] = useState<SharedEq>();
  const [isAsking, setAsking] = useState(false);
  const toast = useRef<ToastHandle>(null);
  // The camera goes on seeing a code while the user is still dealing with it.
  const stage = useRef<'scanning' | 'reading' | 'asking' | 'storing'>('scanning');

  function scanAgain(): void {
    stage.current = 'scanning';
    setAsking(false);
  }

  const refuse = (message: string) => alertConfirm(message, messages.Button_Close, scanAgain);

  /** Gives the failure, when there is no setting in the text. */
  async function read(textOf: () => string | Promise<string>): Promise<string | undefined> {
    stage.current = 'reading';
    try {
      setImported(decodeQrParam(await textOf(), getConnectedDevice()?.modelType));
      stage.current = 'asking';
      setAsking(true);
    } catch (error) {
      logDebugError(error);
      refuse(messages.ME_177);
      return error instanceof Error ? error.message : '';
    }
  }

  async function checkCode([text = '']: string[]): Promise<void> {
    if (stage.current !== 'scanning' || !navigation.isFocused()) return;
    hapticFeedback();
    await read(() => text);
  }

  async function openPicker(): Promise<void> {
    if (stage.current !== 'scanning') return;
    stage.current = 'reading';
    const { pick, readCodes } = phone().pictures;
    const uri = await pick().catch(logDebugError);
    if (!uri) return scanAgain();
    logDebug(`uri : ${uri}`);
    const errorValue = await read(async () => (await readCodes(uri)).join(','));
    // It is a copy that the phone made for the app.
    void removeFileIfExist(uri).catch(logDebugError);
    if (errorValue !== undefined) logDeviceEvent('EqualizerImportError', { errorValue });
  }

  /** Null when there is nothing more to do. */
  async function store(operation: string) {
    if (stage.current !== 'asking' || !imported) return null;
    stage.current = 'storing';
    setAsking(false);
    logDeviceEvent('EqualizerImport', { operation });
    const entry = await newCustomizedEq({ ...imported, type: EqV2PresetType.CUSTOMIZE });
    if (!entry) refuse(messages.ME_140);
    return entry;
  }

  async function onPressApply(): Promise<void> {
    logDebug('EQ Import: onPressApply');
    const entry = await store('ApplyParameter');
    if (!entry) return;
    if (await applyEqEntity(entry).catch(logDebugError)) goBackSafe(navigation);
    else refuse(messages.ME_088);
  }

  async function onPressSaveToLibrary(): Promise<void> {
    logDebug('EQ Import: onPressSaveToLibrary');
    if (!(await store('SaveToLibrary'))) return;
    toast.current?.show();
    await sleep_promise(BEFORE_LEAVING_MS);
    goBackSafe(navigation);
  }

  const dialog = imported && {
    visible: isAsking,
    params: imported.param,
    eqName: imported.name,
    onPressApply: () => void onPressApply(),
    onPressSaveToLibrary: () => void onPressSaveToLibrary(),
    onPressCancel: scanAgain,
  };
  return { checkCode, openPicker, dialog, toast };
}
