import type { GuideKeyOperations, GuideOperation } from '../../../Models/KeyPatterns';
import { navigate } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import {
  isFunctionKey,
  isVoiceAssistant,
  useFunctionKeyOperations,
  useWithAssistant,
} from '../older/functionKeys';
import { KeyObjectBox, SelectedBox } from '../widgets/boxes';
import { byPlace } from '../widgets/byPlace';
import { AssistantSettingsLink } from '../widgets/LowToneTextLink';
import { GuideOperations } from '../widgets/Operation';

/** What one key of a fixed or numbered pattern does. Where the user may choose, a box leads there. */
export function KeyOperationView({ pattern }: { pattern: GuideKeyOperations | undefined }) {
  const operationsOf = useFunctionKeyOperations();
  const withAssistant = useWithAssistant();
  const operation = pattern?.operation ?? [];

  if (isFunctionKey(operation)) {
    const operations = operationsOf(operation);
    return (
      operations.length > 0 && (
        <KeyObjectBox hideLine>
          <Selected operations={withAssistant(operations)} />
          {isVoiceAssistant(operations) && <AssistantSettingsLink />}
        </KeyObjectBox>
      )
    );
  }
  return byPlace(operation, (entry) =>
    isFunctionKey(entry) ? (
      byPlace(operationsOf(entry), (each) => (
        <KeyObjectBox>
          <Selected operations={[each]} />
        </KeyObjectBox>
      ))
    ) : (
      <KeyObjectBox>
        <GuideOperations operations={[entry]} />
      </KeyObjectBox>
    ),
  );
}

function Selected({ operations }: { operations: readonly GuideOperation[] }) {
  const functionKeys = useConnectedDevice()?.modelInfo.supportFeatures.functionKeysOperation ?? [];
  return (
    <SelectedBox onPress={() => navigate('SelectKeyFunction', { functionKeys })}>
      <GuideOperations operations={operations} />
    </SelectedBox>
  );
}
