import { useState } from 'react';
import { supportKeyAssignType } from '../../../Logics/DeviceUtils/DeviceUtils';
import { attention_02 } from '../../../Logics/Theme/colors';
import { type DeviceKey, KeyTypeId, keyAssignScreenType } from '../../../Models/KeyTypes';
import { gaaOperations } from '../../../Models/keyTables/assignable/Lun6';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useKeyAssignSettings } from '../../accessors/useKeyAssignSettings';
import { useVoiceAssistantKeySetting } from '../../accessors/useVoiceAssistantKeySetting';
import { KeyAssignMethod, storedMethod } from '../keyAssignMethod';
import { usePatternKeys } from '../older/functionKeys';
import { lun6 } from '../patterns/lun6Model';
import {
  longPressOf,
  navigateSelectFunction,
  operationsOf,
  type PatternModel,
  patternOf,
} from '../patterns/PatternModel';
import { cub2, lun3 } from '../patterns/touchModels';
import { useCurrentKeys } from '../useKeyAssignV4';
import { isGoogleAssistantOn } from '../voiceAssistant/isGoogleAssistantOn';
import { KeyObjectBox, SelectedBox } from '../widgets/boxes';
import { BudKeyPage, channelOf, kindOf } from '../widgets/KeyPage';
import { LockedOperations } from '../widgets/LockedOperations';
import { AssistantSettingsLink } from '../widgets/LowToneTextLink';
import { OperationDetailWide } from '../widgets/Operation';
import { KeyOperationView } from './KeyOperationView';

/** The long press that the device holds, then the rows of the pattern as the table has it. */
function PatternList({ model, shownKey }: { model: PatternModel; shownKey: DeviceKey }) {
  const currentKeys = useCurrentKeys();
  const pattern = patternOf(model, model.inGuide, useKeyAssignSettings());
  const { trigger, detail } = longPressOf(model, currentKeys, shownKey);
  return (
    <>
      {pattern !== model.longPressTakenBy && (
        <KeyObjectBox>
          <SelectedBox onPress={() => navigateSelectFunction(model, currentKeys, shownKey)}>
            <OperationDetailWide trigger={trigger} details={detail} isLock />
          </SelectedBox>
        </KeyObjectBox>
      )}
      <LockedOperations operations={operationsOf(model, model.patterns[pattern], shownKey)} />
    </>
  );
}

const PatternGuide = ({ model }: { model: PatternModel }) => (
  <BudKeyPage keyTypes={[model.keyType]} picture={model.picture}>
    {(key) => <PatternList model={model} shownKey={key} />}
  </BudKeyPage>
);

export const Lun3Guide = () => <PatternGuide model={lun3} />;
export const Cub2Guide = () => <PatternGuide model={cub2} />;

export function Lun6Guide() {
  const isAssignable = supportKeyAssignType(useConnectedDevice()) === keyAssignScreenType.V4;
  const [method] = useState(storedMethod);
  const patternKeys = usePatternKeys();
  const currentKeys = useCurrentKeys();
  const assistant = useVoiceAssistantKeySetting();

  function list(key: DeviceKey) {
    if (!isAssignable) return <KeyOperationView pattern={patternKeys[key.budId]} />;
    if (isGoogleAssistantOn(assistant, key)) {
      return (
        <>
          <LockedOperations operations={gaaOperations} />
          <AssistantSettingsLink />
        </>
      );
    }
    if (method === KeyAssignMethod.PATTERN) return <PatternList model={lun6} shownKey={key} />;
    return <LockedOperations operations={operationsOf(lun6, currentKeys, key)} />;
  }

  return (
    <BudKeyPage keyTypes={[lun6.keyType]} picture={lun6.picture}>
      {list}
    </BudKeyPage>
  );
}

export function Orb8Guide() {
  // Both sensors, then both buttons.
  const keys = usePatternKeys();
  return (
    <BudKeyPage
      keyTypes={[KeyTypeId.Touch, KeyTypeId.Switch]}
      picture={(key) => `orb8_guide_${channelOf(key)}_${kindOf(key)}`}
      buttonColor={attention_02}
      followsTouchSetting
    >
      {({ budId, typeId }) => <KeyOperationView pattern={keys[2 * typeId + budId]} />}
    </BudKeyPage>
  );
}
