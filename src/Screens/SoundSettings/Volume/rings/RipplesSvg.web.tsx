import { memo, useEffect, useImperativeHandle, useRef } from 'react';
import { PixelRatio, View } from 'react-native';
import { getColor, useAppTheme } from '../../../../Logics/Theme/Theme';
import { fadingArcs } from './fadingArcs';
import { APEX, atBottom, HEIGHT, LAST_ARC, rateOf } from './ringRule';
import { arcAt, RIPPLE_STROKE_WIDTH, type RipplesProps, STOPS } from './rippleRule';

/** The outermost arc is the highest and the widest. */
const { ring: outermost, left, top, width } = arcAt(LAST_ARC);
const height = HEIGHT - top;

/** Radians from the top of a ring to either end of its arc. */
const REACH = Math.asin(width / 2 / outermost.r);

/** All arcs fade out along the same rays, so one mask does for them; strokes with a gradient are slow. */
const rays = STOPS.map(({ offset, opacity }) => {
  const x = (offset - 0.5) * width;
  const y = outermost.cy - Math.sqrt(outermost.r ** 2 - x ** 2);
  return `rgba(0, 0, 0, ${opacity}) ${Math.PI + Math.atan2(x, APEX - y)}rad`;
});
const maskImage = `conic-gradient(from 180deg at 50% ${(100 * (APEX - top)) / height}%, ${rays.join()})`;

/** Gives the function that starts a ripple. It paints for as long as one shows. */
function painter(context: CanvasRenderingContext2D, scale: number, color: string) {
  context.setTransform(scale, 0, 0, scale, -left * scale, -top * scale);
  context.lineWidth = RIPPLE_STROKE_WIDTH;
  context.strokeStyle = color;
  const fading = fadingArcs();
  let isPainting = false;

  function paint(now: number): void {
    context.clearRect(left, top, width, height);
    const showing = fading.at(now);
    for (const { ring, opacity } of showing) {
      context.globalAlpha = opacity;
      context.beginPath();
      context.arc(ring.cx, ring.cy, ring.r, -Math.PI / 2 - REACH, -Math.PI / 2 + REACH);
      context.stroke();
    }
    isPainting = showing.length > 0;
    if (isPainting) requestAnimationFrame(paint);
  }

  return (index: number, intensity?: number) => {
    fading.launch(index, intensity, performance.now());
    if (!isPainting) requestAnimationFrame(paint);
    isPainting = true;
  };
}

/** On one canvas: a browser would go through 65 layers and their animations in every frame. */
export const RipplesSvg = memo(({ ref, sliderLength }: RipplesProps) => {
  useAppTheme('RipplesSvg');
  const canvas = useRef<HTMLCanvasElement>(null);
  const launch = useRef<ReturnType<typeof painter>>(undefined);
  const color = getColor('$textPrimary');
  const rate = rateOf(sliderLength);
  const scale = rate * PixelRatio.get();
  useEffect(() => {
    const context = canvas.current?.getContext('2d');
    if (context) launch.current = painter(context, scale, color);
  }, [scale, color]);
  useImperativeHandle(ref, () => ({
    rippleAnimation: (index, intensity) => launch.current?.(index, intensity),
  }));

  return (
    <View style={atBottom}>
      <canvas
        ref={canvas}
        width={Math.round(width * scale)}
        height={Math.round(height * scale)}
        style={{ width: Math.round(width * rate), height: Math.round(height * rate), maskImage }}
      />
    </View>
  );
});
