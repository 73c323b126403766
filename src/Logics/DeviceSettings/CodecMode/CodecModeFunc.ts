import { getDefaultStore } from 'jotai';
import { CodecModeType } from '../../../Models/SoundTypes';
import { operations } from '../../../Transports/CommandTransport';
import { int2Hex } from '../../../Utils/Converters';
import { logDebug } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import { analyticsEventType, setAnalyticsLogEvent } from '../../Analytics/Analytics';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { resetCell, setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { CodecModeState } from './CodecModeState';
import { CodecModeUtils } from './CodecModeUtils';
import {
  CODEC_TYPE_TO_FLAGS_MAP,
  codecModeToFlt3Codec,
  flt3CodecModeToCodecMode,
} from './codecCodes';

const store = getDefaultStore();
const { isSupport, isSupportV2, toString: labelOf } = CodecModeUtils;

function init(): void {
  resetCell(CodecModeState);
  logDebug('init: CodecMode');
}

const queryFlags = () =>
  readSetting(operations.getCodecModeV2, isSupport, (flags) => {
    const entry = CODEC_TYPE_TO_FLAGS_MAP.find(({ codecFlags }) => codecFlags === flags);
    if (!entry) throw new Error(`getCodecModeV2: Invalid codec flags ${int2Hex(flags)}`);
    setAsTold(CodecModeState, entry.codecMode);
    return `getCodecMode: ${labelOf(entry.codecMode)}`;
  });

const queryNumber = () =>
  readSetting(operations.getCodecMode, isSupport, (code) => {
    const wanted = flt3CodecModeToCodecMode(code, getConnectedDevice()?.modelType);
    const isOutOfReach = isIOS() && !CodecModeUtils.isIosSupportedCodec(wanted);
    const mode = isOutOfReach ? CodecModeType.SBC : wanted;
    setAsTold(CodecModeState, mode);
    return `getCodecMode: original=${labelOf(code)} filtered=${labelOf(mode)}`;
  });

const query = () => (isSupportV2(getConnectedDevice()) ? queryFlags() : queryNumber());

const report = (mode: number) => setAnalyticsLogEvent(analyticsEventType.setCodec, labelOf(mode));

async function mutateFlags(mode: number): Promise<void> {
  const entry = CODEC_TYPE_TO_FLAGS_MAP.find(({ codecMode }) => codecMode === mode);
  if (!entry) throw new Error(`setCodecModeV2: Invalid codec type ${mode}`);
  await changeSetting(operations.setCodecModeV2, isSupport, [entry.codecFlags], {
    set: () => tentatively(CodecModeState, mode),
    reread: queryFlags,
    line: `setCodecMode: ${labelOf(mode)}`,
    report: () => report(mode),
  });
}

const mutateNumber = (device: NkDevice, mode: number) =>
  changeSetting(
    operations.setCodecMode,
    isSupport,
    [codecModeToFlt3Codec(mode, device.modelType)],
    {
      set: () => tentatively(CodecModeState, mode),
      reread: queryNumber,
      failsAfterReread: true,
      line: `setCodecMode: ${labelOf(mode)}`,
      report: () => report(mode),
    },
  );

/** Only stores the wish in the device: the caller sees to the restart or the new audio link. */
async function mutate(mode: number): Promise<void> {
  const device = getConnectedDevice();
  if (!device || !isSupport(device)) return;
  await (isSupportV2(device) ? mutateFlags(mode) : mutateNumber(device, mode));
}

export const CodecModeFunc = {
  init,
  query,
  mutate,
  getRefCodecMode: () => store.get(CodecModeState),
};
