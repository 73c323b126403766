import type { ComponentType, ReactNode, Ref } from 'react';
import type { ImageSourcePropType } from 'react-native';
import type { Coordinates } from './Geolocation';

/** 'default' is the platform's own. */
export type MapProvider = 'google' | 'default';

export interface MapCamera {
  /** Zoom, tilt and heading stay. */
  moveTo(center: Coordinates, durationMs: number): void;
}

/** The map fills its parent and shows the phone's own position; it brings no buttons. */
export interface MapViewProps {
  ref?: Ref<MapCamera>;
  provider: MapProvider;
  /** At first, this many degrees of latitude and of longitude are in sight around the centre. */
  initialRegion: { center: Coordinates; span: number };
  isDark: boolean;
  /** Points at the bottom that something else covers: centre and credits keep clear of them. */
  coveredBottom?: number;
  onUserLocationChange(position: Coordinates): void;
  children?: ReactNode;
}

export interface MapMarkerProps {
  position: Coordinates;
  image: ImageSourcePropType | undefined;
  size: { width: number; height: number };
  /** The point of the image that stands on the position, in parts of its width and height. */
  anchor: { x: number; y: number };
  zIndex: number;
  /** What a screen reader says. */
  label: string;
  onPress(): void;
}

export interface MapCircleProps {
  center: Coordinates;
  /** Metres. */
  radius: number;
  fillColor: string;
  strokeColor: string;
}

export interface MapKit {
  MapView: ComponentType<MapViewProps>;
  /** This and the circle are children of the view. */
  Marker: ComponentType<MapMarkerProps>;
  Circle: ComponentType<MapCircleProps>;
}

export interface Maps {
  /** A view of a provider that the app was built without would end the app. */
  hasProvider(provider: MapProvider): boolean;
  /** The kit is large, and loads with the first map. */
  load(): Promise<MapKit>;
}
