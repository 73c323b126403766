import { memo } from 'react';
import { View } from 'react-native';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../../Logics/Theme/Theme';
import { SoundSliderWithIcon } from '../../SoundSettings/Volume/SoundSlider';

export const VOLUME_ROW_HEIGHT = 52;

/** Under an editor, since a boost is best judged at the right loudness. */
export const VolumeRow = memo(function VolumeRow() {
  useAppTheme('VolumeRow');
  return (
    <View style={styles.row}>
      <SoundSliderWithIcon />
    </View>
  );
});

const styles = EStyleSheetWrapper.create({
  row: {
    height: VOLUME_ROW_HEIGHT,
    justifyContent: 'center',
    borderTopWidth: 1,
    borderColor: '$backgroundTertiary',
  },
});
