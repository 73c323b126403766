import { useState } from 'react';
import { View } from 'react-native';
import { Bullet } from '../../Components/Bullet';
import { Frame } from '../../Components/notices';
import { PageFoot } from '../../Components/PageFoot';
import { ScrollPage } from '../../Components/ScrollPage';
import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { Text } from '../../Components/Text';
import { ToggleSwitch } from '../../Components/ToggleSwitch/ToggleSwitch';
import { testId } from '../../Components/testId';
import { LocationOnSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { connectedModelName, logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import {
  isAuthorizedLocationAlways,
  isAuthorizedLocationPermissionForLocator,
  requestLocationPermissionForLocator,
} from '../../Logics/Permissions/Permissions';
import { ProductLocatorFunc } from '../../Logics/ProductLocator/ProductLocatorFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../Native/phone';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../Utils/log';
import { isAndroid, isIOS } from '../../Utils/Platform';
import { useNotificationPermission } from '../accessors/useNotificationPermission';
import { useProductLocatorSetting } from '../accessors/useProductLocatorSetting';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { IosPermissionAlert } from './IosPermissionAlert';
import { NotificationSettingAlert } from './NotificationSettingAlert';

/** The locator looks at its permission itself when the app comes back; this lets it finish. */
const PERMISSION_CHECK_MS = 500;

/** Tells the permission as it is now, before the user has answered a request for it. */
async function report(isOn: boolean): Promise<void> {
  const limited = (await isAuthorizedLocationPermissionForLocator()) ? 'limited' : 'blocked';
  const permission = (await isAuthorizedLocationAlways()) ? 'always' : limited;
  await phone().analytics.setUserProperties({ location_permission: permission });
  const device = connectedModelName() ?? 'null';
  logAnalyticsEvent('SetProductLocator', { device, settingValue: String(isOn) });
}

function change(isOn: boolean): void {
  if (isOn) {
    ProductLocatorFunc.enable().catch(logDebugError);
    requestLocationPermissionForLocator().catch(logDebugError);
  } else ProductLocatorFunc.disable().catch(logDebugError);
  report(isOn).catch(logDebugError);
}

const lacksAlways = () => !ProductLocatorFunc.isAuthorizedAlwaysIos();
const afterFirstLine = (text: string) => text.slice(text.indexOf('\n') + 1);

const LocationUsage = () => (
  <Frame>
    <View style={styles.usageTitle}>
      <LocationOnSvg iconSize={25} />
      <Text role="heading" style={styles.heading}>
        {messages.ME_122}
      </Text>
    </View>
    {[messages.ME_123_01, messages.ME_123_02].map((text) => (
      <Bullet key={text} textStyle={styles.note}>
        {text}
      </Bullet>
    ))}
  </Frame>
);

export function LocatorSettingScreen() {
  const { isEnabled } = useProductLocatorSetting();
  const { isEnableNotification } = useNotificationPermission();
  const [needsAlways, setNeedsAlways] = useState(lacksAlways);
  const test = useScreenParams('LocatorSetting');
  useScreenBase({
    appStateEvents: {
      onAppForeground: async () => {
        logDebug('LocatorSettingScreen: onAppForeground');
        await sleep_promise(PERMISSION_CHECK_MS);
        setNeedsAlways(lacksAlways());
      },
    },
  });

  return (
    <Page title={messages.FU_UT_13}>
      {isIOS() && (isEnabled || test.enableTestLocatorSetting) && (
        <IosPermissionAlert
          needRequestAlways={test.enableTestRequestAlwaysIos ?? needsAlways}
          isTestVisibleDialog={test.isTestVisibleDialog}
        />
      )}
      <SettingOptionCell
        title={messages.FU_UT_16}
        cellStyle={styles.switchRow}
        actionElement={
          <ToggleSwitch
            isSwitchOn={test.enableTestLocatorSetting ?? isEnabled}
            onChangeSwitch={change}
            testId={testId.toggleLocatorSetting}
          />
        }
      />
      <ScrollPage>
        <View style={styles.explanation}>
          <Text role="heading" style={styles.heading}>
            {messages.ME_120}
          </Text>
          <Text style={styles.text}>{messages.ME_121}</Text>
          <Text style={styles.note}>{afterFirstLine(messages.ME_039)}</Text>
        </View>
        {isAndroid() && <LocationUsage />}
      </ScrollPage>
      {(test.enableTestNotification || (isEnabled && !isEnableNotification)) && (
        <PageFoot>
          <NotificationSettingAlert text={messages.NOTIFICATION_ALERT1} />
        </PageFoot>
      )}
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  // The row keeps room for an icon; here its title lines up with the texts below.
  switchRow: { marginLeft: -32 },
  explanation: { padding: 20, paddingTop: 24, paddingBottom: 12 },
  heading: { flexShrink: 1, fontSize: 15, fontWeight: 'bold', color: '$textPrimary' },
  text: { marginTop: 10, fontSize: 14, lineHeight: 20, color: '$textPrimary' },
  note: { marginTop: 8, fontSize: 13, lineHeight: 18, color: '$textSecondary' },
  usageTitle: { flexDirection: 'row', alignItems: 'center', gap: 6, marginLeft: -4 },
});
