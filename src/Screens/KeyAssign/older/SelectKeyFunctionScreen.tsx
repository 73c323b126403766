import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { FunctionKeyFunc } from '../../../Logics/DeviceSettings/FunctionKey/FunctionKeyFunc';
import type { GuideOperation, KeyAssignPattern } from '../../../Models/KeyPatterns';
import { DeviceModelType } from '../../../Models/ProductIds';
import { logDebugError } from '../../../Utils/log';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useFunctionKey } from '../../accessors/useFunctionKey';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { ChoiceList, ChoicePage } from '../widgets/ChoiceList';
import { AssistantSettingsLink } from '../widgets/LowToneTextLink';
import { GuideOperations } from '../widgets/Operation';
import { isFunctionKey, isVoiceAssistant, usePatternKeys, useWithAssistant } from './functionKeys';

/** "Unassigned" has the number 3 there, and still comes last. */
const LUN6_ORDER = [0, 1, 2, 4, 3];

function choose(key: number, func: number): void {
  const device = getConnectedDevice();
  if (!device) return;
  FunctionKeyFunc.mutate(key, 0, func).catch(logDebugError);
  logAnalyticsEvent('SetFunctionKeySetting', {
    device: device.modelInfo.modelName,
    key,
    settingValue: func,
  });
}

/** Gives each function key of a model of the third generation its function. */
export function SelectKeyFunctionScreen() {
  useScreenBase();
  const { functionKeys } = useScreenParams('SelectKeyFunction');
  const assigned = useFunctionKey();
  return (
    <ChoicePage>
      {Object.entries(assigned).map(([key, { func }]) => (
        <FunctionKeyListView
          key={key}
          selectedValue={func}
          keysValue={functionKeys}
          countKey={1 - Number(key)}
          onSelect={(chosen) => choose(Number(key), chosen)}
        />
      ))}
    </ChoicePage>
  );
}

/** Empty where the pattern has handed the other button to Google Assistant. */
function nameOfKey(keys: KeyAssignPattern, countKey: number): string {
  for (const { keyName, operation } of keys) {
    if (isFunctionKey(operation)) return keyName;
    if (operation.some((entry) => isFunctionKey(entry) && entry.functionKeyNo === countKey)) {
      return keys[countKey]?.keyName ?? '';
    }
  }
  return '';
}

interface ListProps {
  selectedValue: number;
  /** By function number. */
  keysValue: readonly (readonly GuideOperation[])[];
  /** The place of its key in the pattern: function keys count from the right. */
  countKey: number;
  onSelect: (func: number) => void;
}

function FunctionKeyListView({ selectedValue, keysValue, countKey, onSelect }: ListProps) {
  const isLun6 = useConnectedDevice()?.modelInfo.productId === DeviceModelType.NKP_LUN6;
  const keys = usePatternKeys();
  const withAssistant = useWithAssistant();
  const choices = (isLun6 ? LUN6_ORDER : [...keysValue.keys()]).map((id) => {
    const operations = keysValue[id] ?? [];
    return {
      id,
      content: <GuideOperations operations={withAssistant(operations)} />,
      below: id === selectedValue && isVoiceAssistant(operations) && <AssistantSettingsLink />,
    };
  });
  return (
    <ChoiceList
      keyName={nameOfKey(keys, countKey)}
      choices={choices}
      chosen={selectedValue}
      onSelect={onSelect}
    />
  );
}
