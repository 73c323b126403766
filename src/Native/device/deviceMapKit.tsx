import { useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet } from 'react-native';
import KitMapView, {
  Circle as KitCircle,
  Marker as KitMarker,
  PROVIDER_DEFAULT,
  PROVIDER_GOOGLE,
} from 'react-native-maps';
import type { Coordinates } from '../facilities/Geolocation';
import type { MapCircleProps, MapMarkerProps, MapViewProps } from '../facilities/Maps';

/** The native side takes no further fields. */
const latLng = ({ latitude, longitude }: Coordinates) => ({ latitude, longitude });

export function MapView(props: MapViewProps) {
  const { ref, provider, initialRegion, isDark, coveredBottom = 0, children } = props;
  const { center, span } = initialRegion;
  const map = useRef<KitMapView>(null);
  // Android fails on a padding for a map that is not there yet.
  const [isReady, setReady] = useState(false);
  useImperativeHandle(ref, () => ({
    moveTo: (to, duration) => map.current?.animateCamera({ center: latLng(to) }, { duration }),
  }));
  return (
    <KitMapView
      ref={map}
      style={StyleSheet.absoluteFill}
      provider={provider === 'google' ? PROVIDER_GOOGLE : PROVIDER_DEFAULT}
      initialRegion={{ ...latLng(center), latitudeDelta: span, longitudeDelta: span }}
      onMapReady={() => setReady(true)}
      mapPadding={isReady ? { top: 0, right: 0, bottom: coveredBottom, left: 0 } : undefined}
      userInterfaceStyle={isDark ? 'dark' : 'light'}
      showsUserLocation
      showsMyLocationButton={false}
      showsIndoorLevelPicker={false}
      toolbarEnabled={false}
      moveOnMarkerPress={false}
      onUserLocationChange={({ nativeEvent: { coordinate, error } }) => {
        // An iPhone tells a failure with the coordinates 0, 0, and success with an empty message.
        if (coordinate && !error?.message) props.onUserLocationChange(coordinate);
      }}
    >
      {children}
    </KitMapView>
  );
}

export function Marker({ position, image, size, anchor, zIndex, label, onPress }: MapMarkerProps) {
  return (
    <KitMarker
      coordinate={latLng(position)}
      anchor={anchor}
      // Apple's map knows no anchor, and moves the image's centre instead.
      centerOffset={{ x: (0.5 - anchor.x) * size.width, y: (0.5 - anchor.y) * size.height }}
      zIndex={zIndex}
      accessibilityLabel={label}
      onPress={onPress}
    >
      <Image source={image} resizeMode="contain" fadeDuration={0} style={size} />
    </KitMarker>
  );
}

export const Circle = ({ center, ...look }: MapCircleProps) => (
  <KitCircle center={latLng(center)} {...look} />
);
