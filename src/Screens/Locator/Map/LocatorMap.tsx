import { useEffect, useState } from 'react';
import type { LocatorPosition } from '../../../Logics/ProductLocator/LocatorPosition';
import { isDark } from '../../../Logics/Theme/Theme';
import type { MapKit, MapProvider } from '../../../Native/facilities/Maps';
import { phone } from '../../../Native/phone';
import { LocalImages } from '../../../Utils/LocalImages';
import { logDebugError } from '../../../Utils/log';
import { locationOf, nameOf, type Side } from './sides';
import type { LocatorMapState } from './useLocatorMap';

const SPAN_DEGREES = 0.0015;
const SMALLEST_CIRCLE_M = 25;
const MARKER_SIZE = { width: 44, height: 52 };

const IMAGES = {
  hp: 'FindYourNK_marker_HP',
  lch: 'FindYourNK_marker_TWS_L',
  rch: 'FindYourNK_marker_TWS_R',
} satisfies Record<Side, string>;

interface MarkerProps {
  kit: MapKit;
  channel: Side;
  location: LocatorPosition;
  isGoogle: boolean;
  activeMarker: Side;
  onPress: (channel: Side) => void;
}

function LocatorMarker({ kit, channel, location, isGoogle, activeMarker, onPress }: MarkerProps) {
  const isHighlighted = channel === activeMarker || channel === 'hp';
  return (
    <>
      {isHighlighted && (
        <kit.Circle
          center={location}
          radius={Math.max(location.accuracy ?? 0, SMALLEST_CIRCLE_M)}
          fillColor="rgba(0, 0, 0, 0.2)"
          strokeColor="rgba(0, 0, 0, 0.3)"
        />
      )}
      <kit.Marker
        position={location}
        image={LocalImages[IMAGES[channel]]}
        size={MARKER_SIZE}
        anchor={{ x: 0.5, y: isGoogle ? 0.9 : 1 }}
        zIndex={isHighlighted ? 1 : 0}
        label={nameOf(channel)}
        onPress={() => onPress(channel)}
      />
    </>
  );
}

interface Props {
  provider: MapProvider;
  state: LocatorMapState;
  sides: readonly Side[];
  coveredBottom?: number;
}

/** The map with a marker for each side; nothing where the app was built without the provider. */
export function LocatorMap({ provider, state, sides, coveredBottom }: Props) {
  const [kit, setKit] = useState<MapKit>();
  useEffect(() => {
    const { maps } = phone();
    if (maps.hasProvider(provider)) maps.load().then(setKit).catch(logDebugError);
  }, [provider]);
  if (!kit) return null;
  return (
    <kit.MapView
      ref={state.camera}
      provider={provider}
      initialRegion={{ center: state.firstCenter, span: SPAN_DEGREES }}
      isDark={isDark()}
      coveredBottom={coveredBottom}
      onUserLocationChange={state.setUserLocation}
    >
      {sides.map((side) => (
        <LocatorMarker
          key={side}
          kit={kit}
          channel={side}
          location={locationOf(state.inputs, side)}
          isGoogle={provider === 'google'}
          activeMarker={state.activeMarker}
          onPress={state.changeActiveChannel}
        />
      ))}
    </kit.MapView>
  );
}
