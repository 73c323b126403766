import { Fragment } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { getColor } from '../Logics/Theme/getColor';
import type { ThemeRecord } from '../Logics/Theme/themes';

/** Path texts that share one pen and one colour. */
export interface Layer {
  /** Paths drawn with the pen: round ends, round corners. */
  line?: string;
  /** Width of the pen, when it isn't the one of the canvas. */
  pen?: number;
  /** Paths filled with the colour. Where two overlap there is a hole. */
  solid?: string;
  /** Only for what keeps its own colour in every theme. */
  color?: string;
}

/** What an icon shows. */
export interface Drawing extends Layer {
  /** The design canvas; the drawing is scaled from it to the icon's size. */
  canvas: number | [width: number, height: number];
  /** What needs another pen or colour, drawn over the first layer. */
  more?: Layer[];
}

export interface IconProps {
  color?: string | null;
  iconSize?: number | null;
  style?: StyleProp<ViewStyle>;
}

/** One weight for the eye: the smaller the canvas, the closer the pen comes to a whole point. */
const penOf = (canvas: number) => (canvas <= 18 ? 1.1 : 1.4);

interface IconDrawingProps {
  drawing: Drawing;
  color: string;
  width: number;
  height?: number;
  /** Degrees, clockwise about the middle of the canvas. */
  turn?: number;
  style?: StyleProp<ViewStyle>;
}

/** Draws every icon of the kit. */
export function IconDrawing({
  drawing,
  color,
  width,
  height = width,
  turn = 0,
  style,
}: IconDrawingProps) {
  const { canvas, more = [] } = drawing;
  const [across, down] = typeof canvas === 'number' ? [canvas, canvas] : canvas;
  // Left in the style, the library would apply it twice on a phone.
  const { opacity, ...frame } = StyleSheet.flatten(style) ?? {};
  const transform = turn ? `rotate(${turn} ${across / 2} ${down / 2})` : undefined;
  return (
    <Svg
      // The control or the text beside it has the name.
      aria-hidden
      width={width}
      height={height}
      viewBox={`0 0 ${across} ${down}`}
      // The library drops a width of 0, and the icon would then fill its parent. A browser would
      // squeeze the icon beside a long text.
      style={{ width, height, flexShrink: 0, ...frame }}
      opacity={opacity}
    >
      {[drawing, ...more].map((layer) => (
        <Fragment key={`${layer.solid}${layer.line}`}>
          {layer.solid ? (
            <Path
              d={layer.solid}
              fill={layer.color ?? color}
              fillRule="evenodd"
              transform={transform}
            />
          ) : null}
          {layer.line ? (
            <Path
              d={layer.line}
              fill="none"
              stroke={layer.color ?? color}
              strokeWidth={layer.pen ?? penOf(down)}
              strokeLinecap="round"
              strokeLinejoin="round"
              transform={transform}
            />
          ) : null}
        </Fragment>
      ))}
    </Svg>
  );
}

interface IconDefaults {
  /** Points; the size of the canvas unless told otherwise. */
  size?: number;
  colorKey?: keyof ThemeRecord;
}

/** Makes an icon component whose colour follows the theme unless its caller gives one. */
export function icon(drawing: Drawing, { size, colorKey = '$textPrimary' }: IconDefaults = {}) {
  const ownSize = size ?? (typeof drawing.canvas === 'number' ? drawing.canvas : drawing.canvas[1]);
  return ({ color, iconSize, style }: IconProps) => (
    <IconDrawing
      drawing={drawing}
      color={color ?? getColor(colorKey)}
      width={iconSize ?? ownSize}
      style={style}
    />
  );
}
