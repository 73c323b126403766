import { View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { CheckBoxSvg } from '../../Icons';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import type { SoundTrack } from '../../Logics/Soundscape/SoundscapeState';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useDownloadedIds, useSelectedId } from '../accessors/useSoundscape';
import { download, usePlayerControl } from './playback';
import { SoundscapeStateIcon, TrackLine } from './trackParts';

interface Props {
  track: SoundTrack;
  /** In delete mode a tap ticks the track, and does nothing else. */
  tick?: { isTicked: boolean; toggle: () => void } | undefined;
}

export function TrackCell({ track, tick }: Props) {
  const isDownloaded = useDownloadedIds().includes(track.id);
  const isSelected = useSelectedId() === track.id;
  const control = usePlayerControl();

  async function selectAndPlay(): Promise<void> {
    if (await SoundscapeFunc.changeSelectedTrack(track)) await SoundscapeFunc.play();
  }

  function onPressTrack(): void {
    if (!isDownloaded) download(track);
    else if (isSelected) control(SoundscapeFunc.togglePlayAndPause);
    else control(selectAndPlay);
  }

  return (
    <PressableOpacity
      role={tick ? 'checkbox' : 'button'}
      aria-checked={tick?.isTicked}
      onPress={tick?.toggle ?? onPressTrack}
      style={styles.cell}
    >
      {tick && <CheckBoxSvg type={tick.isTicked ? 'check-box' : 'blank'} />}
      <View style={styles.line}>
        <TrackLine track={track}>
          <SoundscapeStateIcon track={track} />
        </TrackLine>
      </View>
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  cell: { flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20 },
  line: { flex: 1, paddingVertical: 4 },
});
