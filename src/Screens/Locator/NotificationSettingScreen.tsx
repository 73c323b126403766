import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../Components/createRightArrow';
import { Divider } from '../../Components/Divider';
import { Text } from '../../Components/Text';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useNotificationPermission } from '../accessors/useNotificationPermission';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { openAppSettings } from './NotificationSettingAlert';

/** Only the system's settings can change what it shows. */
export function NotificationSettingScreen() {
  useScreenBase();
  const { isEnableNotification } = useNotificationPermission();
  return (
    <Page title={messages.FU_UT_15}>
      <PressableOpacity style={styles.row} onPress={openAppSettings}>
        <Text style={styles.title}>{messages.OP_24}</Text>
        <Text style={styles.value}>{isEnableNotification ? messages.ON : messages.OFF}</Text>
        {createRightArrow()}
      </PressableOpacity>
      <Divider />
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  row: { gap: 4, paddingVertical: 16, paddingLeft: 20, paddingRight: 44 },
  title: { fontSize: 15, color: '$textPrimary' },
  value: { fontSize: 13, color: '$textSecondary' },
});
