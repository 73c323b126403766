import { memo } from 'react';
import { View } from 'react-native';
import { Path } from 'react-native-svg';
import { LiveText } from '../../../Components/LiveText';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { alert_01 } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../../Logics/Theme/Theme';
import { axisTable, fullReferenceTable, labelTable, subAxisTable } from './frequencyTables';
import { type PlotSize, X_LABEL_HEIGHT } from './useGraphSize';

/** Keeps its height while empty, so that the graph stays still under the finger. */
export const ClippingAlert = ({ isClip }: { isClip: boolean }) => (
  <View style={styles.alertRow}>
    {isClip && (
      <LiveText role="alert" numberOfLines={1} style={styles.alert}>
        {messages.ME_129}
      </LiveText>
    )}
  </View>
);

export const XYAxis = memo(function XYAxis({ width, height, ink }: PlotSize & { ink: string }) {
  const x = (freq: number) =>
    0.5 + (fullReferenceTable.indexOf(freq) * (width - 1)) / (fullReferenceTable.length - 1);
  const lines = (table: number[]) => table.map((freq) => `M${x(freq)} 0V${height}`).join('');
  return (
    <>
      <Path d={lines(subAxisTable)} stroke={ink} strokeOpacity={0.08} />
      <Path d={lines(axisTable)} stroke={ink} strokeOpacity={0.32} />
      <Path d={`M0 ${height / 2}H${width}`} stroke={ink} strokeOpacity={0.16} />
    </>
  );
});

const GAIN_LABELS = [6, 3, 0, -3, -6];
const LINE = 12;
const LABEL_WIDTH = 30;

export const YLabel = memo(function YLabel({ width, height }: PlotSize) {
  useAppTheme('YLabel');
  return (
    <View aria-hidden style={{ width, height }}>
      {GAIN_LABELS.map((gain, row) => (
        <Text
          key={gain}
          style={[styles.label, styles.gain, { top: (row * height) / 4 - LINE / 2 }]}
        >
          {gain}
        </Text>
      ))}
    </View>
  );
});

const changeFreqUnit = (freq: number) => (freq < 1000 ? `${freq}` : `${freq / 1000}k`);

export const XLabel = memo(function XLabel({ width }: { width: number }) {
  useAppTheme('XLabel');
  const leftOf = (freq: number) =>
    ((width - 1) * Math.log(freq / 20)) / Math.log(1000) - LABEL_WIDTH / 2;
  return (
    <View aria-hidden style={[styles.frequencies, { width }]}>
      {labelTable.map((freq) => (
        <Text key={freq} style={[styles.label, styles.frequency, { left: leftOf(freq) }]}>
          {changeFreqUnit(freq)}
        </Text>
      ))}
    </View>
  );
});

const styles = EStyleSheetWrapper.create({
  alertRow: { height: 16, alignSelf: 'stretch', alignItems: 'center' },
  alert: { fontSize: 12, lineHeight: 14, color: alert_01 },
  label: { position: 'absolute', fontSize: 10, lineHeight: LINE, color: '$textPrimary' },
  gain: { right: 8, opacity: 0.48 },
  frequencies: { height: X_LABEL_HEIGHT },
  frequency: { bottom: 0, width: LABEL_WIDTH, textAlign: 'center' },
});
