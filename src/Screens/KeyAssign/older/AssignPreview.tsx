import type { GuideKeyOperations, GuideOperation } from '../../../Models/KeyPatterns';
import { KeyTypeId } from '../../../Models/KeyTypes';
import { SelectedBox } from '../widgets/boxes';
import { byPlace } from '../widgets/byPlace';
import { keyColor } from '../widgets/KeyLine';
import { OperationDetailCompact } from '../widgets/Operation';
import { KeyImages, Pane, Panes } from '../widgets/preview';
import { TouchSensorArea } from '../widgets/TouchSensorAlert';
import {
  isFunctionKey,
  useFunctionKeyOperations,
  usePatternKeys,
  useWithAssistant,
} from './functionKeys';

/** What every key does under the device's pattern. A model with four lists its sensors first. */
export function AssignPreview() {
  const keys = usePatternKeys();
  return (
    <>
      <KeyImages />
      <TouchSensorArea showsSensor={keys.length > 0}>
        <Panes>
          {byPlace(keys.slice(0, 2), (key) => (
            <KeyPane pattern={key} />
          ))}
        </Panes>
      </TouchSensorArea>
      <Panes>
        {byPlace(keys.slice(2), (key) => (
          <KeyPane pattern={key} color={keyColor(KeyTypeId.Switch)} />
        ))}
      </Panes>
    </>
  );
}

function KeyPane({
  pattern: { keyName, operation },
  color,
}: {
  pattern: GuideKeyOperations;
  color?: string;
}) {
  const operationsOf = useFunctionKeyOperations();
  const withAssistant = useWithAssistant();
  return (
    <Pane keyName={keyName} color={color}>
      {isFunctionKey(operation) ? (
        <Selected operations={withAssistant(operationsOf(operation))} />
      ) : (
        byPlace(operation, (entry) =>
          isFunctionKey(entry) ? (
            byPlace(operationsOf(entry), (each) => <Selected operations={[each]} />)
          ) : (
            <OperationDetailCompact operation={entry} />
          ),
        )
      )}
    </Pane>
  );
}

const Selected = ({ operations }: { operations: readonly GuideOperation[] }) =>
  operations.length > 0 && (
    <SelectedBox isCompact>
      {byPlace(operations, (operation) => (
        <OperationDetailCompact operation={operation} />
      ))}
    </SelectedBox>
  );
