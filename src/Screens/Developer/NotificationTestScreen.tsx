import { useEffect } from 'react';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { HeaderDescription } from '../../Components/HeaderDescription';
import { ScrollPage } from '../../Components/ScrollPage';
import { Text } from '../../Components/Text';
import { BackgroundConnectionUtils } from '../../Logics/BackgroundConnection/BackgroundConnectionUtils';
import { ConnectionNotification } from '../../Logics/BackgroundConnection/ConnectionNotification';
import {
  MainForegroundServiceAndroid,
  MainForegroundServiceAndroidUtils,
} from '../../Logics/BackgroundConnection/MainForegroundServiceAndroid';
import { NotificationSetting } from '../../Logics/BackgroundConnection/NotificationSetting';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { MisplaceNotification } from '../../Logics/MisplaceAlert/MisplaceNotification';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import { isAndroid } from '../../Utils/Platform';
import { useDeviceName } from '../accessors/useDeviceName';
import { Page } from '../Base/Page';
import { useHeaderBack } from '../Base/useHeaderBack';
import { useScreenBase } from '../Base/useScreenBase';
import { quietly } from './parts';

const { startWithConnectedNotification, startWithConnectingNotification } =
  MainForegroundServiceAndroidUtils;

function clearNotices(): void {
  ConnectionNotification.clear().catch(logDebugError);
  MisplaceNotification.clearPrimary();
  MisplaceNotification.clearSecondary();
  if (isAndroid() && !BackgroundConnectionUtils.isActive(getConnectedDevice())) {
    MainForegroundServiceAndroid.stop();
  }
}

const testItems: Array<[label: string, run: (deviceName: string) => unknown] | false> = [
  [
    '接続通知',
    isAndroid() ? startWithConnectedNotification : ConnectionNotification.notifyConnection,
  ],
  ['切断通知', ConnectionNotification.notifyDisconnection],
  ['接続失敗通知', ConnectionNotification.notifyConnectionFailure],
  ['置き忘れ通知(Primary)', MisplaceNotification.notifyPrimary],
  ['置き忘れ通知(Secondary)', MisplaceNotification.notifySecondary],
  isAndroid() && ['接続処理中', startWithConnectingNotification],
  ['通知の削除', clearNotices],
];

/** Posts each kind of notice without its event. */
export function NotificationTestScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });

  const deviceName = useDeviceName() || 'TEST_DEVICE';
  useHeaderBack(() => navigate('Menu'));
  // Android shows no notice without its channel, and these come only with their features.
  useEffect(() => {
    NotificationSetting.createOrUpdateAllChannels().catch(logDebugError);
    NotificationSetting.createMisplaceAlertChannel().catch(logDebugError);
    NotificationSetting.createDisconnectionChannel().catch(logDebugError);
  }, []);

  return (
    <Page title="通知テスト">
      <HeaderDescription messages="確認したい通知内容をタップしてください。" />
      <ScrollPage>
        {testItems
          .filter((item) => item !== false)
          .map(([label, run]) => (
            <PressableOpacity
              key={label}
              style={styles.row}
              onPress={quietly(() => run(deviceName))}
            >
              <Text style={styles.label}>{label}</Text>
            </PressableOpacity>
          ))}
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  row: {
    height: 60,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderColor: '$surfaceSecondary',
  },
  label: { marginLeft: 30, fontSize: 14, color: '$textPrimary' },
});
