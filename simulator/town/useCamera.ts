import { useEffect, useMemo, useRef, useState } from 'react';
import { type GestureResponderEvent, type LayoutChangeEvent, PanResponder } from 'react-native';
import type { MapViewProps } from '../../src/Native/facilities/Maps';
import { type Point, project } from './projection';

interface Camera extends Point {
  /** Units of the town's plane per point of the screen. */
  scale: number;
}

/** What a map shows. The camera's point lies at `focus` on the screen. */
export interface Sight extends Camera {
  width: number;
  height: number;
  focus: Point;
}

const NEAREST = 0.1;
const FARTHEST = 5;
/** A touch that moved less is a tap. */
const SLACK = 3;

export const onScreen = ({ x, y, scale, focus }: Sight, point: Point): Point => ({
  x: focus.x + (point.x - x) / scale,
  y: focus.y + (point.y - y) / scale,
});

export const inTown = ({ x, y, scale, focus }: Sight, point: Point): Point => ({
  x: x + (point.x - focus.x) * scale,
  y: y + (point.y - focus.y) * scale,
});

function fitting({ center, span }: MapViewProps['initialRegion'], width: number, height: number) {
  const { x, y } = project(center);
  const corner = project({ latitude: center.latitude - span, longitude: center.longitude + span });
  return { x, y, scale: Math.max((corner.x - x) / width, (corner.y - y) / height) };
}

function spreadOf({ nativeEvent }: GestureResponderEvent): number | undefined {
  const [a, b] = nativeEvent.touches;
  return a && b && Math.hypot(a.pageX - b.pageX, a.pageY - b.pageY);
}

/** Follows a finger, two fingers and the mouse wheel. There is no sight until the view has a size. */
export function useCamera(region: MapViewProps['initialRegion'], coveredBottom: number) {
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [camera, setCamera] = useState<Camera>();
  const frame = useRef(0);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  const [controls] = useState(() => {
    const change = (to: (from: Camera) => Partial<Camera>) =>
      setCamera((from) => from && { ...from, ...to(from) });
    const zoom = (factor: number) =>
      change(({ scale }) => ({ scale: Math.min(FARTHEST, Math.max(NEAREST, scale / factor)) }));

    let before: { dx: number; dy: number; spread?: number } = { dx: 0, dy: 0 };
    const { panHandlers } = PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy, numberActiveTouches }) =>
        numberActiveTouches > 1 || Math.hypot(dx, dy) > SLACK,
      onPanResponderGrant: () => {
        cancelAnimationFrame(frame.current);
        before = { dx: 0, dy: 0 };
      },
      onPanResponderMove: (event, { dx, dy }) => {
        const [across, down, spread] = [dx - before.dx, dy - before.dy, spreadOf(event)];
        change(({ x, y, scale }) => ({ x: x - across * scale, y: y - down * scale }));
        if (spread && before.spread) zoom(spread / before.spread);
        before = { dx, dy, spread };
      },
    });
    const onWheel = ({ deltaY }: { deltaY: number }) => zoom(2 ** (-deltaY / 400));
    return { change, zoom, gestures: { ...panHandlers, onWheel } };
  });

  const onLayout = ({ nativeEvent: { layout } }: LayoutChangeEvent) => {
    const { width, height } = layout;
    setSize({ width, height });
    if (width > 0) setCamera((from) => from ?? fitting(region, width, height - coveredBottom));
  };

  const moveTo = (to: Point, durationMs: number) => {
    if (!camera) return;
    const start = Date.now();
    const step = () => {
      const left = Math.max(0, 1 - (Date.now() - start) / durationMs) ** 2;
      controls.change(() => ({
        x: to.x + (camera.x - to.x) * left,
        y: to.y + (camera.y - to.y) * left,
      }));
      if (left > 0) frame.current = requestAnimationFrame(step);
    };
    cancelAnimationFrame(frame.current);
    step();
  };

  const sight = useMemo((): Sight | undefined => {
    const focus = { x: size.width / 2, y: (size.height - coveredBottom) / 2 };
    return camera && { ...camera, ...size, focus };
  }, [camera, size, coveredBottom]);

  return { sight, moveTo, zoom: controls.zoom, viewProps: { ...controls.gestures, onLayout } };
}
