import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { ActionSheet } from '../../Components/ActionSheet';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { hapticFeedback } from '../../Components/hapticFeedback';
import { Pressable } from '../../Components/pressables';
import { Text } from '../../Components/Text';
import { TouchArea } from '../../Components/TouchArea';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { logDeviceEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import type { DeviceFunctionType } from '../../Models/HomeFunctions';
import { navigate } from '../../Utils/navigation';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { functionTypeToCard } from './Cards/functionTypeToCard';
import { editionGround } from './Cards/SettingCard';
import { shownFunctions, supportedFunctions } from './homeFunctions';

/** Fewer cards are not worth an editor. */
const EDITABLE_FROM = 3;
const BUTTON_HEIGHT = 44;

/** The cards in the user's order, and the ways to their editor. */
export function DeviceHomeSettingContents() {
  const device = useConnectedDevice();
  const [functions, setFunctions] = useState(() => shownFunctions(device));
  const [isSheetShown, showSheet] = useState(false);
  const supportedLength = supportedFunctions(device).length;
  const canEdit = supportedLength >= EDITABLE_FROM;
  // The sheet lies over every screen, also over the one that a call opens.
  useFocusEffect(useCallback(() => () => showSheet(false), []));

  const edit = (method: 'button' | 'cardLongTap') => {
    showSheet(false);
    navigate('HomeEdit', { reload: () => setFunctions(shownFunctions(device)) });
    logDeviceEvent('EnterHomeEditMode', { method });
  };
  const onHold = (item: DeviceFunctionType) => {
    logDeviceEvent('TapLongSettingCard', { item, supportedLength });
    if (!canEdit) return;
    hapticFeedback();
    showSheet(true);
  };

  const cards = functionTypeToCard();
  return (
    <View style={styles.list}>
      {functions.map((kind) => (
        <Pressable
          key={kind}
          accessible={false}
          tabIndex={-1}
          android_disableSound
          delayLongPress={500}
          onLongPress={() => onHold(kind)}
          style={styles.card}
        >
          {cards[kind]}
        </Pressable>
      ))}
      {canEdit && (
        <PressableOpacity
          onPress={() => edit('button')}
          testID={testId.homeEdit}
          style={[styles.edit, editionGround()]}
        >
          <TouchArea height={BUTTON_HEIGHT - 2} />
          <Text style={styles.editTitle}>{messages.EDIT_LIST_TITLE}</Text>
        </PressableOpacity>
      )}
      <ActionSheet
        visible={isSheetShown}
        content={[
          {
            id: 0,
            text: messages.EDIT_LIST_TITLE,
            bottomLine: false,
            onPress: () => edit('cardLongTap'),
          },
        ]}
        onTouchOverlayLayer={() => showSheet(false)}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  list: { padding: 16 },
  card: { marginBottom: 16, cursor: 'auto' },
  edit: {
    alignSelf: 'center',
    justifyContent: 'center',
    minHeight: BUTTON_HEIGHT,
    paddingHorizontal: 40,
    borderWidth: 1,
    borderRadius: BUTTON_HEIGHT / 2,
    borderColor: '$textSecondary',
  },
  editTitle: { textAlign: 'center', color: '$textSecondary' },
});
