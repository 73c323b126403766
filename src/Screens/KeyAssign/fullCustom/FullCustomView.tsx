import { StyleSheet, View } from 'react-native';
import { setPresetTestId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import type { DeviceKey, OperationFunctions } from '../../../Models/KeyTypes';
import { useVoiceAssistantKeySetting } from '../../accessors/useVoiceAssistantKeySetting';
import { useCurrentKeys } from '../useKeyAssignV4';
import { KeyObjectBox } from '../widgets/boxes';
import { BudKeyPage } from '../widgets/KeyPage';
import { LockedOperations } from '../widgets/LockedOperations';
import { AmbienceCycleLink, AssistantSettingsLink } from '../widgets/LowToneTextLink';
import { OperationDetailWide } from '../widgets/Operation';
import { type FullCustomModel, headOf, triggerOf } from './FullCustomModel';
import { Tag } from './Tag';

/** Every operation of one key, in music and in calls, each with the way to its choice. */
export const FullCustomView = ({ model }: { model: FullCustomModel }) => (
  <BudKeyPage keyTypes={model.keyTypes} picture={model.picture}>
    {(key) => <KeyOperations model={model} shownKey={key} />}
  </BudKeyPage>
);

function KeyOperations({ model, shownKey }: { model: FullCustomModel; shownKey: DeviceKey }) {
  const { table } = model;
  const { budId, typeId } = shownKey;
  const currentKeys = useCurrentKeys();
  const assistant = useVoiceAssistantKeySetting();
  const taken = model.assistantOperations?.(assistant, shownKey);

  function renderKeyObject(row: OperationFunctions, isCall: boolean) {
    const { operationId, functionIds } = row;
    const name = model.names?.operations[operationId];
    return (
      <KeyObjectBox key={operationId}>
        <OperationDetailWide
          trigger={triggerOf(model, operationId, functionIds)}
          details={functionIds.map(table.findFunctionDetail)}
          isLock={model.isLocked({ keyType: typeId, operation: operationId, isCall })}
          isShowLockIcon={!model.hidesLocks}
          onPress={() =>
            model.openSelection({
              channel: budId,
              keyId: typeId,
              operation: row,
              isCallingOption: isCall,
            })
          }
          testId={name && setPresetTestId(name)}
        />
        {functionIds.includes(model.ambience) && (
          <View style={styles.link}>
            <AmbienceCycleLink {...headOf(model, shownKey, operationId)} />
          </View>
        )}
      </KeyObjectBox>
    );
  }

  return (
    <>
      <Tag text={messages.OP_59_01} />
      {taken ? (
        <>
          <LockedOperations operations={taken} isShowLockIcon={!model.hidesLocks} />
          <AssistantSettingsLink />
        </>
      ) : (
        table
          .createMediaOperationData(currentKeys, budId, typeId)
          .map((row) => renderKeyObject(row, false))
      )}
      {!(taken && model.assistantTakesCalls) && (
        <>
          <Tag text={messages.OP_59_02} />
          {table
            .createCallingOperationData(currentKeys, budId, typeId)
            .map((row) => renderKeyObject(row, true))}
        </>
      )}
    </>
  );
}

// The link brings room of its own.
const styles = StyleSheet.create({ link: { marginBottom: -14 } });
