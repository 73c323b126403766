import type { DeviceKey, KeyFunctionSet } from '../../../Models/KeyTypes';
import { keyTypeString } from '../../../Models/keyAssignRecords';
import { useVoiceAssistantKeySetting } from '../../accessors/useVoiceAssistantKeySetting';
import { useCurrentKeys } from '../useKeyAssignV4';
import { isGoogleAssistantOn } from '../voiceAssistant/isGoogleAssistantOn';
import { SelectedBox } from '../widgets/boxes';
import { byPlace } from '../widgets/byPlace';
import { OperationDetailCompact } from '../widgets/Operation';
import { KeyImages, Pane, Panes } from '../widgets/preview';
import { TouchSensorArea } from '../widgets/TouchSensorAlert';
import {
  longPressOf,
  navigateSelectFunction,
  operationsOf,
  type PatternModel,
} from './PatternModel';

export interface PreviewProps {
  selectedKeyPattern: readonly KeyFunctionSet[];
  showSelectedFunction: boolean;
}

/** The rows show the pattern as the table has it; only the box shows an entry of the device. */
export function PatternPreview({
  model,
  selectedKeyPattern,
  showSelectedFunction,
}: PreviewProps & { model: PatternModel }) {
  const currentKeys = useCurrentKeys();
  const assistant = useVoiceAssistantKeySetting();

  function pane(key: DeviceKey) {
    const taken = isGoogleAssistantOn(assistant, key) ? model.gaaOperations : undefined;
    return (
      <Pane key={key.budId} keyName={keyTypeString(key)}>
        {showSelectedFunction && !taken && (
          <SelectedBox isCompact onPress={() => navigateSelectFunction(model, currentKeys, key)}>
            <OperationDetailCompact operation={longPressOf(model, currentKeys, key)} />
          </SelectedBox>
        )}
        {byPlace(taken ?? operationsOf(model, selectedKeyPattern, key), (operation) => (
          <OperationDetailCompact operation={operation} />
        ))}
      </Pane>
    );
  }

  return (
    <>
      <KeyImages />
      <TouchSensorArea>
        <Panes>{model.table.keys.map(pane)}</Panes>
      </TouchSensorArea>
    </>
  );
}
