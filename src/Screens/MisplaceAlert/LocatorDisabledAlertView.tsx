import type { StyleProp, ViewStyle } from 'react-native';
import { CautionAlertIconSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { navigate } from '../../Utils/navigation';
import { NoticeRow } from '../Locator/NoticeRows';

export const LocatorDisabledAlertView = (props: { shown: boolean; style?: StyleProp<ViewStyle> }) =>
  props.shown && (
    <NoticeRow
      icon={<CautionAlertIconSvg size={16} />}
      text={messages.LOCATOR_DIALBED_ALERT_MESSAGE}
      onPress={() => navigate('LocatorSetting')}
      style={props.style}
    />
  );
