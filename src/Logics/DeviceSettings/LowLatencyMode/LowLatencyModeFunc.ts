import { getDefaultStore } from 'jotai';
import { DeviceModelType } from '../../../Models/ProductIds';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../ConnectionManager/ConnectionManagerFunc';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { CodecModeFunc } from '../CodecMode/CodecModeFunc';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { StreamingCodecFunc } from '../StreamingCodec/StreamingCodecFunc';
import { changeSetting, readSetting } from '../settingAccess';
import { LowLatencyModeState } from './LowLatencyModeState';
import { LowLatencyModeUtils } from './LowLatencyModeUtils';

const store = getDefaultStore();

const SETTLE_MS = 2000;
const SETTLE_STV2_MS = 3500;
const STREAM_START_MS = 1000;
const RECONNECTION_MS = 3000;

const getRefLowLatencyMode = () => store.get(LowLatencyModeState);
const unsupportedCodec = () => LowLatencyModeUtils.unsupportedCodec(getConnectedDevice());

/** Such models form their audio link anew at every switch, whichever codec is set. */
const dropsAudioLink = () => unsupportedCodec().length > 0;

async function waitA2dpReconnectionIfNeed(): Promise<void> {
  if (!dropsAudioLink()) return;
  ConnectionManagerFunc.pause();
  await sleep_promise(RECONNECTION_MS);
  ConnectionManagerFunc.resume();
  await CodecModeFunc.query().catch(logDebugError);
  await StreamingCodecFunc.query().catch(logDebugError);
}

function onLowLatencyModeChanged(mode: number): void {
  const isOn = mode !== 0;
  if (!setAsTold(LowLatencyModeState, isOn)) return;
  logDebug(`onLowLatencyModeChanged: isOn=${isOn}`);
  waitA2dpReconnectionIfNeed().catch(logDebugError);
}

function init(): void {
  resetCell(LowLatencyModeState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnLowLatencyModeChanged?.(onLowLatencyModeChanged);
  logDebug('init: LowLatencyMode');
}

const query = () =>
  readSetting('getLowLatencyMode', LowLatencyModeUtils.isSupport, (reply) => {
    const isOn = (Array.isArray(reply) ? reply[0] : reply) !== 0;
    setAsTold(LowLatencyModeState, isOn);
    return `getLowLatencyMode: isOn=${isOn}`;
  });

const write = (isOn: boolean) =>
  changeSetting('setLowLatencyMode', LowLatencyModeUtils.isSupport, [Number(isOn), 0], {
    set: () => tentatively(LowLatencyModeState, isOn),
    reread: query,
    line: `setLowLatencyMode: isOn=${isOn}`,
    report: () => setAnalyticsLogEvent(analyticsEventType.setLowLatencyMode, isOn),
  });

async function mutateWithCodecChange(isOn: boolean): Promise<void> {
  const isStv2 = getConnectedDevice()?.modelType === DeviceModelType.NKP_STV2;
  ConnectionManagerFunc.pause();
  try {
    await write(isOn);
    await sleep_promise(isStv2 ? SETTLE_STV2_MS : SETTLE_MS);
    await CodecModeFunc.query();
    await sleep_promise(STREAM_START_MS);
    await StreamingCodecFunc.query().catch(logDebugError);
  } finally {
    ConnectionManagerFunc.resume();
  }
}

const mutate = (isOn: boolean) =>
  DeviceLoadingFunc.during(async () => {
    if (dropsAudioLink()) return mutateWithCodecChange(isOn);
    await write(isOn);
    await sleep_promise(SETTLE_MS);
  });

export const LowLatencyModeFunc = {
  init,
  query,
  mutate,
  /** The codec mode that is set cannot be kept with low latency. */
  needCodecChange: () => unsupportedCodec().includes(CodecModeFunc.getRefCodecMode()),
  getRefLowLatencyMode,
  /** Returns the function that ends the subscription. */
  subscribe: (listener: (isOn: boolean) => void) =>
    store.sub(LowLatencyModeState, () => listener(getRefLowLatencyMode())),
};
