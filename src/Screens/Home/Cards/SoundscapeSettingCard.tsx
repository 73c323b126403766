import { View } from 'react-native';
import { AutoScrollText } from '../../../Components/AutoScrollText';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { testId } from '../../../Components/testId';
import { SoundscapeSvg, VArrowSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { tapSettingCardOpenClose } from '../../../Logics/Analytics/HomeEvents';
import { logDeviceEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { timerWithSoundscape } from '../../../Logics/Analytics/SoundscapeEvents';
import { SoundscapeFunc } from '../../../Logics/Soundscape/SoundscapeFunc';
import type { SoundTrack } from '../../../Logics/Soundscape/SoundscapeState';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { hasVariant } from '../../../Logics/Theme/Theme';
import { DeviceFunctionType } from '../../../Models/HomeFunctions';
import { navigate } from '../../../Utils/navigation';
import {
  useDownloadedIds,
  useDownloadingIds,
  useSelectedTrack,
  useSoundTrackList,
} from '../../accessors/useSoundscape';
import { download, usePlayerControl } from '../../Soundscape/playback';
import { PlayPauseButton, SoundscapeStateIcon, TrackLine } from '../../Soundscape/trackParts';
import { SettingCard } from './SettingCard';
import { useSettingCardOpenState } from './useSettingCardOpenState';

const openScreen = () => navigate('Soundscape');

async function pressPlayPauseButton(track: SoundTrack): Promise<void> {
  const method = SoundscapeFunc.getRefIsPlaying() ? 'Pause' : 'Play';
  const mustSelect = SoundscapeFunc.getRefSelectedId() === '';
  if (mustSelect && !(await SoundscapeFunc.changeSelectedTrack(track))) return;
  await SoundscapeFunc.togglePlayAndPause();
  logDeviceEvent('SetSoundscapeOnHome', { selectedSoundName: track.name, method });
  timerWithSoundscape();
}

const Summary = ({ track }: { track: SoundTrack }) => (
  <View style={styles.summary}>
    <AutoScrollText
      text={track.name.replace(/\r?\n/g, ' ')}
      textStyle={styles.name}
      style={styles.nameRoom}
      testId={testId.soundScapeSettingCardCloseText}
    />
    <SoundscapeStateIcon track={track} small />
  </View>
);

/** The selected track, or else the first one. */
export function SoundscapeSettingCard() {
  const [isOpen, setOpen] = useSettingCardOpenState(DeviceFunctionType.Soundscape);
  const [first] = useSoundTrackList();
  const track = useSelectedTrack() ?? first;
  const isDownloaded = useDownloadedIds().some((id) => id === track?.id);
  const isDownloading = useDownloadingIds().length > 0;
  const control = usePlayerControl();

  return (
    <SettingCard
      title={messages.SOUNDSCAPE}
      icon={<SoundscapeSvg />}
      testId={testId.soundScapeSettingCard}
      isOpen={isOpen}
      onPressOpenClose={(open) => {
        setOpen(open);
        tapSettingCardOpenClose(open, 'Soundscape');
      }}
      onPressSetting={openScreen}
      toggle={
        track &&
        isDownloaded && (
          <PlayPauseButton onPress={() => control(() => pressPlayPauseButton(track))} />
        )
      }
      footerTitle={track ? <Summary track={track} /> : '-'}
    >
      <PressableOpacity
        disabled={isDownloaded || isDownloading}
        onPress={
          track
            ? () => download(track, () => SoundscapeFunc.changeSelectedTrack(track))
            : openScreen
        }
      >
        <TrackLine track={track} hasEmblem={hasVariant('replaceSoundscapeIcon')}>
          {track ? <SoundscapeStateIcon track={track} /> : <VArrowSvg rotate={270} />}
        </TrackLine>
      </PressableOpacity>
    </SettingCard>
  );
}

const styles = EStyleSheetWrapper.create({
  summary: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  nameRoom: { maxWidth: '80%' },
  name: { fontSize: 14, color: '$textPrimary' },
});
