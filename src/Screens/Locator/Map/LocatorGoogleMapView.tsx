import { type ReactNode, useReducer } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FittingText } from '../../../Components/FittingText';
import { PinIconSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { isEqualLocation, isValidCoordinate } from '../../../Logics/ProductLocator/LocatorPosition';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { useAppState } from '../../Base/useAppState';
import { CurrentLocationButton, LocatorSpringButton, RouteButton } from './buttons';
import { FULL_HEIGHT, LocatorHalfModal } from './LocatorHalfModal';
import { LocatorMap } from './LocatorMap';
import { lastConnection } from './lastConnection';
import { isTw, type LocatorMapInputs, locationOf, shownSides } from './sides';
import { useLocatorMap } from './useLocatorMap';

const Group = (props: { title: string; flex?: number; children: ReactNode }) => (
  <View style={[styles.group, { flex: props.flex }]}>
    <FittingText role="heading" style={styles.title}>
      {props.title}
    </FittingText>
    {props.children}
  </View>
);

function LastConnection({ timestamp }: { timestamp: number }) {
  // Over night, "Today" becomes "Yesterday".
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useAppState({ onAppForeground: redraw });
  if (!timestamp) return null;
  const { day, time } = lastConnection(timestamp);
  return (
    <>
      <FittingText style={styles.caption}>{messages.CONNECTED_TIME_INFO}</FittingText>
      <FittingText style={styles.value}>{day}</FittingText>
      <FittingText style={styles.value}>{time}</FittingText>
    </>
  );
}

/** Two buds in one place show as one. A sheet tells when the chosen one was seen, and leads there. */
export function LocatorGoogleMapView(inputs: LocatorMapInputs) {
  const state = useLocatorMap(inputs);
  const { bottom } = useSafeAreaInsets();
  const { rchLocation, lchLocation, rchTimestamp, lchTimestamp } = inputs;
  const { activeMarker } = state;
  const hasRight = isValidCoordinate(rchLocation);
  const isMerged =
    hasRight && isValidCoordinate(lchLocation) && isEqualLocation(rchLocation, lchLocation);
  const sides = shownSides(inputs, (isTw(inputs) || !hasRight) && !isMerged);

  const buttons = (
    <View style={[styles.block, styles.buttons]}>
      <Group title={messages.PRODUCT_BUTTON} flex={sides.length > 1 ? 1.7 : 1}>
        <View style={styles.buttons}>
          {sides.map((side) => (
            <LocatorSpringButton key={side} deviceType={side} onPress={state.changeActiveChannel} />
          ))}
        </View>
      </Group>
      {state.hasUserLocation && (
        <Group title={messages.USER_BUTTON} flex={1}>
          <View style={styles.buttons}>
            <CurrentLocationButton onPress={state.showUser} />
          </View>
        </Group>
      )}
    </View>
  );
  const information = (
    <View style={[styles.block, styles.information]}>
      <Group title={messages.CONNECTED_INFO}>
        <View style={styles.row}>
          <PinIconSvg type={isTw(inputs) && !isMerged ? activeMarker : 'hp'} />
          <View style={styles.time}>
            <LastConnection timestamp={activeMarker === 'lch' ? lchTimestamp : rchTimestamp} />
          </View>
          <RouteButton destination={locationOf(inputs, activeMarker)} />
        </View>
      </Group>
    </View>
  );

  return (
    <>
      <LocatorMap
        provider="google"
        state={state}
        sides={sides}
        coveredBottom={FULL_HEIGHT + bottom}
      />
      <LocatorHalfModal minimumContent={buttons} moreContent={information} />
    </>
  );
}

const styles = EStyleSheetWrapper.create({
  block: { alignSelf: 'stretch', paddingHorizontal: 24, paddingBottom: 14 },
  information: { paddingTop: 11 },
  buttons: { flexDirection: 'row', gap: 32 },
  group: { gap: 8 },
  title: { fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: '$textPrimary' },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  time: { flex: 1 },
  caption: { fontSize: 12, lineHeight: 16, color: '$textTertiary' },
  value: { fontSize: 13, lineHeight: 18, color: '$textPrimary' },
});
