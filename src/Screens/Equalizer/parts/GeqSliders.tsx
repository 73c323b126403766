import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import Svg, { Path } from 'react-native-svg';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { black, white } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { isDark } from '../../../Logics/Theme/Theme';
import { BANDS } from '../hooks/eqUnits';
import { ON_DIALOG_SCALE } from '../response/useGraphSize';
import { AROUND_TRACK, BandSlider, TRACK_TOP } from './BandSlider';

interface Props {
  /** Slider steps. The owner follows `onChangeGain` at once. */
  gains: readonly number[];
  freq: readonly number[];
  /** The height that the rest of the screen needs; on a small phone the tracks give way to it. */
  reserved?: number;
  /** Otherwise the sliders have no knobs and take no input. */
  editing?: boolean;
  onDialog?: boolean;
  onChangeGain?: (value: number, band: number) => void;
  /** A drag was released, or a tap made its step. */
  completeChangeParam?: () => void;
}

const AXIS = ['+12', '+6', '0', '-6', '-12'];
const AXIS_WIDTH = 24;
const LINE = 14;
/** Some headers are higher than the app reckons. */
const SPARE = 16;
/** Below that the steps are too fine for a finger, and the screen scrolls. */
const SHORTEST_TRACK = 100;

/** The five bands of the graphic editors. */
export function GeqSliders(props: Props) {
  const { gains, freq, reserved = 0, editing = false, onDialog = false } = props;
  const { width, height, height_body } = useAppSize();
  const { bottom } = useSafeAreaInsets();
  const usual = (height - 60) / 3;
  const length = Math.round(
    onDialog
      ? (usual - 30) * ON_DIALOG_SCALE
      : Math.max(
          SHORTEST_TRACK,
          Math.min(usual, height_body - bottom - reserved - AROUND_TRACK - SPARE),
        ),
  );
  const column = ((width * 5) / 32) * (onDialog ? ON_DIALOG_SCALE : 1);
  const across = column * BANDS.length;

  return (
    <View style={styles.row}>
      <View aria-hidden style={[styles.axis, { height: length + LINE }]}>
        {AXIS.map((label) => (
          <Text key={label} style={styles.axisLabel}>
            {label}
          </Text>
        ))}
      </View>
      <View style={[styles.zero, { top: TRACK_TOP + length / 2 - 0.5 }]}>
        <Svg aria-hidden width={across} height={1}>
          <Path
            d={`M0 0.5H${across}`}
            stroke={isDark() ? white : black}
            strokeOpacity={isDark() ? 0.32 : 0.16}
            strokeDasharray="2 2"
          />
        </Svg>
      </View>
      {BANDS.map((band) => (
        <BandSlider
          key={band}
          value={gains[band] ?? 0}
          freq={freq[band] ?? 0}
          length={length}
          width={column}
          editing={editing}
          onChange={(value) => props.onChangeGain?.(value, band)}
          onComplete={() => props.completeChangeParam?.()}
        />
      ))}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  // As much room at the right as the axis takes at the left would not fit a small phone.
  row: { flexDirection: 'row', alignSelf: 'center', paddingRight: AXIS_WIDTH / 2 },
  axis: { width: AXIS_WIDTH, marginTop: TRACK_TOP - LINE / 2, justifyContent: 'space-between' },
  axisLabel: {
    height: LINE,
    marginRight: 2,
    fontSize: 10,
    lineHeight: LINE,
    textAlign: 'right',
    opacity: 0.5,
    color: '$textPrimary',
  },
  zero: { position: 'absolute', left: AXIS_WIDTH },
});
