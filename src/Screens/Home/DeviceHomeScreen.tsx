import { useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderMenuButton } from '../../Components/Header/HeaderMenuButton';
import { HeaderTitle, TypeWriterHeaderTitle } from '../../Components/Header/HeaderTitle';
import { ScrollTestEndpoint } from '../../Components/ScrollTestEndpoint';
import { testId } from '../../Components/testId';
import { callInAppReview } from '../../Logics/AppReview/AppReview';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { hasVariant, useAppTheme } from '../../Logics/Theme/Theme';
import { logDebugError } from '../../Utils/log';
import { useNavigation } from '../../Utils/navigation';
import { useDeviceName } from '../accessors/useDeviceName';
import { useShowDeviceLoading } from '../accessors/useShowDeviceLoading';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { CustomizeMenuButton } from './CustomizeMenuButton';
import { DeviceHomeContainer } from './DeviceHomeContainer';
import { DeviceHomeInfoContents } from './DeviceHomeInfoContents';
import { DeviceHomeNotificationContents } from './DeviceHomeNotificationContents';
import { DeviceHomeSettingContents } from './DeviceHomeSettingContents';
import { EndOfSupportDialog } from './EndOfSupportDialog';
import { useHideSplashIfNeed } from './useHideSplashIfNeed';
import { useSyncOnForeground } from './useSyncOnForeground';

/** Follows the name by itself, so that a new one draws the title and not the screen. */
function DeviceHomeTitle() {
  useAppTheme('DeviceHomeTitle');
  const title = useDeviceName();
  return hasVariant('changeHeaderFont') ? (
    <TypeWriterHeaderTitle title={title} />
  ) : (
    <HeaderTitle title={title} />
  );
}

const header = {
  headerTitle: () => <DeviceHomeTitle />,
  headerLeft: () => <HeaderMenuButton />,
  headerRight: () => <CustomizeMenuButton />,
  // The block below has a ground of its own.
  headerShadowVisible: false,
};

const navigationEvents = {
  viewWillFocus: () => {
    callInAppReview().catch(logDebugError);
  },
};

/** The app's main screen while a device is connected. */
export function DeviceHomeScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' }, navigationEvents });
  useHideSplashIfNeed();
  useShowDeviceLoading();
  useSyncOnForeground();
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(header), [navigation]);
  const { bottom } = useSafeAreaInsets();
  const { testDevice } = useScreenParams('DeviceHome');

  return (
    <DeviceHomeContainer>
      <EndOfSupportDialog testDevice={testDevice} />
      <ScrollView
        style={styles.scroll}
        // Phones lay their own bar over the end of the page.
        contentContainerStyle={{ paddingBottom: bottom }}
        testID={testId.scrollView}
      >
        <DeviceHomeNotificationContents />
        <DeviceHomeInfoContents />
        <DeviceHomeSettingContents />
        <ScrollTestEndpoint />
      </ScrollView>
    </DeviceHomeContainer>
  );
}

const styles = EStyleSheetWrapper.create({
  scroll: { flex: 1 },
});
