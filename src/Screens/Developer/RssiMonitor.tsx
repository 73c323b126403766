import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { RssiMonitorFunc } from '../../Logics/MisplaceAlert/RssiMonitorFunc';
import { isAndroid } from '../../Utils/Platform';
import { useMisplaceAlertOptions } from '../accessors/useMisplaceAlert';
import {
  useRssiMonitorLogging,
  useRssiMonitorPrimary,
  useRssiMonitorSecondary,
} from '../accessors/useRssiMonitor';
import { ActionButton, Heading, Line, Note } from './parts';
import { useCsvSharing } from './useCsvSharing';

const { startLogging, stopLogging, canSave, saveLog } = RssiMonitorFunc;

const Reading = ({
  label,
  rssi,
  threshold,
}: {
  label: string;
  rssi: number;
  threshold: string;
}) => (
  <View style={styles.reading}>
    <Line style={styles.line}>
      {label}
      <Line style={[styles.line, styles.rssi]}>{rssi}</Line>
      {' dBm'}
    </Line>
    <Note>{`閾値: ${threshold}`}</Note>
  </View>
);

/** The signal strengths that the misplace alert measures, beside its thresholds. */
export function RssiMonitor({ style }: { style?: StyleProp<ViewStyle> }) {
  const primary = useRssiMonitorPrimary();
  const secondary = useRssiMonitorSecondary();
  const isLogging = useRssiMonitorLogging();
  const { primaryRssiCorrectionValue } = useMisplaceAlertOptions();
  const share = useCsvSharing('RSSI monitor values');
  useEffect(() => stopLogging, []);

  const model = getConnectedDevice()?.modelInfo;
  const thresholds = model?.supportFeatures.misplaceThreshold;
  const primaryLow = (thresholds?.primary?.low ?? 0) + primaryRssiCorrectionValue;
  const button = { fontsize: 18, width: 220, bodyStyle: styles.button };

  return (
    <View style={style}>
      <Heading>電波強度モニタ(開発・テスト用)</Heading>
      <Reading
        label="スマホ - 製品間: "
        rssi={primary.rssi}
        threshold={`${primaryLow} dBm ${isAndroid() ? '(画面OFF時-5dB)' : ''}`}
      />
      {model?.isTw && (
        <Reading
          label="Rch - Lch間: "
          rssi={secondary.rssi}
          threshold={`${thresholds?.secondary?.low ?? 0} dBm`}
        />
      )}
      <ActionButton
        {...button}
        title={isLogging ? 'STOP LOGGING' : 'SATRT LOGGING'}
        onPress={isLogging ? stopLogging : startLogging}
      />
      <ActionButton {...button} title="SAVE" enabled={canSave()} onPress={() => share(saveLog)} />
    </View>
  );
}

const styles = StyleSheet.create({
  reading: { alignItems: 'center', marginTop: 16 },
  line: { lineHeight: 40 },
  rssi: { fontSize: 32, fontWeight: 'bold' },
  button: { marginTop: 48 },
});
