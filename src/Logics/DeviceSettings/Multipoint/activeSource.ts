import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { LeAudioMultipointFunc } from '../LeAudioMultipoint/LeAudioMultipointFunc';
import { MediaInformationFunc } from '../MediaInformation/MediaInformationFunc';
import { StreamingCodecFunc } from '../StreamingCodec/StreamingCodecFunc';
import { askOn } from '../untilAnswered';
import { VolumeLevelFunc } from '../VolumeLevel/VolumeLevelFunc';
import { pairedSources, queryPairedDeviceList } from './pairedSources';

/** The new source tells the device what it plays only bit by bit. */
async function readWhatPlays(): Promise<void> {
  await sleep_promise(1500);
  await askOn(MediaInformationFunc.queryInformation);
  await askOn(StreamingCodecFunc.query);
  await askOn(VolumeLevelFunc.query);
  await sleep_promise(1000);
  await askOn(MediaInformationFunc.queryInformation);
}

/** The device has turned to another source, of either list. */
export async function onActiveDeviceChanged(address: string): Promise<void> {
  if (!getConnectedDevice()) return;
  const sources = [...pairedSources.get(), ...LeAudioMultipointFunc.getRefLeaBondedDeviceList()];
  if (sources.filter(({ isActive }) => isActive).length !== 1) {
    // The lists have missed something.
    await askOn(queryPairedDeviceList);
    await askOn(LeAudioMultipointFunc.queryLeaBondedDeviceList);
    return;
  }
  LeAudioMultipointFunc.onActiveDeviceChanged(address);
  if (pairedSources.markActive(address)) await readWhatPlays();
}
