import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getLocationOneShot } from '../../../Logics/ProductLocator/getLocationOneShot';
import { logDebugError } from '../../../Utils/log';
import { CurrentLocationButton, LocatorSpringButton } from './buttons';
import { LocatorMap } from './LocatorMap';
import { isTw, type LocatorMapInputs, shownSides } from './sides';
import { useLocatorMap } from './useLocatorMap';

/** For iPhones in China. Each bud keeps its own marker, and buttons float over the map. */
export function LocatorAppleMapView(inputs: LocatorMapInputs) {
  const state = useLocatorMap(inputs);
  const { bottom } = useSafeAreaInsets();
  const { setUserLocation } = state;
  useEffect(() => {
    getLocationOneShot().then(setUserLocation).catch(logDebugError);
  }, [setUserLocation]);
  const sides = shownSides(inputs, isTw(inputs));
  return (
    <>
      <LocatorMap provider="default" state={state} sides={sides} />
      <View style={[styles.floating, styles.top]}>
        {state.hasUserLocation && <CurrentLocationButton onPress={state.showUser} />}
      </View>
      <View style={[styles.floating, { bottom: bottom + 40 }]}>
        {sides.map((side) => (
          <LocatorSpringButton key={side} deviceType={side} onPress={state.changeActiveChannel} />
        ))}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  floating: { position: 'absolute', right: 20, gap: 20 },
  top: { top: 20 },
});
