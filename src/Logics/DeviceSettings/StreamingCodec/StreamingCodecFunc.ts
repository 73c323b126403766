import { getDefaultStore } from 'jotai';
import { StreamingCodecType } from '../../../Models/DeviceSettingTypes';
import { operations } from '../../../Transports/CommandTransport';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { StreamingCodecState } from './StreamingCodecState';
import { StreamingCodecUtils } from './StreamingCodecUtils';

const store = getDefaultStore();

const getRefStreamingCodec = () => store.get(StreamingCodecState);

function onStreamingCodecChanged(codec: number): void {
  if (!setAsTold(StreamingCodecState, codec)) return;
  logDebug(`onStreamingCodecChanged: ${StreamingCodecUtils.toString(codec)}`);
}

function init(): void {
  resetCell(StreamingCodecState);
  const device = getConnectedDevice();
  if (!device) return;
  device.transport.setOnStreamingCodecChanged?.(onStreamingCodecChanged);
  logDebug('init: StreamingCodec');
}

const query = () =>
  readSetting(operations.getStreamingCodec, StreamingCodecUtils.canGetStreamingCodec, (codec) => {
    // Between two tracks a device names none; the codec of the last one stays in view.
    if (codec !== StreamingCodecType.None) setAsTold(StreamingCodecState, codec);
    return `getStreamingCodec: ${StreamingCodecUtils.toString(codec)}`;
  });

export const StreamingCodecFunc = { init, query, getRefStreamingCodec };
