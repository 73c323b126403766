/** For the older firmware, whose keys follow a numbered pattern with function keys in it. */
import type {
  FunctionKeyReference,
  GuideKeyOperations,
  GuideOperation,
  KeyAssignPattern,
} from '../../../Models/KeyPatterns';
import { keyNoString } from '../../../Models/KeyTypes';
import { VoiceAssistantOperations } from '../../../Models/keyTables/VoiceAssistant';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useFunctionKey } from '../../accessors/useFunctionKey';
import { useKeyAssignPattern } from '../../accessors/useKeyAssignPattern';
import { useVoiceAssistant } from '../../accessors/useVoiceAssistant';

type Operations = readonly GuideOperation[];

export const isFunctionKey = (
  entry: GuideKeyOperations['operation'] | GuideOperation,
): entry is FunctionKeyReference => keyNoString in entry;

export const isVoiceAssistant = (operations: Operations) =>
  operations.some((operation) => operation.isVoiceAssistant);

/** Puts what the chosen assistant does in the place of the function "voice assistant". */
export function useWithAssistant(): (operations: Operations) => Operations {
  const byOption: Partial<Record<number, Operations>> = VoiceAssistantOperations;
  const assistant = byOption[useVoiceAssistant()] ?? [];
  return (operations) => (isVoiceAssistant(operations) ? assistant : operations);
}

/** What a function key does at the moment; nothing while it is not read, or its function unknown. */
export function useFunctionKeyOperations(): (reference: FunctionKeyReference) => Operations {
  const functions = useConnectedDevice()?.modelInfo.supportFeatures.functionKeysOperation;
  const assigned = useFunctionKey();
  return ({ functionKeyNo }) => {
    const func = assigned[functionKeyNo]?.func;
    return func === undefined ? [] : (functions?.[func] ?? []);
  };
}

/** The keys under the device's pattern; none while that is not read, or unknown. */
export function usePatternKeys(): KeyAssignPattern {
  const patterns = useConnectedDevice()?.modelInfo.supportFeatures.keyAssignPatternList;
  const pattern = useKeyAssignPattern();
  return patterns?.[pattern - 1] ?? [];
}
