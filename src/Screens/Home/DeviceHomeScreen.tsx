import { useEffect, useLayoutEffect, useState } from 'react';
import { HeaderMenuButton } from '../../Components/Header/HeaderMenuButton';
import { HeaderTitle, TypeWriterHeaderTitle } from '../../Components/Header/HeaderTitle';
import { ScrollPage } from '../../Components/ScrollPage';
import { callInAppReview } from '../../Logics/AppReview/AppReview';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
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
import { useCallingHome } from './useCallingHome';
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

/** The home may outlive its device under the FAQ, and must not show the next one with that one's cards. */
function useConnectionCount(): number {
  const [count, setCount] = useState(0);
  useEffect(() => ConnectionManagerFunc.setOnConnected(() => setCount((last) => last + 1)), []);
  return count;
}

/** The app's main screen while a device is connected. */
export function DeviceHomeScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' }, navigationEvents });
  useShowDeviceLoading();
  useSyncOnForeground();
  useCallingHome();
  const navigation = useNavigation();
  useLayoutEffect(() => navigation.setOptions(header), [navigation]);
  const { testDevice } = useScreenParams('DeviceHome');
  const connection = useConnectionCount();

  return (
    <DeviceHomeContainer key={connection}>
      <EndOfSupportDialog testDevice={testDevice} />
      <ScrollPage>
        <DeviceHomeNotificationContents />
        <DeviceHomeInfoContents />
        <DeviceHomeSettingContents />
      </ScrollPage>
    </DeviceHomeContainer>
  );
}
