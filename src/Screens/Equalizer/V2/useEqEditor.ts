import { useRef, useState } from 'react';
import type { ToastHandle } from '../../../Components/ToastObject';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { setEqV2AnalyticsSaveEvent } from '../../../Logics/Analytics/EqualizerEvents';
import type { EqParameter } from '../../../Models/EqParameter';
import { type EqMode, type EqV2Entity, EqV2PresetType } from '../../../Models/Equalizer';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { assert } from '../../../Utils/log';
import { navigate } from '../../../Utils/navigation';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { askToEnable } from '../hooks/askToEnable';
import { useEqV2Library } from '../hooks/useEqV2Library';
import { useEqV2Params } from '../hooks/useEqV2Params';
import { useEqV2State } from '../hooks/useEqV2State';
import { useIsBudMissing } from './EqV2SecondaryWarnDialog';
import { libraryFullAlert, replaceAlert } from './questions';

/** Until the save dialog has gone. */
const BEFORE_ALERT_MS = 300;

/** What the graphic and the parametric editor share: switching on, stepping through the library, saving. */
export function useEqEditor(mode: EqMode) {
  const params = useEqV2Params(mode);
  const library = useEqV2Library(mode);
  const { isEnabled, isChanging, enable } = useEqV2State();
  const isBudMissing = useIsBudMissing();
  useLoadingOverlayWhile(isChanging || params.needShowLoading);

  const [isEditing, setEditing] = useState(false);
  if (isEditing && !isEnabled) setEditing(false);
  const [isApplying, setApplying] = useState(false);
  const [isNaming, setNaming] = useState(false);
  const toast = useRef<ToastHandle>(null);
  const currentName = params.currentName ?? messages.ORIGINAL_EQ;

  async function switchOn(): Promise<void> {
    if (await askToEnable()) await enable().catch(showSettingErrorPopup);
  }

  const stepTo = (neighbour: () => Promise<EqV2Entity | null>) => async () => {
    const entity = await neighbour();
    if (!entity) return;
    setApplying(true);
    await params.applyEqEntity(entity).finally(() => setApplying(false));
  };

  async function saveAsNew(name: string, param: EqParameter): Promise<boolean> {
    setNaming(false);
    const entity = { name, param, type: EqV2PresetType.CUSTOMIZE };
    const stored = await library.newCustomizedEq(entity);
    if (stored) {
      assert(await params.applyEqEntity(stored), 'saveAsNew: not applied');
      return true;
    }
    await sleep_promise(BEFORE_ALERT_MS);
    if (await libraryFullAlert()) navigate('EqualizerLibrary', { editMode: true });
    return false;
  }

  async function replaceSelected(param: EqParameter): Promise<boolean> {
    if (!(await replaceAlert(mode, currentName))) return false;
    await library.saveCustomizedEqParam(param);
    return true;
  }

  async function save(name: string, isClip: boolean): Promise<void> {
    if (isBudMissing) return showSettingErrorPopup();
    const param = params.getRefWorkingParam();
    const isReplace = library.canSaveParamToCurrentEq(name);
    if (!(await (isReplace ? replaceSelected(param) : saveAsNew(name, param)))) return;
    params.clearHistory();
    const amount = library.customizedEqEntities.length;
    setEqV2AnalyticsSaveEvent(currentName, param, mode, amount, isReplace, isClip);
    setNaming(false);
    setEditing(false);
    toast.current?.show();
  }

  return {
    mode,
    params,
    presets: library.appPresetEqEntities,
    currentName,
    isEnabled,
    switchOn,
    isEditing,
    startEditing: () => setEditing(true),
    hasChanges: params.needSaveToApp && !params.isBypassed && !isApplying,
    previous: stepTo(library.prevEq),
    next: stepTo(library.nextEq),
    isNaming,
    setNaming,
    save,
    toast,
  };
}

export type EqEditor = ReturnType<typeof useEqEditor>;
