import { useState } from 'react';
import { View } from 'react-native';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Divider } from '../../Components/Divider';
import { IosHelpCircleSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { alertConfirm } from '../../Logics/Alerts/Alerts';
import { logDeviceEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { BudsTimerUtils } from '../../Logics/DeviceSettings/BudsTimer/BudsTimerUtils';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor, hasVariant } from '../../Logics/Theme/Theme';
import { navigate, useNavigation } from '../../Utils/navigation';
import { isAppInForeground } from '../../Utils/Platform';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useDownloadedIds, useDownloadingIds, useSelectedTrack } from '../accessors/useSoundscape';
import { SoundSliderWithIcon } from '../SoundSettings/Volume/SoundSlider';
import { ExpandableDescriptionFrame } from './ExpandableDescriptionFrame';
import { download, usePlayerControl } from './playback';
import { SoundscapeHalfModal } from './SoundscapeHalfModal';
import { PlayPauseButton, SoundscapeStateIcon, TrackLine } from './trackParts';

function openTimers(): void {
  navigate('BudsTimer');
  logDeviceEvent('TapPrivateTimerLink', { isGotoPrivateTimer: 'true' });
}

const TimerLink = () => (
  <View style={styles.timerRow}>
    <LinkButton role="link" title={messages.RELAX_TIMER} onPress={openTimers} />
    <PressableOpacity
      aria-label={`${messages.BU_05}: ${messages.RELAX_TIMER}`}
      onPress={() => alertConfirm(messages.SOUNDTIMER_INFOMATION)}
      style={styles.target}
    >
      <IosHelpCircleSvg iconSize={18} color={getColor('$textSecondary')} />
    </PressableOpacity>
  </View>
);

/** The selected track, and when drawn up its description and the volume. */
export function PlayerSheet(props: { isShow: boolean; shouldCollapse: boolean }) {
  const hasTimer = BudsTimerUtils.isSupport(useConnectedDevice());
  const track = useSelectedTrack();
  const control = usePlayerControl();
  const isDownloaded = useDownloadedIds().some((id) => id === track?.id);
  const queue = useDownloadingIds();
  const navigation = useNavigation();
  const [isHeld, setHeld] = useState(false);

  async function togglePlayPause(): Promise<void> {
    if (!track || isDownloaded || SoundscapeFunc.getRefIsPlaying()) {
      return SoundscapeFunc.togglePlayAndPause();
    }
    // It has a new version. That plays for a user who waits for it, which nobody does behind other downloads.
    const isWaitedFor = () => queue.length === 0 && navigation.isFocused() && isAppInForeground();
    download(track, () => isWaitedFor() && control(SoundscapeFunc.play));
  }

  const trackRow = (
    <View style={[styles.trackRow, !hasTimer && styles.alone]}>
      <TrackLine track={track} hasEmblem={hasVariant('replaceHomeBackground')}>
        {track && queue.includes(track.id) ? (
          <SoundscapeStateIcon track={track} />
        ) : (
          <PlayPauseButton onPress={() => control(togglePlayPause)} />
        )}
      </TrackLine>
    </View>
  );

  return (
    <SoundscapeHalfModal
      {...props}
      isLocked={isHeld}
      collapsed={
        <View style={styles.content}>
          {trackRow}
          {hasTimer && <TimerLink />}
        </View>
      }
      expanded={
        <View style={styles.content}>
          {trackRow}
          <View style={styles.description}>
            <ExpandableDescriptionFrame
              key={track?.name}
              text={track?.description ?? ''}
              onHeld={setHeld}
            >
              <SoundSliderWithIcon />
            </ExpandableDescriptionFrame>
          </View>
          {hasTimer && <Divider />}
          {hasTimer && <TimerLink />}
        </View>
      }
    />
  );
}

const styles = EStyleSheetWrapper.create({
  content: { width: '100%' },
  trackRow: { paddingHorizontal: 20 },
  alone: { marginTop: 16 },
  description: { marginTop: 12, marginBottom: 24 },
  timerRow: { height: 56, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  target: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
