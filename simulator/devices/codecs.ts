import { CodecModeType } from '../../src/Models/SoundTypes';
import type { DeviceCore } from './DeviceCore';
import type { DeviceRecord } from './DeviceRecord';
import { RefusedRequest } from './RefusedRequest';

const { AUTO, AAC, SBC, LDAC } = CodecModeType;

/** The selected codec travels as a number, or as a set of flags in newer firmware. */
const FLAGS_BY_MODE = [0, 7, 3, 1, 19, 11, 67, 35];
/** What streams under each mode: AAC where the device may choose. */
const STREAMING_BY_MODE = [2, 3, 2, 1, 6, 5, 7, 8];
/** These choose LDAC instead. */
const PREFER_LDAC = ['ORB6', 'OPA1'];

/** FLT3 has two codecs, and counts them from 0. */
const FLT3_MODES: readonly number[] = [AAC, SBC];
const isFlt3 = ({ model }: DeviceRecord) => model === 'NKP-FLT3';

export const codecNumber = (state: DeviceRecord) =>
  isFlt3(state) ? Math.max(0, FLT3_MODES.indexOf(state.codec.mode)) : state.codec.mode;

export const codecFlags = (mode: number) => FLAGS_BY_MODE[mode] ?? 0;

/** What the device and this phone agree on for a new audio link. */
export function agreedCodec({ code, phone, state }: DeviceCore): number {
  let { mode } = state.codec;
  if (mode === AUTO && PREFER_LDAC.includes(code)) mode = LDAC;
  if (phone.os === 'ios' && mode !== SBC) mode = AAC;
  return STREAMING_BY_MODE[mode] ?? 0;
}

const endsLowLatency = ({ model, state }: DeviceCore, mode: number) =>
  !!model.supportFeatures
    .lowLatencyUnsupportedCodec?.(state.firmware.primary)
    .some((other) => other === mode);

function switchCodec(device: DeviceCore, mode: number): void {
  device.write({ codec: { mode, isNew: true } });
  if (device.model.supportFeatures.codecNoReset) device.renewAudioLink();
}

/** The codec streams from the next audio link on. Some models see to that link by themselves. */
export function selectCodec(device: DeviceCore, number: number): void {
  const mode = isFlt3(device.state) ? (FLT3_MODES[number] ?? AAC) : number;
  if (endsLowLatency(device, mode)) device.write({ lowLatency: false });
  switchCodec(device, mode);
}

export function selectCodecFlags(device: DeviceCore, flags: number): void {
  const mode = FLAGS_BY_MODE.indexOf(flags);
  if (mode < 0) throw new RefusedRequest(`No codec has the flags ${flags}`);
  selectCodec(device, mode);
}

/** Low latency has come on, at the app's wish or by a key. */
export function giveUpSlowCodec(device: DeviceCore): void {
  if (endsLowLatency(device, device.state.codec.mode)) switchCodec(device, AAC);
}

export function selectLowLatency(device: DeviceCore, mode: number): void {
  device.write({ lowLatency: mode !== 0 });
  if (mode !== 0) giveUpSlowCodec(device);
}
