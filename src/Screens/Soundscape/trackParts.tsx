/** What the card, the list and the sheet show of a track. */
import { type ReactNode, useState } from 'react';
import { ActivityIndicator, Image, View } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Text } from '../../Components/Text';
import { TouchArea } from '../../Components/TouchArea';
import { DownloadSvg, PauseIconSvg, PauseSvg, PlayingSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { spoken } from '../../Localization/spoken';
import type { SoundTrack } from '../../Logics/Soundscape/SoundscapeState';
import { SoundscapeUtils } from '../../Logics/Soundscape/SoundscapeUtils';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getThemeAsset, isDark } from '../../Logics/Theme/Theme';
import { LocalImages } from '../../Utils/LocalImages';
import {
  useDownloadedIds,
  useDownloadingIds,
  useIsPlayingSoundscape,
  useSelectedId,
} from '../accessors/useSoundscape';

const ICON = 44;
const BUTTON = 40;

/** The built-in picture stands in until the track's own has come, which may be never. */
function TrackImage({ url }: { url: string }) {
  const [loadedUrl, setLoadedUrl] = useState<string>();
  return (
    <>
      {url !== loadedUrl && <Image source={LocalImages.sound_scape_default} style={styles.image} />}
      {url !== '' && (
        <Image source={{ uri: url }} onLoad={() => setLoadedUrl(url)} style={styles.image} />
      )}
    </>
  );
}

interface TrackLineProps {
  track: SoundTrack | undefined;
  /** The theme is an edition's, whose own tracks bear its emblem. */
  hasEmblem?: boolean;
  /** At the right end. */
  children?: ReactNode;
}

/** Icon and name, for a row around them. */
export const TrackLine = ({ track, hasEmblem = false, children }: TrackLineProps) => (
  <View style={styles.line}>
    <View aria-hidden style={styles.icon}>
      {hasEmblem && track?.group.includes('collab') ? (
        getThemeAsset('lun7_gx_icon')
      ) : (
        <TrackImage url={track?.icon[isDark() ? 'dark' : 'light'] ?? ''} />
      )}
    </View>
    <Text numberOfLines={2} style={styles.name}>
      {track?.name ?? messages.ME_243}
    </Text>
    <View style={styles.end}>{children}</View>
  </View>
);

export function SoundscapeStateIcon({ track, small }: { track: SoundTrack; small?: boolean }) {
  const isQueued = useDownloadingIds().includes(track.id);
  const isDownloaded = useDownloadedIds().includes(track.id);
  const isSelected = useSelectedId() === track.id;
  const isPlaying = useIsPlayingSoundscape();
  const size = small ? 16 : 24;

  if (isQueued) {
    return (
      <ActivityIndicator aria-label={messages.BU_16} color="grey" size={small ? 12 : 'small'} />
    );
  }
  if (!isDownloaded) {
    return (
      <>
        <DownloadSvg iconSize={size} />
        {!small && <Text style={styles.size}>{`${SoundscapeUtils.trackSize(track)}MB`}</Text>}
      </>
    );
  }
  if (!isSelected) return null;
  return isPlaying ? (
    <Image source={getThemeAsset('soundscape_play')} style={{ width: size, height: size }} />
  ) : (
    <PauseIconSvg iconSize={(size * 7) / 6} />
  );
}

export function PlayPauseButton({ onPress }: { onPress: () => void }) {
  const isPlaying = useIsPlayingSoundscape();
  return (
    <PressableOpacity
      aria-label={`${spoken(isPlaying ? 'pause' : 'play')}: ${messages.SOUNDSCAPE}`}
      onPress={onPress}
      style={styles.button}
    >
      <TouchArea width={BUTTON} height={BUTTON} />
      {isPlaying ? <PauseSvg /> : <PlayingSvg />}
    </PressableOpacity>
  );
}

const styles = EStyleSheetWrapper.create({
  line: { flexGrow: 1, minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 14 },
  icon: { width: ICON, height: ICON, alignItems: 'center', justifyContent: 'center' },
  image: { position: 'absolute', width: ICON, height: ICON, borderRadius: 9 },
  name: { flex: 1, fontSize: 15, color: '$textPrimary' },
  end: { minWidth: BUTTON, alignItems: 'center' },
  size: { fontSize: 10, color: '$textSecondary' },
  button: { width: BUTTON, height: BUTTON, alignItems: 'center', justifyContent: 'center' },
});
