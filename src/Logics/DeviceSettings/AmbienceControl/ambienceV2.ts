/** The second generation: mode and hear-through level are apart, and talk-through suspends both. */

import { getDefaultStore } from 'jotai';
import { NotImplementedError } from '../../../Models/errors';
import { ProtocolType } from '../../../Models/ProductIds';
import { AmbienceMode } from '../../../Models/SoundTypes';
import { operations } from '../../../Transports/CommandTransport';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug } from '../../../Utils/log';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { setAsTold, tentatively } from '../deviceCells';
import { changeSetting, readSetting } from '../settingAccess';
import { TalkThroughIsOnState } from '../TalkThrough/TalkThroughState';
import { queryTalkThroughIsOn } from '../TalkThrough/talkThroughQuery';
import { askOn } from '../untilAnswered';
import { AmbienceModeState, HearThroughLevelState } from './AmbienceControlState';
import { AmbienceControlUtils } from './AmbienceControlUtils';

const store = getDefaultStore();
const { HEAR_THROUGH, NOISE_CANCEL, UNSPECIFIED } = AmbienceMode;

/** Until the device tells its hear-through level, after a switch to that mode. */
const LEVEL_READY_MS = { atDevice: 300, rtk: 400, rtkFromNoiseCancel: 1500 };

const hasHearThrough = offers((features) => features.hearThrough);
const isRtk = ({ modelInfo }: NkDevice) => modelInfo.protocolType === ProtocolType.RTK;
const isTalkThroughOn = () => store.get(TalkThroughIsOnState);

const getHearThroughLevel = () =>
  readSetting(operations.getHearThroughLevel, hasHearThrough, (level) => {
    setAsTold(HearThroughLevelState, level);
    return `getHearThroughLevel: ${level}`;
  });

const setHearThroughLevel = (level: number) =>
  changeSetting(operations.setHearThroughLevel, hasHearThrough, [level], {
    set: () => tentatively(HearThroughLevelState, level),
    reread: getHearThroughLevel,
    line: `setHearThroughLevel: ${level}`,
  });

export async function getAmbienceModeV2(device: NkDevice): Promise<void> {
  if (!device.transport.getAmbienceModeV2) throw new NotImplementedError('getAmbienceModeV2');
  await queryTalkThroughIsOn();
  if (isTalkThroughOn()) return;
  await readSetting(
    operations.getAmbienceModeV2,
    AmbienceControlUtils.canSetAmbienceMode,
    (mode) => {
      setAsTold(AmbienceModeState, mode);
      return `getAmbienceModeV2: ${mode}`;
    },
  );
  const mode = store.get(AmbienceModeState);
  if (isRtk(device) && (mode === UNSPECIFIED || mode === NOISE_CANCEL)) return;
  await getHearThroughLevel();
}

export async function setAmbienceModeV2(
  device: NkDevice,
  mode: number,
  level?: number,
): Promise<void> {
  if (!device.transport.setAmbiecneModeV2) throw new NotImplementedError('setAmbiecneModeV2');
  if (isTalkThroughOn()) throw new Error('setAmbienceModeV2: Talk Through is ON');

  const before = store.get(AmbienceModeState);
  if (mode !== before) {
    await changeSetting(
      operations.setAmbiecneModeV2,
      AmbienceControlUtils.canSetAmbienceMode,
      [mode],
      {
        set: () => tentatively(AmbienceModeState, mode),
        reread: () => getAmbienceModeV2(device),
        failsAfterReread: true,
        line: `setAmbienceModeV2: ${mode}`,
      },
    );
  }

  if (store.get(AmbienceModeState) !== HEAR_THROUGH) return;
  if (level !== undefined) await setHearThroughLevel(level);
  else if (isRtk(device)) {
    const { rtk, rtkFromNoiseCancel } = LEVEL_READY_MS;
    await sleep_promise(before === NOISE_CANCEL ? rtkFromNoiseCancel : rtk);
    // The device has taken the change, whether it answers now or not.
    await askOn(getHearThroughLevel);
  }
}

export async function onAmbienceModeChangedV2(_device: NkDevice, mode: number): Promise<void> {
  const before = store.get(AmbienceModeState);
  if (isTalkThroughOn() || !setAsTold(AmbienceModeState, mode)) return;
  logDebug(`onAmbienceModeChanged: ${before} => ${mode}`);
  if (mode !== HEAR_THROUGH) return;
  await sleep_promise(LEVEL_READY_MS.atDevice);
  await askOn(getHearThroughLevel);
}
