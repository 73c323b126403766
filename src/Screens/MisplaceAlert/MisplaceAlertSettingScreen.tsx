import { useCallback, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Divider } from '../../Components/Divider';
import { HeaderIconButton } from '../../Components/Header/HeaderIconButton';
import { ScrollPage } from '../../Components/ScrollPage';
import { IosHelpCircleSvg } from '../../Icons';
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
import { NotificationSettingAlert } from '../Locator/NoticeRows';
import { PageFoot } from '../Locator/PageFoot';
import { LocatorDisabledAlertView } from './LocatorDisabledAlertView';
import { MisplaceAlertDescriptionDialog } from './MisplaceAlertDescriptionDialog';
import { MisplaceAlertFrequencySettingView } from './MisplaceAlertFrequencySettingView';
import { MisplaceAlertOptionCell } from './MisplaceAlertOptionCell';

const HelpButton = ({ onPress }: { onPress: () => void }) => (
  <HeaderIconButton name={messages.BU_05} onPress={onPress}>
    <IosHelpCircleSvg iconSize={24} />
  </HeaderIconButton>
);

export function MisplaceAlertSettingScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const isOn = useMisplaceAlertState();
  const { isEnabled: hasLocator } = useProductLocatorSetting();
  const { isEnableNotification } = useNotificationPermission();
  const [isExplaining, setExplaining] = useState(false);
  useHeaderRight(
    useCallback(
      () => (isAndroid() ? <HelpButton onPress={() => setExplaining(true)} /> : null),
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
        <MisplaceAlertFrequencySettingView style={styles.section} />
        {checkActiveDebugSettings() && (
          <>
            <Divider />
            <RssiMonitor style={styles.section} />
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

const styles = StyleSheet.create({ section: { margin: 32 } });
