import { View } from 'react-native';
import { Text } from '../../../Components/Text';
import { BatterySvg } from '../../../Icons';
import { BatteryInfoUtils } from '../../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  showSlave: boolean;
  /** Below 0 while unknown. */
  rchBatteryPercent: number;
  lchBatteryPercent: number;
}

const { round } = BatteryInfoUtils;
const textOf = (level: number) => `${level < 0 ? '…' : round(level)}%`;

export const BatterySvgTextColumn = ({
  showSlave,
  rchBatteryPercent: right,
  lchBatteryPercent: left,
}: Props) => (
  <View accessible style={styles.column}>
    <BatterySvg
      showSlave={showSlave}
      rchBatteryPercent={round(right)}
      lchBatteryPercent={round(left)}
    />
    {showSlave ? (
      <View style={styles.line}>
        <Text style={[styles.text, styles.left]}>{textOf(left)}</Text>
        <Text style={styles.text}>{' | '}</Text>
        <Text
          style={[styles.text, styles.right]}
        >{`${right < 10 ? ' ' : ''}${textOf(right)}`}</Text>
      </View>
    ) : (
      <Text style={styles.text}>{textOf(right)}</Text>
    )}
  </View>
);

const styles = EStyleSheetWrapper.create({
  column: { width: 100, height: 70, alignItems: 'center', justifyContent: 'center' },
  line: { flexDirection: 'row' },
  text: { fontSize: 12, color: '$textPrimary' },
  left: { width: 35, textAlign: 'right' },
  right: { width: 35 },
});
