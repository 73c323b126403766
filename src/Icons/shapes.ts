/** Path texts for the shapes that many icons share. Angles are degrees, clockwise from twelve. */

const round = (value: number) => Math.round(value * 100) / 100;

const pointAt = (x: number, y: number, radius: number, angle: number) => {
  const turn = (angle * Math.PI) / 180;
  return `${round(x + radius * Math.sin(turn))} ${round(y - radius * Math.cos(turn))}`;
};

export const circle = (x: number, y: number, radius: number) =>
  `M${round(x - radius)} ${y}a${radius} ${radius} 0 1 1 ${2 * radius} 0a${radius} ${radius} 0 1 1 ${-2 * radius} 0z`;

/** Equal circles at several places. */
export const dots = (radius: number, ...places: [x: number, y: number][]) =>
  places.map(([x, y]) => circle(x, y, radius)).join('');

/** An arc drawn clockwise from one angle to the next. */
export const arc = (x: number, y: number, radius: number, from: number, to: number) => {
  const large = to - from > 180 ? 1 : 0;
  return `M${pointAt(x, y, radius, from)}A${radius} ${radius} 0 ${large} 1 ${pointAt(x, y, radius, to)}`;
};

/** The outline of a gear wheel with eight teeth. */
export const gear = (x: number, y: number, radius: number, toothHeight: number) => {
  const corners: string[] = [];
  for (let tooth = 0; tooth < 360; tooth += 45) {
    corners.push(
      pointAt(x, y, radius, tooth - 13),
      pointAt(x, y, radius + toothHeight, tooth - 8),
      pointAt(x, y, radius + toothHeight, tooth + 8),
      pointAt(x, y, radius, tooth + 13),
    );
  }
  return `M${corners.join('L')}z`;
};

export const rectangle = (x: number, y: number, width: number, height: number, corner: number) => {
  const turn = (dx: number, dy: number) => `a${corner} ${corner} 0 0 1 ${dx} ${dy}`;
  const across = round(width - 2 * corner);
  const down = round(height - 2 * corner);
  return (
    `M${round(x + corner)} ${y}h${across}${turn(corner, corner)}v${down}${turn(-corner, corner)}` +
    `h${-across}${turn(-corner, -corner)}v${-down}${turn(corner, -corner)}z`
  );
};
