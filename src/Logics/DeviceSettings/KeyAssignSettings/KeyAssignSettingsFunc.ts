import { getDefaultStore } from 'jotai';
import {
  BudId,
  type KeyAssignSetting,
  type KeyFunction,
  type KeyFunctionSet,
  KeyTypeId,
} from '../../../Models/KeyTypes';
import {
  keyFunctionsToKeyAssignSettings,
  mergeKeyAssignSettings,
} from '../../../Models/keyAssignRecords';
import { ServiceType } from '../../../Models/ServiceType';
import { operations } from '../../../Transports/CommandTransport';
import { byteArray2Hex } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readTogether } from '../settingAccess';
import { KeyAssignSettingsState } from './KeyAssignSettingsState';
import { KeyAssignSettingsUtils } from './KeyAssignSettingsUtils';

const store = getDefaultStore();

const getRefKeyAssignSettings = () => store.get(KeyAssignSettingsState);

function describe({ bud, keyType, functions }: KeyFunctionSet): string {
  const assigned = functions
    .filter((entry) => entry.function !== 0)
    .map((entry) => `[${byteArray2Hex([entry.function, entry.state, entry.operation])}]`);
  const side = bud === BudId.L ? 'left' : 'right';
  return `${side} ${keyType === KeyTypeId.Touch ? 'Touch' : 'Switch'} ${assigned.join(' ')}`;
}

function init(): void {
  resetCell(KeyAssignSettingsState);
  logDebug('init: KeyAssignSettingsState');
}

/** Key by key; the cell changes once, and only when the device has told them all. */
const query = () =>
  readTogether(
    operations.getKeyAssignSettings,
    KeyAssignSettingsUtils.isSupport,
    async (command, { modelInfo }) => {
      const { keyTypes = [] } = modelInfo.supportFeatures;
      const sets: KeyFunctionSet[] = [];
      for (const keyType of Object.values(KeyTypeId).filter((type) => keyTypes.includes(type))) {
        for (const bud of [BudId.L, BudId.R]) {
          const functions = await command(operations.getKeyAssignSettings, bud, keyType);
          sets.push({ bud, keyType, functions });
        }
      }
      return sets;
    },
    (sets) => {
      setAsTold(KeyAssignSettingsState, keyFunctionsToKeyAssignSettings(sets));
      return sets.map((set) => `getKeyAssignSettings: ${describe(set)}`).join('\n');
    },
  );

/** Writes these entries of one key; its other slots stay as they are. */
function mutate(bud: BudId, keyType: KeyTypeId, functions: readonly KeyFunction[]): Promise<void> {
  const set = { bud, keyType, functions };
  const merge = (held: readonly KeyAssignSetting[]) =>
    mergeKeyAssignSettings(keyFunctionsToKeyAssignSettings([set]), held);
  return changeSetting(
    operations.setKeyAssignSettings,
    KeyAssignSettingsUtils.isSupport,
    [bud, keyType, [...functions]],
    {
      service: ServiceType.KeyAssign,
      set: () => tentatively(KeyAssignSettingsState, merge),
      reread: query,
      line: `setKeyAssignSettings: ${describe(set)}`,
    },
  );
}

export const KeyAssignSettingsFunc = { init, query, mutate, getRefKeyAssignSettings };
