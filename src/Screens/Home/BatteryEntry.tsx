import { View } from 'react-native';
import { Text } from '../../Components/Text';
import { ChargingCaseSvg } from '../../Icons';
import { alert_01, white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { hasVariant } from '../../Logics/Theme/Theme';
import { lightTheme } from '../../Logics/Theme/themes';
import { BatteryIndicator } from './BatteryIndicator';
import { useShownLevel, useSingleLabel } from './batteryLevels';

const LOW = 10;

function colorOf(level: number, baseColor: string): string {
  if (level > 0 && level <= LOW) return alert_01;
  return hasVariant('changeBatteryTextColor') ? lightTheme.$textPrimary : baseColor;
}

interface EntryProps {
  /** A letter for a bud; without it the picture of the case. */
  label?: string;
  level: number;
  baseColor: string;
  isUnknown?: boolean;
}

function BatteryEntry({ label, level, baseColor, isUnknown = false }: EntryProps) {
  const color = colorOf(level, baseColor);
  return (
    <View accessible style={[styles.entry, isUnknown && styles.unknown]}>
      {label === undefined ? (
        <ChargingCaseSvg color={color} />
      ) : (
        <Text
          style={[styles.label, hasVariant('needBatteryTextShadow') && styles.shadow, { color }]}
        >
          {label}
        </Text>
      )}
      <View style={styles.bar}>
        <BatteryIndicator batteryPercent={level} fillColor={color} disable={isUnknown} />
      </View>
      <Text style={[styles.percent, { color }]}>{isUnknown ? '•••' : `${level}%`}</Text>
    </View>
  );
}

interface Props {
  /** Of the text on the ground that the block lies on. */
  baseColor: string;
}

export function BudBattery({ side, baseColor }: Props & { side: 'L' | 'R' }) {
  const level = useShownLevel(side);
  return <BatteryEntry label={side} level={level} baseColor={baseColor} isUnknown={level === 0} />;
}

export const CaseBattery = ({ baseColor }: Props) => (
  <BatteryEntry level={useShownLevel('C')} baseColor={baseColor} />
);

/** For models that show one level for all of their parts. */
export function SingleBattery({ isTw, baseColor }: Props & { isTw: boolean }) {
  const level = useShownLevel('single');
  const label = useSingleLabel();
  return <BatteryEntry label={isTw ? label : ''} level={level} baseColor={baseColor} />;
}

const styles = EStyleSheetWrapper.create({
  entry: { flexDirection: 'row', alignItems: 'center' },
  unknown: { opacity: 0.5 },
  label: {
    minWidth: 16,
    height: 16,
    lineHeight: 16,
    fontSize: 12,
    fontWeight: 'bold',
    textAlign: 'center',
  },
  shadow: { textShadowColor: white, textShadowRadius: 5 },
  bar: { flex: 1, marginLeft: 4 },
  percent: { width: 36, lineHeight: 16, fontSize: 12, textAlign: 'right' },
});
