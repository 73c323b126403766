import { type ColorValue, View } from 'react-native';
import { transparent } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/Theme';

interface Props {
  batteryPercent: number;
  fillColor?: ColorValue;
  baseColor?: ColorValue;
  /** An empty, dashed bar. */
  disable?: boolean;
}

export const BatteryIndicator = ({
  batteryPercent,
  fillColor = getColor('$textPrimary'),
  baseColor = transparent,
  disable = false,
}: Props) => (
  <View
    style={[
      styles.bar,
      {
        backgroundColor: baseColor,
        borderColor: fillColor,
        borderStyle: disable ? 'dashed' : 'solid',
      },
    ]}
  >
    <View
      style={[
        styles.fill,
        { width: `${disable ? 0 : batteryPercent}%`, backgroundColor: fillColor },
      ]}
    />
  </View>
);

const styles = EStyleSheetWrapper.create({
  bar: { height: 8, borderWidth: 0.5, borderRadius: 4, overflow: 'hidden' },
  fill: { height: 7, borderRadius: 4 },
});
