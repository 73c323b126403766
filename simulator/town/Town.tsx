import { memo, useMemo } from 'react';
import { StyleSheet } from 'react-native';
import Svg, { G, Path, Rect } from 'react-native-svg';
import { blockOf, planOf, unitsOf, WIDTHS } from './plan';
import { RADIAN, STREET_BEARING } from './projection';
import type { Sight } from './useCamera';

export const palettes = {
  light: {
    street: '#ffffff',
    avenue: '#fcefc7',
    block: '#ecebe6',
    house: '#dcd9d1',
    park: '#cfe8c6',
    tree: '#b0d6a6',
    path: '#f3f7ec',
    river: '#a9d3ee',
    ink: '#4a5152',
    button: '#ffffff',
  },
  dark: {
    street: '#59626a',
    avenue: '#7b7666',
    block: '#3a4248',
    house: '#475057',
    park: '#38544a',
    tree: '#456a57',
    path: '#52695e',
    river: '#2f526e',
    ink: '#e6eaea',
    button: '#262b2e',
  },
};
export type Palette = (typeof palettes)['light'];

/** Further out, houses and trees would only be specks. */
const DETAILED_UNITS_PER_POINT = 1.6;

/** The streets and what lies between them, as far as they are in sight. */
export const Town = memo(({ sight, palette }: { sight: Sight; palette: Palette }) => {
  const { x, y, scale, width, height, focus } = sight;
  const [cos, sin] = [Math.cos(STREET_BEARING * RADIAN), Math.sin(STREET_BEARING * RADIAN)];
  const [along, down] = [x * cos + y * sin, y * cos - x * sin];
  const [column, row] = [blockOf(along), blockOf(down)];
  const reach = blockOf(Math.hypot(width / 2, height - focus.y) * scale) + 2;
  const isDetailed = scale < DETAILED_UNITS_PER_POINT;
  const plan = useMemo(
    () => planOf({ column, row, reach }, isDetailed),
    [column, row, reach, isDetailed],
  );
  const onScreen = `translate(${focus.x} ${focus.y}) scale(${1 / scale}) rotate(${STREET_BEARING})`;
  const line = (d: string, stroke: string, strokeWidth: number) => (
    <Path d={d} fill="none" stroke={stroke} strokeWidth={strokeWidth} strokeLinejoin="round" />
  );
  return (
    <Svg aria-hidden width={width} height={height} style={StyleSheet.absoluteFill}>
      <Rect width={width} height={height} fill={palette.street} />
      <G transform={`${onScreen} translate(${unitsOf(column) - along} ${unitsOf(row) - down})`}>
        <Path d={plan.blocks} fill={palette.block} />
        <Path d={plan.houses} fill={palette.house} />
        <Path d={plan.parks} fill={palette.park} />
        {line(plan.paths, palette.path, WIDTHS.path)}
        <Path d={plan.trees} fill={palette.tree} />
        {line(plan.rivers, palette.river, WIDTHS.river)}
        {line(plan.avenues, palette.avenue, WIDTHS.avenue)}
      </G>
    </Svg>
  );
});
