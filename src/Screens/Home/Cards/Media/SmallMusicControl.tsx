import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ImageButton } from '../../../../Components/Buttons/ImageButton';
import { spoken } from '../../../../Localization/spoken';
import { logDeviceEvent } from '../../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../../../Logics/ConnectedDevice/ConnectedDevice';
import { MediaControlFunc } from '../../../../Logics/DeviceSettings/MediaControl/MediaControlFunc';
import { MediaInformationUtils } from '../../../../Logics/DeviceSettings/MediaInformation/MediaInformationUtils';
import { getThemeAsset } from '../../../../Logics/Theme/Theme';
import { phone } from '../../../../Native/phone';
import { logDebugError } from '../../../../Utils/log';
import { isMusicActive } from '../../../../Utils/Platform';
import { useIsPlayingMedia } from '../../../accessors/useMediaInformation';

const POLL_MS = 2000;
const PLAYER_REACTS_MS = 250;

/** The phone tells nobody when its player starts or stops. */
function usePhonePlays(): [isPlaying: boolean, refresh: () => void] {
  const [isPlaying, setPlaying] = useState(false);
  const refresh = useCallback(() => {
    isMusicActive().then(setPlaying).catch(logDebugError);
  }, []);
  useFocusEffect(
    useCallback(() => {
      refresh();
      const { timers } = phone();
      const timer = timers.setInterval(refresh, POLL_MS);
      return () => timers.clearInterval(timer);
    }, [refresh]),
  );
  return [isPlaying, refresh];
}

function press(key: () => Promise<void>, method: string): void {
  key().catch(logDebugError);
  logDeviceEvent('SetMediaInfoOnHome', { method });
}

export function SmallMusicControl() {
  const devicePlays = useIsPlayingMedia();
  const [phonePlays, refresh] = usePhonePlays();
  const isPlaying = MediaInformationUtils.canGetMediaInformation(getConnectedDevice())
    ? devicePlays
    : phonePlays;

  const playOrPause = () => {
    if (isPlaying) press(MediaControlFunc.pause, 'pause');
    else press(MediaControlFunc.play, 'play');
    phone().timers.setTimeout(refresh, PLAYER_REACTS_MS);
  };

  const key = { width: 25, height: 20, resizeMode: 'contain' } as const;
  return (
    <View style={styles.keys}>
      <ImageButton
        {...key}
        imageSource={getThemeAsset('music_backward')}
        aria-label={spoken('previousTrack')}
        onPress={() => press(MediaControlFunc.backward, 'prev')}
      />
      <ImageButton
        {...key}
        width={20}
        imageSource={getThemeAsset(isPlaying ? 'music_pause' : 'music_play')}
        aria-label={spoken(isPlaying ? 'pause' : 'play')}
        onPress={playOrPause}
      />
      <ImageButton
        {...key}
        imageSource={getThemeAsset('music_forward')}
        aria-label={spoken('nextTrack')}
        onPress={() => press(MediaControlFunc.forward, 'next')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  keys: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    height: 60,
    paddingHorizontal: 16,
  },
});
