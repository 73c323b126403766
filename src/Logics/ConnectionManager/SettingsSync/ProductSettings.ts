import { operations } from '../../../Transports/CommandTransport';
import { byte2Hex, byte2Int8, byte2Uint16, int2Hex } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { AutoPowerOffOnIdleState } from '../../DeviceSettings/AutoPowerOffOnIdle/AutoPowerOffOnIdleState';
import { knownLevel } from '../../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { BatteryInfoState } from '../../DeviceSettings/BatteryInfo/BatteryInfoState';
import { BudsInfoState } from '../../DeviceSettings/BudsInfo/BudsInfoState';
import { CallState } from '../../DeviceSettings/CallState/CallState';
import { CodecModeState } from '../../DeviceSettings/CodecMode/CodecModeState';
import { type DeviceCell, setAsTold } from '../../DeviceSettings/deviceCells';
import { GfpsModelIdFunc } from '../../DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { LowLatencyModeState } from '../../DeviceSettings/LowLatencyMode/LowLatencyModeState';
import { MultipointIsEnabledState } from '../../DeviceSettings/Multipoint/MultipointState';
import { MultiTouchIntervalState } from '../../DeviceSettings/MultiTouchInterval/MultiTouchIntervalState';
import { OperationLockState } from '../../DeviceSettings/OperationLock/OperationLockState';
import { SidetoneState } from '../../DeviceSettings/Sidetone/SidetoneState';
import { StreamingCodecState } from '../../DeviceSettings/StreamingCodec/StreamingCodecState';
import { readSetting } from '../../DeviceSettings/settingAccess';
import {
  TalkThroughEqIndexState,
  TalkThroughIsOnState,
  TalkThroughStreamingLevelState,
} from '../../DeviceSettings/TalkThrough/TalkThroughState';
import { TouchSensitivityState } from '../../DeviceSettings/TouchSensitivity/TouchSensitivityState';
import { VolumeBalanceState } from '../../DeviceSettings/VolumeBalance/VolumeBalanceState';
import { VolumeLevelState } from '../../DeviceSettings/VolumeLevel/VolumeLevelState';
import { VolumeStepState } from '../../DeviceSettings/VolumeStep/VolumeStepState';
import { VpIdState } from '../../DeviceSettings/VpId/VpIdState';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { rejectOtherApps } from './ownership';

/** What every device sends; newer firmware adds more. */
const SHORTEST = 26;

function put<T>(name: string, cell: DeviceCell<T>, value: NoInfer<T>): void {
  setAsTold(cell, value);
  logDebug(`${name}: ${value}`);
}

/** Spreads the record over the cells of its features. */
function take(record: readonly number[]): void {
  const at = (index: number, missing = 0) => record[index] ?? missing;
  const isOn = (index: number, missing = 0) => at(index, missing) !== 0;

  if (record.length < SHORTEST) throw new Error(`getProductSettings: ${record.length} entries`);
  rejectOtherApps(at(0));

  const isLeftPrimary = isOn(1);
  const [right, left] = [knownLevel(at(2)), knownLevel(at(3))];
  setAsTold(BudsInfoState, {
    primaryBud: isLeftPrimary ? 'L' : 'R',
    isSecondaryConnected: isOn(4),
  });
  logDebug(`primaryBud(LRinfo): ${at(1)} secondaryState: ${at(4)}`);
  setAsTold(BatteryInfoState, (levels) => ({
    ...levels,
    primaryLevel: isLeftPrimary ? left : right,
    secondaryLevel: isLeftPrimary ? right : left,
  }));
  logDebug(`battery: Rch=${right} Lch=${left}`);
  put('streamingCodec', StreamingCodecState, at(5));
  put('codecMode', CodecModeState, at(6));
  put('vpId', VpIdState, int2Hex(byte2Uint16(at(7), at(8)), false));
  put('volumeStep', VolumeStepState, at(9));
  put('volumeLevel', VolumeLevelState, at(10));
  put('volumeBalance', VolumeBalanceState, byte2Int8(at(11)));
  put('lowLatencyMode', LowLatencyModeState, isOn(12));
  const gfpsModelId = [13, 14, 15].map((index) => byte2Hex(at(index), false)).join('');
  GfpsModelIdFunc.setGfpsModelId(gfpsModelId);
  logDebug(`gfpsModelId: ${gfpsModelId}`);
  put('isTalkThroughOn', TalkThroughIsOnState, isOn(16));
  put('ttStreamingLevel', TalkThroughStreamingLevelState, at(17));
  put('ttEqIndex', TalkThroughEqIndexState, at(18));
  // The device counts the sensitivity from 0, the app from 1.
  setAsTold(TouchSensitivityState, { isEnabled: isOn(20), sensitivity: at(21) + 1 });
  logDebug(`touchState: ${at(20)} touchSensitivity: ${at(21) + 1}`);
  setAsTold(SidetoneState, { state: at(22), gain: at(23) });
  logDebug(`sidetoneState: ${at(22)} sidetoneGain: ${at(23)}`);
  put('operationLock', OperationLockState, isOn(24));
  put('multiTouchInterval', MultiTouchIntervalState, at(25));
  put('isCallActive', CallState, isOn(26));
  put('isMultipointEnabled', MultipointIsEnabledState, isOn(27, 1));
  setAsTold(AutoPowerOffOnIdleState, { isEnabled: isOn(28), timeoutMin: record[29] });
  logDebug(`autoPowerOffOnIdleEnabled: ${isOn(28)} autoPowerOffOnIdleTimeout: ${record[29] ?? ''}`);
}

export const ProductSettingsUtils = {
  supportsCommand: offers((features) => features.getProductSettings),
};

/** Most settings of newer RTK devices in a single reply. */
export const ProductSettingsFunc = {
  query: () =>
    readSetting(operations.getProductSettings, ProductSettingsUtils.supportsCommand, (record) => {
      logDebug(`getProductSettings: ${JSON.stringify(record)} ${record.length}`);
      take(record);
      return 'getProductSettings: END';
    }),
};
