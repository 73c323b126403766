/** The simulated phone's map: a drawn town in place of tiles from the network. */
import {
  createContext,
  useCallback,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useSyncExternalStore,
} from 'react';
import { type GestureResponderEvent, Image, Pressable, StyleSheet, Text, View } from 'react-native';
import type { Coordinates } from '../../src/Native/facilities/Geolocation';
import type {
  MapCircleProps,
  MapKit,
  MapMarkerProps,
  MapViewProps,
} from '../../src/Native/facilities/Maps';
import { mayLocate } from '../phone/location';
import type { PhoneCore } from '../phone/PhoneCore';
import { project, unitsPerMetre, unproject } from './projection';
import { type Palette, palettes, Town } from './Town';
import { inTown, onScreen, type Sight, useCamera } from './useCamera';

const SightContext = createContext<Sight | undefined>(undefined);

const pointsPerMetre = (sight: Sight, at: Coordinates) => unitsPerMetre(at) / sight.scale;

function Marker({ position, image, size, anchor, zIndex, label, onPress }: MapMarkerProps) {
  const sight = useContext(SightContext);
  if (!sight) return null;
  const { x, y } = onScreen(sight, project(position));
  const place = { left: x - anchor.x * size.width, top: y - anchor.y * size.height };
  return (
    <Pressable
      role="img"
      aria-label={label}
      onPress={onPress}
      style={[styles.placed, place, { zIndex: 2 + zIndex }]}
    >
      <Image source={image} resizeMode="contain" style={size} />
    </Pressable>
  );
}

function discAt(sight: Sight, center: Coordinates, radius: number) {
  const { x, y } = onScreen(sight, project(center));
  const size = 2 * radius;
  return { left: x - radius, top: y - radius, width: size, height: size, borderRadius: radius };
}

function Circle({ center, radius, fillColor, strokeColor }: MapCircleProps) {
  const sight = useContext(SightContext);
  if (!sight) return null;
  const disc = discAt(sight, center, radius * pointsPerMetre(sight, center));
  const colors = { backgroundColor: fillColor, borderColor: strokeColor };
  return <View testID="MapCircle" style={[styles.circle, disc, colors]} />;
}

const BAR_METRES = [500, 200, 100, 50, 20, 10, 5, 2];
const LONGEST_BAR = 96;

function ScaleBar({ sight, palette }: { sight: Sight; palette: Palette }) {
  const perMetre = pointsPerMetre(sight, unproject(sight));
  const metres = BAR_METRES.find((length) => length * perMetre <= LONGEST_BAR) ?? 1;
  const bar = { width: metres * perMetre, borderColor: palette.ink };
  return <Text style={[styles.bar, bar, { color: palette.ink }]}>{metres} m</Text>;
}

const ZOOMS = [
  { label: 'Zoom in', sign: '+', factor: 1.6 },
  { label: 'Zoom out', sign: '−', factor: 1 / 1.6 },
];

interface Props extends Omit<MapViewProps, 'provider' | 'onUserLocationChange'> {
  /** Of the phone's dot. */
  position: Coordinates | null;
  onPress?: (at: Coordinates) => void;
}

export default function TownMap(props: Props) {
  const { ref, initialRegion, isDark, coveredBottom = 0, position, onPress, children } = props;
  const { sight, moveTo, zoom, viewProps } = useCamera(initialRegion, coveredBottom);
  useImperativeHandle(ref, () => ({ moveTo: (center, ms) => moveTo(project(center), ms) }));
  const palette = palettes[isDark ? 'dark' : 'light'];
  const tap = onPress && {
    onStartShouldSetResponder: () => true,
    onResponderRelease: ({
      nativeEvent: { locationX: x, locationY: y },
    }: GestureResponderEvent) => {
      if (sight) onPress(unproject(inTown(sight, { x, y })));
    },
  };
  return (
    <View {...viewProps} testID="TownMap" style={[styles.map, { backgroundColor: palette.block }]}>
      {sight && (
        <SightContext value={sight}>
          <View {...tap} style={StyleSheet.absoluteFill}>
            <Town sight={sight} palette={palette} />
          </View>
          {children}
          {position && (
            <View
              role="img"
              aria-label="This phone"
              style={[styles.dot, discAt(sight, position, 9)]}
            />
          )}
          <ScaleBar sight={sight} palette={palette} />
          <View style={[styles.zoom, { backgroundColor: palette.button }]}>
            {ZOOMS.map(({ label, sign, factor }) => (
              <Pressable key={label} role="button" aria-label={label} onPress={() => zoom(factor)}>
                <Text style={[styles.sign, { color: palette.ink }]}>{sign}</Text>
              </Pressable>
            ))}
          </View>
        </SightContext>
      )}
    </View>
  );
}

function PhoneMap({
  phone,
  provider,
  onUserLocationChange,
  ...props
}: MapViewProps & { phone: PhoneCore }) {
  if (!phone.port.maps.hasProvider(provider)) throw new Error('The map has no API key');
  const position = useSyncExternalStore(
    useCallback((listener) => phone.onChange(listener).remove, [phone]),
    () => (mayLocate(phone) ? phone.state.position : null),
  );
  const report = useEffectEvent(onUserLocationChange);
  useEffect(() => {
    if (position) report(position);
  }, [position]);
  return <TownMap {...props} position={position} />;
}

export const mapKitOf = (phone: PhoneCore): MapKit => ({
  // biome-ignore lint/correctness/noComponentHookFactories: a screen loads its kit once and keeps it
  MapView: (props) => <PhoneMap phone={phone} {...props} />,
  Marker,
  Circle,
});

const untouched = { position: 'absolute', pointerEvents: 'none' } as const;

const styles = StyleSheet.create({
  map: { ...StyleSheet.absoluteFill, overflow: 'hidden', userSelect: 'none', zIndex: 0 },
  placed: { position: 'absolute' },
  circle: { ...untouched, borderWidth: 1 },
  dot: {
    ...untouched,
    zIndex: 1,
    borderWidth: 3,
    borderColor: '#ffffff',
    backgroundColor: '#1a73e8',
    boxShadow: '0 0 0 6px rgba(26, 115, 232, 0.22), 0 1px 3px rgba(0, 0, 0, 0.4)',
  },
  bar: { ...untouched, top: 12, left: 56, borderBottomWidth: 2, fontSize: 11, fontWeight: '600' },
  zoom: {
    position: 'absolute',
    top: 12,
    left: 12,
    zIndex: 4,
    borderRadius: 8,
    boxShadow: '0 1px 3px rgba(0, 0, 0, 0.3)',
  },
  sign: { width: 32, lineHeight: 32, fontSize: 18, textAlign: 'center' },
});
