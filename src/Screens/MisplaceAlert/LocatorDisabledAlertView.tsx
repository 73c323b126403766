import type { StyleProp, ViewStyle } from 'react-native';
import { NoticeRow } from '../../Components/notices';
import { CautionAlertIconSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { navigate } from '../../Utils/navigation';

export const LocatorDisabledAlertView = (props: { shown: boolean; style?: StyleProp<ViewStyle> }) =>
  props.shown && (
    <NoticeRow
      icon={<CautionAlertIconSvg size={16} />}
      text={messages.LOCATOR_DIALBED_ALERT_MESSAGE}
      onPress={() => navigate('LocatorSetting')}
      style={props.style}
    />
  );
