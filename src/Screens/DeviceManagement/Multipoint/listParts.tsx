/** What stands between and under the sources. */

import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Divider } from '../../../Components/Divider';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { CautionAlertIconSvg, PlusMinusSvg } from '../../../Icons/signs';
import { messages } from '../../../Localization/messages';
import { noteGrey } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

/** Under the connected sources while there is room for another one. */
export const Annotation = ({ isEnabled, onPress }: { isEnabled: boolean; onPress: () => void }) => (
  <PressableOpacity onPress={onPress} style={styles.row}>
    {!isEnabled && <CautionAlertIconSvg color={noteGrey} />}
    <Text numberOfLines={2} style={styles.annotation}>
      {isEnabled ? messages.STATE_MULTIPOINT_ON : messages.STATE_MULTIPOINT_OFF}
    </Text>
  </PressableOpacity>
);

export const HistoryCaption = () => (
  <>
    <Divider />
    <Text role="heading" style={styles.caption}>
      {messages.ME_161_02}
    </Text>
  </>
);

/** Faded, it still tells why it cannot add one. */
export const AddButton = ({ isFaded, onPress }: { isFaded: boolean; onPress: () => void }) => (
  <View style={isFaded && styles.faded}>
    <PressableOpacity onPress={onPress} testID={testId.multipointManagementAdd} style={styles.row}>
      <PlusMinusSvg type="plus" size={12} />
      <Text style={styles.add}>{messages.BU_41}</Text>
    </PressableOpacity>
  </View>
);

const styles = EStyleSheetWrapper.create({
  row: { minHeight: 60, flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 20 },
  annotation: { flex: 1, fontSize: 13, lineHeight: 18, color: '$textSecondary' },
  caption: {
    marginHorizontal: 20,
    marginTop: 16,
    fontSize: 13,
    lineHeight: 18,
    color: '$textSecondary',
  },
  add: { fontSize: 15, color: '$textPrimary' },
  faded: { opacity: 0.5 },
});
