import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getColor } from '../../Logics/Theme/Theme';

/** The look of the handle at the top of a sheet. */
export enum KnobType {
  flat = 0,
  pullingUp = 1,
}

export function Knob({ type }: { type?: KnobType }) {
  const color = getColor('$componentSecondary');
  if (type !== KnobType.pullingUp) {
    return <View style={{ width: 70, height: 4, borderRadius: 2, backgroundColor: color }} />;
  }
  return (
    <Svg aria-hidden width={60} height={9} viewBox="0 0 60 9">
      <Path
        d="M2 7 30 2 58 7"
        fill="none"
        stroke={color}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  );
}
