import { View } from 'react-native';
import { PopToCloseButton } from '../../../Components/Header/CloseButton';
import { useMountEffect } from '../../../Components/useMountEffect';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import { useHeaderRight } from '../../Base/useHeaderRight';
import { useHeaderTitle } from '../../Base/useHeaderTitle';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { LocatorAppleMapView } from './LocatorAppleMapView';
import { LocatorGoogleMapView } from './LocatorGoogleMapView';

const headerRight = () => <PopToCloseButton screen="Menu" />;

/** Where the buds of one device were last with the phone. */
export function LocatorMapScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const { data, isAppleMap } = useScreenParams('LocatorMap');
  useHeaderTitle(data.name);
  useHeaderRight(headerRight);
  useMountEffect(() =>
    logAnalyticsEvent('OpenFindYourNKMap', {
      device: DEVICE_MODEL_INFO_LIST.get(data.modelType)?.modelName,
      mapType: isAppleMap ? 'Apple' : 'Google',
    }),
  );
  const MapView = isAppleMap ? LocatorAppleMapView : LocatorGoogleMapView;
  return (
    <View style={styles.screen}>
      <MapView
        deviceModel={data.modelType}
        rchLocation={data.rightPosition}
        lchLocation={data.leftPosition}
        rchTimestamp={data.rightTimestamp}
        lchTimestamp={data.leftTimestamp}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, backgroundColor: '$backgroundTertiary' },
});
