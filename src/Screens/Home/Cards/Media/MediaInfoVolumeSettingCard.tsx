import { View } from 'react-native';
import { AutoScrollText } from '../../../../Components/AutoScrollText';
import { Divider } from '../../../../Components/Divider';
import { Text } from '../../../../Components/Text';
import { testId } from '../../../../Components/testId';
import { useAppSize } from '../../../../Components/useAppSize';
import { VolumeUpSvg } from '../../../../Icons';
import { messages } from '../../../../Localization/messages';
import { getConnectedDevice } from '../../../../Logics/ConnectedDevice/ConnectedDevice';
import { MediaInformationUtils } from '../../../../Logics/DeviceSettings/MediaInformation/MediaInformationUtils';
import { MultipointUtils } from '../../../../Logics/DeviceSettings/Multipoint/MultipointUtils';
import { VolumeStepUtils } from '../../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { EStyleSheetWrapper } from '../../../../Logics/Theme/EStyleSheetWrapper';
import { navigate } from '../../../../Utils/navigation';
import { useAppDevice } from '../../../accessors/useAppDevice';
import { useLeaBroadcastState } from '../../../accessors/useLeaBroadcast';
import { usePlayingMediaInformation } from '../../../accessors/useMediaInformation';
import { useQuickHearThroughIsOn } from '../../../accessors/useQuickHearThrough';
import { useVolumeStep } from '../../../accessors/useVolumeStep';
import { SoundSlider } from '../../../SoundSettings/Volume/SoundSlider';
import { CardFrame, GearButton } from '../SettingCard';
import { ConnectedListComponent } from './ConnectedListComponent';
import { SmallMusicControl } from './SmallMusicControl';

function MediaInfoComponent() {
  const { title, artist } = usePlayingMediaInformation();
  const isBroadcast = useLeaBroadcastState();
  const { activeDevice } = useAppDevice();
  // Over LE Audio the device learns no artist.
  const knowsArtist = activeDevice !== undefined && activeDevice.connectionType !== 'LeAudio';

  if (isBroadcast)
    return (
      <AutoScrollText
        center
        text={messages.PLAYING_BROADCAST_AUDIO}
        textStyle={styles.artist}
        style={styles.line}
      />
    );
  if (title === '') return <Text style={[styles.title, styles.nothing]}>{messages.ME_023_02}</Text>;
  return (
    <>
      <AutoScrollText center text={title} textStyle={styles.title} style={styles.line} />
      {knowsArtist && (
        <AutoScrollText center text={artist} textStyle={styles.artist} style={styles.line} />
      )}
    </>
  );
}

const MusicControlComponent = () => (useLeaBroadcastState() ? null : <SmallMusicControl />);

function VolumeSliderComponent() {
  const hasSteps = VolumeStepUtils.isSupport(getConnectedDevice());
  const maxLevel = VolumeStepUtils.toMaxLevel(useVolumeStep());
  const isQuickHearThrough = useQuickHearThroughIsOn();
  const { width } = useAppSize();
  return (
    <View style={styles.volume}>
      <View style={styles.side}>
        <VolumeUpSvg iconSize={22} />
        {hasSteps && <Text style={styles.steps}>{maxLevel} step</Text>}
      </View>
      <SoundSlider barLength={width * (hasSteps ? 0.5 : 0.6)} />
      {hasSteps && (
        <View style={[styles.side, styles.right]}>
          <GearButton
            title={messages.FU_CU_23}
            disabled={isQuickHearThrough}
            onPress={() => navigate('VolumeStep')}
            testId={testId.volumeSlider}
          />
        </View>
      )}
    </View>
  );
}

/** Sources, track, player keys and volume. Each part follows its own cells. */
export function MediaInfoVolumeSettingCard() {
  const device = getConnectedDevice();
  return (
    <CardFrame>
      {MultipointUtils.isSupportManagement(device) && <ConnectedListComponent />}
      {MediaInformationUtils.canGetMediaInformation(device) && (
        <View style={styles.track}>
          <MediaInfoComponent />
        </View>
      )}
      <MusicControlComponent />
      <View style={styles.divider}>
        <Divider />
      </View>
      <VolumeSliderComponent />
    </CardFrame>
  );
}

const styles = EStyleSheetWrapper.create({
  track: { minHeight: 64, gap: 2, paddingTop: 12, paddingHorizontal: 16, justifyContent: 'center' },
  line: { flexGrow: 0 },
  title: { fontSize: 18, color: '$textPrimary' },
  artist: { fontSize: 14, color: '$textTertiary' },
  nothing: { textAlign: 'center', color: '$textSecondary' },
  divider: { marginHorizontal: 16 },
  volume: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    minHeight: 64,
    paddingHorizontal: 8,
  },
  side: { minWidth: 48, alignItems: 'center' },
  right: { minWidth: 40 },
  steps: { fontSize: 12, color: '$textSecondary' },
});
