import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { logDebug } from '../../../Utils/log';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../ConnectedDevice/NkDevice';
import { IsPlayingSoundscapeState } from '../../Soundscape/SoundscapeState';
import { asNumber, deviceSetting } from '../deviceSetting';
import { LeaBroadcastState } from '../LeAudioBroadcast/LeAudioBroadcastState';
import { IsPlayingMediaState } from '../MediaInformation/MediaInformationState';
import { MediaInformationUtils } from '../MediaInformation/MediaInformationUtils';
import { shownThenRead } from '../shownThenRead';
import { VolumeLevelState } from './VolumeLevelState';
import { VolumeLevelUtils } from './VolumeLevelUtils';

const store = getDefaultStore();

const REREAD_MS = 1000;

const { init, query, mutate, getRef } = deviceSetting({
  ...asNumber,
  initLine: 'init: VolumeLevel',
  cell: VolumeLevelState,
  isSupport: VolumeLevelUtils.isSupport,
  read: operations.getVolumeLevel,
  write: operations.setVolumeLevel,
  reports: operations.setOnVolumeLevelChanged,
  describe: (level) => `volumeLevel=${level}`,
  reportLine: (level) => `onVolumeLevelChanged:${level}`,
  writeLine: (level) => `setVolumeLevel ${level}`,
});

const SOURCES_OF_SOUND = [IsPlayingMediaState, IsPlayingSoundscapeState, LeaBroadcastState];

/** While nothing plays, a device with two sources cannot tell whose volume is meant. */
const needsBlockingSetVolumeLevel = (device: NkDevice) =>
  !!device.modelInfo.multipoint &&
  MediaInformationUtils.canGetMediaInformation(device) &&
  !SOURCES_OF_SOUND.some((cell) => store.get(cell));

/** The slider follows the finger, and returns to the device's level a second after its last move. */
const ignored = shownThenRead(VolumeLevelState, query, REREAD_MS);

/** Neither checks the range nor paces: `useVolumeLevelUseCase` does both. */
async function mutateIfHeard(level: number): Promise<void> {
  const device = getConnectedDevice();
  if (!device || !VolumeLevelUtils.isSupport(device)) return;
  if (!needsBlockingSetVolumeLevel(device)) return mutate(level);
  logDebug('setVolumeLevel is ignored because music is not plaing');
  ignored.show(level);
}

export const VolumeLevelFunc = { init, query, mutate: mutateIfHeard, getRefVolumeLevel: getRef };
