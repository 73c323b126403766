import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CustomSlider } from '../../../Components/Slider/CustomSlider';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { SliderKnobCircleSvg } from '../../../Icons';
import { spoken } from '../../../Localization/spoken';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { canUseDeviceVolumeControl } from '../../../Logics/DeviceUtils/DeviceUtils';
import { getColor, getThemeAsset, useAppTheme } from '../../../Logics/Theme/Theme';
import { useQuickHearThroughIsOn } from '../../accessors/useQuickHearThrough';
import { type LevelControl, useDeviceLevelControl, useOsLevelControl } from './useLevelControl';

function VolumeBar({ control, length }: { control: LevelControl; length: number }) {
  // The device turns the music down by itself meanwhile.
  const isLocked = useQuickHearThroughIsOn();
  return (
    <CustomSlider
      {...control.sliderProps}
      aria-label={spoken('volume')}
      length={length}
      barWeight={6}
      barColor={getColor('$surfaceSecondary')}
      barFillColor={getColor('$componentPrimary')}
      thumbElement={isLocked ? <View /> : <SliderKnobCircleSvg />}
      inoperable={isLocked}
      testId={testId.volumeSlider}
    />
  );
}

const FineStepSoundSlider = ({ length }: { length: number }) => (
  <VolumeBar control={useDeviceLevelControl()} length={length} />
);

const OsVolumeSoundSlider = ({ length }: { length: number }) => (
  <VolumeBar control={useOsLevelControl()} length={length} />
);

/** The device's own volume where the app can set it, otherwise the phone's. */
export function SoundSlider({ barLength }: { barLength?: number }) {
  useAppTheme('SoundSlider');
  const { width } = useAppSize();
  const device = getConnectedDevice();
  if (!device) return <View />;
  const Slider = canUseDeviceVolumeControl(device) ? FineStepSoundSlider : OsVolumeSoundSlider;
  return <Slider length={barLength ?? width - 80} />;
}

export function SoundSliderWithIcon({ style }: { style?: StyleProp<ViewStyle> }) {
  useAppTheme('SoundSliderWithIcon');
  return (
    <View style={[styles.row, style]}>
      <Image source={getThemeAsset('volume_icon')} resizeMode="contain" style={styles.icon} />
      <SoundSlider />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { width: '100%', height: 50, flexDirection: 'row', alignItems: 'center' },
  icon: { width: 15, height: 15, marginLeft: 20 },
});
