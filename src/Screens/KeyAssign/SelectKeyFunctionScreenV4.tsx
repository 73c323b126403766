import { useState } from 'react';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { DeviceKey, KeyFunction, Trigger } from '../../Models/KeyTypes';
import {
  createSelectedKeyFunctionData,
  distinct,
  keyTypeString,
  pickSelectedKeyFunction,
} from '../../Models/keyAssignRecords';
import { detailOf, type FunctionDetail } from '../../Models/keyTables/assignable/KeyTable';
import { useLoadingOverlayWhile } from '../Base/useLoadingOverlay';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { useKeyAssignV4 } from './useKeyAssignV4';
import { isGoogleAssistantOn } from './voiceAssistant/isGoogleAssistantOn';
import { ChoiceList, ChoicePage } from './widgets/ChoiceList';
import { OperationDetailWide } from './widgets/Operation';

/** Gives one operation of one key, or of both, a function of the model's allowed list. */
export function SelectKeyFunctionScreenV4() {
  useScreenBase();
  const { functionList, keys, functionDetails, selectedFunctions, trigger } =
    useScreenParams('SelectKeyFunctionV4');
  const { assistantSetting, currentKeyAssignPattern, setKeyAssign, isLoading } = useKeyAssignV4();
  useLoadingOverlayWhile(isLoading);

  const [slot] = functionList;
  const heldBy = (key: DeviceKey) =>
    slot ? pickSelectedKeyFunction(currentKeyAssignPattern, key, slot).function : 0;

  async function write(key: DeviceKey, id: number): Promise<void> {
    if (!getConnectedDevice()) return;
    await setKeyAssign(key, createSelectedKeyFunctionData(functionList, id));
  }

  return (
    <ChoicePage>
      {keys.map(
        (key, index) =>
          !isGoogleAssistantOn(assistantSetting, key) && (
            <FunctionKeyListView
              key={`${key.budId}/${key.typeId}`}
              keyName={keyTypeString(key)}
              keyFunctions={functionList}
              detailData={functionDetails}
              selectedFunction={selectedFunctions[index]}
              heldFunction={heldBy(key)}
              trigger={trigger}
              onSelect={(id) => write(key, id)}
            />
          ),
      )}
    </ChoicePage>
  );
}

interface ListProps {
  keyName: string;
  keyFunctions: readonly KeyFunction[];
  detailData: readonly FunctionDetail[];
  /** Marked at first. */
  selectedFunction: number | undefined;
  /** What the device holds: marked once a choice has failed. */
  heldFunction: number;
  trigger: Trigger;
  onSelect: (id: number) => Promise<void>;
}

function FunctionKeyListView({
  keyName,
  keyFunctions,
  detailData,
  selectedFunction,
  heldFunction,
  trigger,
  onSelect,
}: ListProps) {
  const [chosen, setChosen] = useState(selectedFunction);
  function choose(id: number): void {
    setChosen(id);
    onSelect(id).catch(() => {
      setChosen(undefined);
      showSettingErrorPopup();
    });
  }
  const choices = distinct(keyFunctions.map((entry) => entry.function)).map((id) => ({
    id,
    content: <OperationDetailWide trigger={trigger} details={[detailOf(detailData, id)]} isLock />,
  }));
  return (
    <ChoiceList
      keyName={keyName}
      choices={choices}
      chosen={chosen ?? heldFunction}
      onSelect={choose}
    />
  );
}
