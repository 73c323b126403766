import { useState } from 'react';
import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { linkCheck } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { KeyAssignSettingsFunc } from '../../Logics/DeviceSettings/KeyAssignSettings/KeyAssignSettingsFunc';
import { BudId, KeyTypeId } from '../../Models/KeyTypes';
import {
  FunctionId,
  keySettingsMatchForPattern,
  Lun6Patterns,
  OperationId,
  StateId,
} from '../../Models/keyTables/assignable/Lun6';
import { LUN6_MODEL_INFO } from '../../Models/records/LUN6';
import { logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import { useLoadingOverlayWhile } from '../Base/useLoadingOverlay';
import { useScreenBase } from '../Base/useScreenBase';
import { Lun6FullCustomView } from './fullCustom/fullCustomScreens';
import {
  confirmReset,
  KeyAssignPage,
  type MenuEntry,
  resetEntry,
} from './fullCustom/KeyAssignPage';
import { KeyAssignMethod, needsFirstGuide, storedMethod, storeMethod } from './keyAssignMethod';
import { Lun6PatternView } from './patterns/patternScreens';
import { useKeyAssignV4 } from './useKeyAssignV4';

const { FULL_CUSTOM, PATTERN } = KeyAssignMethod;

/** No pattern sets the long press, so a reset does. */
const DEFAULT_LONG_PRESS = [
  [BudId.L, FunctionId.AMBIENCE_CONTROL],
  [BudId.R, FunctionId.QUICK_HEAR_THROUGH],
] as const;

/** LUN6 has both ways: every operation by itself, or patterns. */
export function Lun6KeyAssignScreen() {
  useScreenBase();
  const [method, setMethod] = useState(storedMethod);
  const [showsGuide, setShowsGuide] = useState(needsFirstGuide);
  const [isSwitching, setIsSwitching] = useState(false);
  const { setKeyAssign, setKeyAssignPattern, isLoading } = useKeyAssignV4();
  useLoadingOverlayWhile(isLoading || isSwitching);
  const isCustom = method === FULL_CUSTOM;

  async function reset(): Promise<void> {
    try {
      await setKeyAssignPattern(Lun6Patterns.PatternA);
      for (const [budId, id] of DEFAULT_LONG_PRESS) {
        const entry = { state: StateId.BASE, operation: OperationId.LONG_CLICK, function: id };
        await setKeyAssign({ budId, typeId: KeyTypeId.Switch }, [entry]);
      }
    } catch {
      showSettingErrorPopup();
    }
  }

  async function switchMethod(): Promise<void> {
    if (isCustom && !keySettingsMatchForPattern(KeyAssignSettingsFunc.getRefKeyAssignSettings())) {
      if (!(await confirmReset(messages.ME_203_01))) return;
      const isSameLink = linkCheck();
      await reset();
      // A lost link ends it without an error, and the keys then follow no pattern.
      if (!isSameLink()) return;
    }
    const next = isCustom ? PATTERN : FULL_CUSTOM;
    setIsSwitching(true);
    setMethod(next);
    logAnalyticsEvent('SetKeyAssignMethod', {
      device: LUN6_MODEL_INFO.modelName,
      settingValue: next,
    });
    await storeMethod(next).catch(logDebugError);
    setIsSwitching(false);
  }

  const menu: MenuEntry[] = [
    ...(isCustom ? [resetEntry(reset)] : []),
    {
      text: isCustom ? messages.OP_61_02 : messages.OP_61_03,
      testId: testId.selectKeyAssignMode,
      onPress: switchMethod,
    },
    { text: messages.FU_CU_20, onPress: () => navigate('OperationGuide') },
  ];
  return (
    <KeyAssignPage menu={menu}>
      <FirstGuideDialog isVisible={showsGuide} onPress={() => setShowsGuide(false)} />
      {isCustom ? <Lun6FullCustomView /> : <Lun6PatternView />}
    </KeyAssignPage>
  );
}

function FirstGuideDialog({ isVisible, onPress }: { isVisible: boolean; onPress: () => void }) {
  // It takes the back key, so it must close whatever becomes of its record.
  const close = () => {
    storeMethod(FULL_CUSTOM).catch(logDebugError);
    onPress();
  };
  return (
    <StyledDialog
      visible={isVisible}
      title={messages.FU_CU_04}
      message={`${messages.ME_204_01}\n${messages.ME_204_02}`}
      button={[{ title: messages.BU_23, type: 'positive', onPress: close }]}
    />
  );
}
