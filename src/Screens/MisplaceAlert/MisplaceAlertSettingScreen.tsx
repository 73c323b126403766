import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '../../Components/Divider';
import { HeaderHelpButton } from '../../Components/Header/HeaderIconButton';
import { PageFoot } from '../../Components/PageFoot';
import { ScrollPage } from '../../Components/ScrollPage';
import { messages } from '../../Localization/messages';
import { checkActiveDebugSettings } from '../../Logics/DeveloperSettings/DebugFlags';
import { isAndroid } from '../../Utils/Platform';
import { useMisplaceAlertState } from '../accessors/useMisplaceAlert';
import { useNotificationPermission } from '../accessors/useNotificationPermission';
import { useProductLocatorSetting } from '../accessors/useProductLocatorSetting';
import { Page } from '../Base/Page';
import { useHeaderRight } from '../Base/useHeaderRight';
import { useScreenBase } from '../Base/useScreenBase';
import { RssiMonitor } from '../Developer/RssiMonitor';
import { NotificationSettingAlert } from '../Locator/NotificationSettingAlert';
import { LocatorDisabledAlertView } from './LocatorDisabledAlertView';
import { MisplaceAlertDescriptionDialog } from './MisplaceAlertDescriptionDialog';
import { MisplaceAlertFrequencySettingView } from './MisplaceAlertFrequencySettingView';
import { MisplaceAlertOptionCell } from './MisplaceAlertOptionCell';

export function MisplaceAlertSettingScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const isOn = useMisplaceAlertState();
  const { isEnabled: hasLocator } = useProductLocatorSetting();
  const { isEnableNotification } = useNotificationPermission();
  const [isExplaining, setExplaining] = useState(false);
  useHeaderRight(
    useCallback(
      () => (isAndroid() ? <HeaderHelpButton onPress={() => setExplaining(true)} /> : null),
      [],
    ),
  );

  return (
    <Page title={messages.MISPLACE_ALERT}>
      <MisplaceAlertDescriptionDialog
        isVisible={isExplaining}
        onPressButton={() => setExplaining(false)}
      />
      <LocatorDisabledAlertView shown={!hasLocator} />
      {!hasLocator && <Divider />}
      <MisplaceAlertOptionCell />
      <ScrollPage>
        <MisplaceAlertFrequencySettingView />
        {checkActiveDebugSettings() && (
          <>
            <Divider />
            <RssiMonitor style={styles.monitor} />
          </>
        )}
      </ScrollPage>
      {isOn && !isEnableNotification && (
        <PageFoot>
          <NotificationSettingAlert />
        </PageFoot>
      )}
    </Page>
  );
}

const styles = StyleSheet.create({ monitor: { margin: 20 } });
