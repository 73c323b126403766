/** One script for each model, for whatever a developer wants to try on it. None reports a result. */
import { ConnectionNotification } from '../../Logics/BackgroundConnection/ConnectionNotification';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { MisplaceNotification } from '../../Logics/MisplaceAlert/MisplaceNotification';
import { BudId, type KeyFunctionSet, TriggerType } from '../../Models/KeyTypes';
import { orb6DefaultPattern } from '../../Models/keyTables/assignable/Orb6';
import { DeviceModelType } from '../../Models/ProductIds';
import { logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';

type Script = (device: NkDevice) => Promise<void>;

const doTestLun3: Script = async () => {
  getConnectedDevice()?.transport.getHearThroughLevel?.().catch(logDebugError);
  navigate('AmbienceCycleSetting', {
    trigger: { type: TriggerType.long, times: 1.5 },
    keyName: '',
  });
};

const doTestWdn1: Script = async () => navigate('EqualizerTest');

const doTestCub2: Script = async () => {
  ConnectionNotification.notifyDisconnection('hoge').catch(logDebugError);
  MisplaceNotification.notifyPrimary('hoge');
};

const doTestStv2: Script = async () => {};
const doTestOpa1: Script = async () => {};
const doTestOrb8: Script = async () => {};
const doTestLun6: Script = async () => {};
const doTestNek1: Script = async () => {};
const doTestOrb6: Script = async () => {};
const doTestLun7: Script = async () => {};
const doTestLun3plus: Script = async () => {};

/**
 * At hand for a script: the default keys of ORB6, with left and right swapped.
 * @kept No script uses it at present.
 */
export const orb6ReversePattern: KeyFunctionSet[] = orb6DefaultPattern.map((set) => ({
  ...set,
  bud: set.bud === BudId.L ? BudId.R : BudId.L,
}));

const scripts: Partial<Record<DeviceModelType, Script>> = {
  [DeviceModelType.NKP_STV2]: doTestStv2,
  [DeviceModelType.NKP_OPA1]: doTestOpa1,
  [DeviceModelType.NKP_ORB8]: doTestOrb8,
  [DeviceModelType.NKP_LUN6]: doTestLun6,
  [DeviceModelType.NKP_NEK1]: doTestNek1,
  [DeviceModelType.NKP_LUN3]: doTestLun3,
  [DeviceModelType.NKP_WDN1]: doTestWdn1,
  [DeviceModelType.NKP_CUB2]: doTestCub2,
  [DeviceModelType.NKP_ORB6]: doTestOrb6,
  [DeviceModelType.NKP_LUN7]: doTestLun7,
  [DeviceModelType.NKP_LUN3plus]: doTestLun3plus,
};

export const doTest: Script = async (device) => scripts[device.modelType]?.(device);
