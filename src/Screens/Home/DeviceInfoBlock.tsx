import { View } from 'react-native';
import { Text } from '../../Components/Text';
import { CodecSvg } from '../../Icons';
import { BatteryInfoUtils } from '../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { StreamingCodecUtils } from '../../Logics/DeviceSettings/StreamingCodec/StreamingCodecUtils';
import { black } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor, hasVariant } from '../../Logics/Theme/Theme';
import { darkTheme, lightTheme } from '../../Logics/Theme/themes';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useConnectedDeviceColor } from '../accessors/useConnectedDeviceColor';
import { useStreamingCodec } from '../accessors/useStreamingCodec';
import { BudBattery, CaseBattery, SingleBattery } from './BatteryEntry';
import { LIMITED_COLOR } from './limitedColor';

function CodecStatus({ baseColor }: { baseColor: string }) {
  const codec = useStreamingCodec();
  const color = hasVariant('changeCodecTextColor') ? lightTheme.$textPrimary : baseColor;
  return (
    <View accessible style={styles.codec}>
      <CodecSvg color={color} iconSize={28} />
      <Text
        style={[styles.codecName, hasVariant('needCodecTextShadow') && styles.shadow, { color }]}
      >
        {StreamingCodecUtils.toString(codec)}
      </Text>
    </View>
  );
}

/** The codec and the batteries, laid out by what the model tells of them. */
export function DeviceInfoBlock() {
  const device = useConnectedDevice();
  const isLimited = useConnectedDeviceColor() === LIMITED_COLOR;
  const baseColor = isLimited ? darkTheme.$textPrimary : getColor('$textPrimary');
  const hasCase = BatteryInfoUtils.canGetCaseBatteryInfo(device);
  const hasBothBuds = hasCase || BatteryInfoUtils.isShowSlaveBatteryInfo(device);

  return (
    <View>
      <View style={styles.row}>
        {StreamingCodecUtils.canGetStreamingCodec(device) && <CodecStatus baseColor={baseColor} />}
        {!hasBothBuds && (
          <View style={styles.single}>
            <SingleBattery isTw={device?.modelInfo.isTw ?? false} baseColor={baseColor} />
          </View>
        )}
      </View>
      {hasBothBuds && (
        <View style={[styles.row, styles.secondRow]}>
          <View style={styles.entry}>
            <BudBattery side="L" baseColor={baseColor} />
          </View>
          <View style={hasCase ? styles.narrowGap : styles.wideGap} />
          <View style={styles.entry}>
            <BudBattery side="R" baseColor={baseColor} />
          </View>
          {hasCase && (
            <>
              <View style={styles.narrowGap} />
              <View style={styles.entry}>
                <CaseBattery baseColor={baseColor} />
              </View>
            </>
          )}
        </View>
      )}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  secondRow: { marginTop: 8 },
  codec: { flexDirection: 'row', alignItems: 'center', marginRight: 36 },
  codecName: { marginLeft: 4, fontSize: 12 },
  shadow: { textShadowColor: black, textShadowRadius: 5 },
  single: { flex: 1, marginRight: 12 },
  // Gaps are parts of an entry's width.
  entry: { flex: 10 },
  narrowGap: { flex: 1 },
  wideGap: { flex: 3 },
});
