import { useRef, useState } from 'react';
import {
  isValidCoordinate,
  type LocatorPosition,
} from '../../../Logics/ProductLocator/LocatorPosition';
import type { MapCamera } from '../../../Native/facilities/Maps';
import { type LocatorMapInputs, locationOf, type Side } from './sides';

const CAMERA_MOVE_MS = 200;

/** What both map views keep: the chosen side, the phone's own position, and the camera. */
export function useLocatorMap(inputs: LocatorMapInputs) {
  const firstSide: Side = isValidCoordinate(inputs.rchLocation) ? 'rch' : 'lch';
  const [activeMarker, setActiveMarker] = useState<Side>(firstSide);
  const [userLocation, setUserLocation] = useState<LocatorPosition>();
  const camera = useRef<MapCamera>(null);

  const adjustCenterLocation = (position: LocatorPosition | undefined) => {
    if (isValidCoordinate(position)) camera.current?.moveTo(position, CAMERA_MOVE_MS);
  };

  return {
    inputs,
    camera,
    firstCenter: locationOf(inputs, firstSide),
    activeMarker,
    changeActiveChannel(side: Side) {
      adjustCenterLocation(locationOf(inputs, side));
      setActiveMarker(side === 'lch' ? 'lch' : 'rch');
    },
    hasUserLocation: isValidCoordinate(userLocation),
    setUserLocation,
    showUser: () => adjustCenterLocation(userLocation),
  };
}

export type LocatorMapState = ReturnType<typeof useLocatorMap>;
