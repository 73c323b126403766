import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path, Rect } from 'react-native-svg';
import { isDark, useAppTheme } from '../../../Logics/Theme/Theme';
import type { EqParameter } from '../../../Models/EqParameter';
import { closeAtZero, drawCurve } from './drawCurve';
import { responseOf } from './response';

const SIDE = 34;
const RANGE_DB = 24;

const INKS = {
  light: { ground: '#00000007', zero: '#dddddd', curve: '#3e3e3e' },
  dark: { ground: '#3d3d3d', zero: 'rgba(255,255,255,0.24)', curve: '#ffffff' },
};

/** The response of a setting, in the size of a list's icon. */
export const PeqThumbnailIcon = memo(function PeqThumbnailIcon({ data }: { data: EqParameter }) {
  useAppTheme('PeqThumbnailIcon');
  const ink = isDark() ? INKS.dark : INKS.light;
  const curve = drawCurve(responseOf(data), SIDE, SIDE, RANGE_DB);
  return (
    <View style={styles.box}>
      <Svg aria-hidden width={SIDE} height={SIDE}>
        <Rect width={SIDE} height={SIDE} fill={ink.ground} />
        <Path d={`M0 ${SIDE / 2}H${SIDE}`} stroke={ink.zero} />
        <Path d={closeAtZero(curve, SIDE)} fill={ink.curve} fillOpacity={0.3} />
        <Path d={curve} fill="none" stroke={ink.curve} strokeWidth={1.5} />
      </Svg>
    </View>
  );
});

const styles = StyleSheet.create({
  box: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
