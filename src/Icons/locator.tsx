import { View } from 'react-native';
import { black, sumi_300, white } from '../Logics/Theme/colors';
import { getColor } from '../Logics/Theme/getColor';
import { type Drawing, IconDrawing, type IconProps, icon } from './icon';
import { circle } from './shapes';

/** The marks of the two earbuds and of headphones. */
const sides: Record<'rch' | 'lch' | 'hp', Drawing> = {
  rch: { canvas: 16, pen: 1.6, line: 'M5.5 13V3h3a2.8 2.8 0 0 1 0 5.6h-3M8.3 8.6L11 13' },
  lch: { canvas: 16, pen: 1.6, line: 'M5.7 3v10h5' },
  hp: {
    canvas: 16,
    pen: 1.3,
    line: 'M2.5 11V8a5.5 5.5 0 0 1 11 0v3M2.5 9.5h1.3a.8.8 0 0 1 .8.8v2.4a.8.8 0 0 1-.8.8h-.5a.8.8 0 0 1-.8-.8zM13.5 9.5h-1.3a.8.8 0 0 0-.8.8v2.4a.8.8 0 0 0 .8.8h.5a.8.8 0 0 0 .8-.8z',
  },
};

const sideDrawing = (side: string) => (side === 'rch' || side === 'lch' ? sides[side] : sides.hp);

interface ChannelProps extends IconProps {
  /** "rch", "lch"; anything else stands for headphones. */
  type: string;
}

export function ChannelIconSvg({ type, color, iconSize }: ChannelProps) {
  return (
    <IconDrawing
      drawing={sideDrawing(type)}
      color={color ?? getColor('$componentPrimary')}
      width={iconSize ?? 16}
    />
  );
}

export const CurrentLocationSvg = icon(
  {
    canvas: 16,
    line: `${circle(8, 8, 4.8)}M8 1.2v2M8 12.8v2M1.2 8h2M12.8 8h2`,
    solid: circle(8, 8, 1.7),
  },
  { colorKey: '$componentPrimary' },
);

/** A road sign: the arrow is cut out, so the ground shows through. */
export const RouteSvg = icon(
  {
    canvas: 16,
    solid:
      'M7.1 1.2a1.3 1.3 0 0 1 1.8 0l5.9 5.9a1.3 1.3 0 0 1 0 1.8l-5.9 5.9a1.3 1.3 0 0 1-1.8 0L1.2 8.9a1.3 1.3 0 0 1 0-1.8z' +
      'M5.3 10.5V8.3a1.5 1.5 0 0 1 1.5-1.5h2.1V5.1l2.6 2.3-2.6 2.3V8H6.5v2.5z',
  },
  { colorKey: '$componentPrimary' },
);

const pin: Drawing = {
  canvas: [26, 40],
  solid: 'M13 39C6 29.5 1 22 1 13a12 12 0 0 1 24 0c0 9-5 16.5-12 26z',
  more: [
    {
      line: 'M13 39C6 29.5 1 22 1 13a12 12 0 0 1 24 0c0 9-5 16.5-12 26z',
      color: sumi_300,
      pen: 1,
    },
    { solid: circle(13, 13, 9.5), color: white },
  ],
};

/** A pin on the map, the same in every theme. */
export function PinIconSvg({ type }: { type: string }) {
  return (
    <View>
      <IconDrawing drawing={pin} color={black} width={26} height={40} />
      <IconDrawing
        drawing={sideDrawing(type)}
        color={black}
        width={12}
        style={{ position: 'absolute', left: 7, top: 7 }}
      />
    </View>
  );
}
