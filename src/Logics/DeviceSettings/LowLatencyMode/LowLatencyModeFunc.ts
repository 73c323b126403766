import { getDefaultStore } from 'jotai';
import { DeviceModelType } from '../../../Models/ProductIds';
import { operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { latestRun } from '../../../Utils/latestRun';
import { logDebugError } from '../../../Utils/log';
import { setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../ConnectionManager/ConnectionManagerFunc';
import { DeviceLoadingFunc } from '../../DeivceLoading/DeviceLoadingFunc';
import { CodecModeFunc } from '../CodecMode/CodecModeFunc';
import { deviceSetting } from '../deviceSetting';
import { StreamingCodecFunc } from '../StreamingCodec/StreamingCodecFunc';
import { followSlowDevice } from '../settingAccess';
import { untilAnswered } from '../untilAnswered';
import { LowLatencyModeState } from './LowLatencyModeState';
import { LowLatencyModeUtils } from './LowLatencyModeUtils';

const store = getDefaultStore();

const SETTLE_MS = 2000;
const SETTLE_STV2_MS = 3500;
const STREAM_START_MS = 1000;
const RECONNECTION_MS = 3000;

const unsupportedCodec = () => LowLatencyModeUtils.unsupportedCodec(getConnectedDevice());

/** Such models form their audio link anew at every switch, whichever codec is set. */
const dropsAudioLink = () => unsupportedCodec().length > 0;

/** No report tells the codec that comes with a switch. */
const followCodec = () => untilAnswered(CodecModeFunc.query).catch(logDebugError);

const switches = latestRun();

/** The device may be switched back before its audio link has returned: the last switch ends the pause. */
async function duringPause(work: () => Promise<void>): Promise<void> {
  const isLast = switches.begin();
  ConnectionManagerFunc.pause();
  try {
    await work();
  } finally {
    if (isLast()) ConnectionManagerFunc.resume();
  }
}

async function waitA2dpReconnectionIfNeed(): Promise<void> {
  if (!dropsAudioLink()) return;
  await duringPause(() => sleep_promise(RECONNECTION_MS));
  await followCodec();
  await StreamingCodecFunc.query().catch(logDebugError);
}

const setting = deviceSetting({
  initLine: 'init: LowLatencyMode',
  cell: LowLatencyModeState,
  isSupport: LowLatencyModeUtils.isSupport,
  read: operations.getLowLatencyMode,
  write: operations.setLowLatencyMode,
  reports: operations.setOnLowLatencyModeChanged,
  fromDevice: (reply) => (Array.isArray(reply) ? reply[0] : reply) !== 0,
  toDevice: (isOn) => [Number(isOn), 0],
  describe: (isOn) => `isOn=${isOn}`,
  report: (isOn) => setAnalyticsLogEvent('setLowLatencyMode', isOn),
  onReported: () => void waitA2dpReconnectionIfNeed().catch(logDebugError),
});

async function mutateWithCodecChange(isOn: boolean): Promise<void> {
  const device = getConnectedDevice();
  const isStv2 = device?.modelType === DeviceModelType.NKP_STV2;
  await duringPause(async () => {
    await setting.mutate(isOn).catch((error) => {
      if (device) void followSlowDevice(device, CodecModeFunc.query, CodecModeFunc.query());
      throw error;
    });
    await sleep_promise(isStv2 ? SETTLE_STV2_MS : SETTLE_MS);
    await CodecModeFunc.query().catch((error) => {
      void followCodec();
      throw error;
    });
    await sleep_promise(STREAM_START_MS);
    await StreamingCodecFunc.query().catch(logDebugError);
  });
}

const mutate = (isOn: boolean) =>
  DeviceLoadingFunc.during(async () => {
    if (dropsAudioLink()) return mutateWithCodecChange(isOn);
    await setting.mutate(isOn);
    await sleep_promise(SETTLE_MS);
  });

export const LowLatencyModeFunc = {
  init: setting.init,
  query: setting.query,
  mutate,
  /** The codec mode that is set cannot be kept with low latency. */
  needCodecChange: () => unsupportedCodec().includes(CodecModeFunc.getRefCodecMode()),
  getRefLowLatencyMode: setting.getRef,
  /** Returns the function that ends the subscription. */
  subscribe: (listener: (isOn: boolean) => void) =>
    store.sub(LowLatencyModeState, () => listener(setting.getRef())),
};
