import type { ReactNode } from 'react';
import { FramedNoticeRow } from '../../Components/notices';
import { testId } from '../../Components/testId';
import { LightBulbSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { noteGrey } from '../../Logics/Theme/colors';
import { logDebugError } from '../../Utils/log';
import { openIosAppSetting } from '../../Utils/Platform';

export const openAppSettings = (): void => void openIosAppSetting().catch(logDebugError);

export const NotificationSettingAlert = ({
  text = messages.NOTIFICATION_ALERT2,
  iconSvg = <LightBulbSvg iconSize={16} color={noteGrey} />,
}: {
  text?: string;
  iconSvg?: ReactNode;
}) => (
  <FramedNoticeRow
    icon={iconSvg}
    text={text}
    onPress={openAppSettings}
    testId={testId.locatorSettingNotificationAlert}
  />
);
