/** Rows that tell why a feature cannot do all of its work, and lead to where that is mended. */
import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../Components/createRightArrow';
import { Text } from '../../Components/Text';
import { testId as testIds } from '../../Components/testId';
import { LightBulbSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../Utils/log';
import { openIosAppSetting } from '../../Utils/Platform';

export const openAppSettings = (): void => void openIosAppSetting().catch(logDebugError);

interface Props {
  icon: ReactNode;
  text: string;
  /** At the right end, in place of the arrow. */
  sign?: ReactNode;
  /** Without it the row only tells. */
  onPress?: (() => void) | undefined;
  style?: StyleProp<ViewStyle>;
  testId?: string;
}

export function NoticeRow({ icon, text, sign, onPress, style, testId }: Props) {
  const content = (
    <>
      {icon}
      <Text style={styles.text} testID={testId}>
        {text}
      </Text>
      {onPress && (sign ?? createRightArrow(styles.arrow))}
    </>
  );
  return onPress ? (
    <PressableOpacity style={[styles.row, style]} onPress={onPress}>
      {content}
    </PressableOpacity>
  ) : (
    <View style={[styles.row, style]}>{content}</View>
  );
}

export const FramedNoticeRow = (props: Omit<Props, 'style'>) => (
  <NoticeRow {...props} style={frame.box} />
);

export const NotificationSettingAlert = ({
  text = messages.NOTIFICATION_ALERT2,
  iconSvg = <LightBulbSvg iconSize={16} color="#919696" />,
}: {
  text?: string;
  iconSvg?: ReactNode;
}) => (
  <FramedNoticeRow
    icon={iconSvg}
    text={text}
    onPress={openAppSettings}
    testId={testIds.locatorSettingNotificationAlert}
  />
);

export const frame = EStyleSheetWrapper.create({
  box: {
    marginHorizontal: 20,
    marginVertical: 16,
    paddingHorizontal: 16,
    paddingVertical: 14,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '$surfaceSecondary',
  },
});

const styles = EStyleSheetWrapper.create({
  row: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 20,
    paddingVertical: 12,
  },
  text: { flex: 1, fontSize: 13, lineHeight: 18, color: '$textPrimary' },
  arrow: { marginRight: -8 },
});
