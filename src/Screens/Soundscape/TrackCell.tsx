import { View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { CheckBoxSvg } from '../../Icons';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import type { SoundTrack } from '../../Logics/Soundscape/SoundscapeState';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useDownloadedIds } from '../accessors/useSoundscape';
import { download, usePlayerControl } from './playback';
import { SoundscapeStateIcon, TrackLine } from './trackParts';

interface Props {
  track: SoundTrack;
  /** In delete mode a tap ticks the track, and does nothing else. */
  tick?: { isTicked: boolean; toggle: () => void } | undefined;
}

export function TrackCell({ track, tick }: Props) {
  const isDownloaded = useDownloadedIds().includes(track.id);
  const control = usePlayerControl();

  function onPressTrack(): void {
    if (!isDownloaded) download(track);
    else control(() => SoundscapeFunc.playOrPause(track));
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
