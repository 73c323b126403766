import { useEffect, useState } from 'react';
import type { ActionSheetItem } from '../../../Components/ActionSheet';
import { testId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { setEqV2AnalyticsFixedEvent } from '../../../Logics/Analytics/EqualizerEvents';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { isEnabledLimitedFeatures } from '../../../Logics/DeveloperSettings/DebugFlags';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EqUtils } from '../../../Logics/DeviceSettings/Equalizer/EqUtils';
import { EqMode } from '../../../Models/Equalizer';
import { logDebugError } from '../../../Utils/log';
import { goBackSafe, navigate, useNavigation } from '../../../Utils/navigation';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useEqV2Mode } from '../hooks/useEqV2Mode';
import { useEqV2Params } from '../hooks/useEqV2Params';
import { useEqV2State } from '../hooks/useEqV2State';
import {
  cancelWithoutSaveAlert,
  changeModeAlert,
  changeModeWithoutSaveAlert,
  eqOffAlert,
  switchTitle,
} from './questions';
import { reportEqMode } from './reportEqMode';
import { addTestEqData } from './testEqData';

const TEST_DATA_ID = 99;

const endBypass = () => void EqFunc.bypass(false).catch(logDebugError);

/** The ways out of an editor, each of which asks before it drops unsaved edits. */
export function useEqV2Actions() {
  const navigation = useNavigation();
  const { eqMode: mode = EqMode.GEQ, selectEqMode, needShowLoading } = useEqV2Mode();
  const params = useEqV2Params(mode);
  const { isEnabled, isChanging, disable } = useEqV2State();
  const [isWorking, setWorking] = useState(false);
  useLoadingOverlayWhile(isWorking || isChanging || needShowLoading || params.needShowLoading);
  const otherMode = mode === EqMode.GEQ ? EqMode.PEQ : EqMode.GEQ;
  // The screen may also be taken away, and no other one tells of a bypass.
  useEffect(() => endBypass, []);

  function underOverlay(work: Promise<void>): Promise<void> {
    setWorking(true);
    return work.finally(() => setWorking(false));
  }

  /** False when the user wants to go on editing. */
  async function endEditing(): Promise<boolean> {
    if (params.needSaveToApp) {
      if (!(await cancelWithoutSaveAlert())) return false;
      if ((await params.reset().catch(logDebugError)) === false) return false;
    }
    endBypass();
    return true;
  }

  async function leave(): Promise<void> {
    const param = params.getRefWorkingParam();
    if (!(await endEditing())) return;
    setEqV2AnalyticsFixedEvent(params.currentName ?? '', param, mode);
    goBackSafe(navigation);
  }

  async function eqOff(): Promise<void> {
    const hasEdits = params.needSaveToApp;
    if (hasEdits && !(await eqOffAlert())) return;
    const switchOff = async () => {
      // One after the other: some chips are switched on again by a new curve.
      if (hasEdits) await params.reset().catch(logDebugError);
      await disable();
    };
    await underOverlay(switchOff()).catch(showSettingErrorPopup);
  }

  async function changeEqMode(): Promise<void> {
    const ask = params.needSaveToApp ? changeModeWithoutSaveAlert : changeModeAlert;
    if (!(await ask(otherMode))) return;
    try {
      await selectEqMode(otherMode);
      reportEqMode(otherMode, false);
    } finally {
      // The graphic editor has no control that would end a bypass.
      await EqFunc.bypass(false);
    }
  }

  async function openImport(): Promise<void> {
    if (await endEditing()) navigate('EqualizerImport');
  }

  function getMenuContent(closeMenu: () => void): ActionSheetItem[] {
    const device = getConnectedDevice();
    const canShare = EqUtils.supportsEqV2Sharing(device) && mode === EqMode.PEQ;
    const entries = [
      isEnabled && { text: messages.ME_131_01, action: eqOff, testId: testId.equalizerOff },
      { text: messages.ME_131_02, action: () => navigate('EqualizerLibrary', { editMode: true }) },
      canShare && { text: messages.ME_131_03, action: () => navigate('EqualizerExport') },
      canShare && { text: messages.ME_131_04, action: openImport },
      EqUtils.supportsEqV2Peq(device) && { text: switchTitle(otherMode), action: changeEqMode },
      isEnabledLimitedFeatures() &&
        device !== null && {
          id: TEST_DATA_ID,
          text: 'ライブラリにテストデータを追加',
          action: () => underOverlay(addTestEqData(device)),
        },
    ].filter((entry) => entry !== false);

    return entries.map(({ action, id, ...entry }, place) => ({
      ...entry,
      id: id ?? place + 1,
      bottomLine: place < entries.length - 1,
      onPress() {
        closeMenu();
        return action();
      },
    }));
  }

  return { mode, leave: () => void leave(), getMenuContent };
}
