import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { Folding } from '../../../Components/Folding';
import { HeaderTextButton } from '../../../Components/Header/HeaderTextButton';
import { ScrollPage } from '../../../Components/ScrollPage';
import { SortableList } from '../../../Components/SortableList/SortableList';
import { BandHeading } from '../../../Components/settingRows';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import { editHomeOrderFirebaseEvent } from '../../../Logics/Analytics/HomeEvents';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../../Utils/log';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { CARDS_KEY, type CardEntry, cardEntries } from '../homeFunctions';
import { HomeEditCell } from './HomeEditCell';

/** False when the storage fails: what was there before is in force again then, if only the model's list. */
async function store(cards: CardEntry[]): Promise<boolean> {
  const before = getDeviceAppSetting(CARDS_KEY);
  editHomeOrderFirebaseEvent(cards);
  try {
    await saveDeviceAppSetting(CARDS_KEY, cards);
    return true;
  } catch (error) {
    logDebugError(error);
    saveDeviceAppSetting(CARDS_KEY, before).catch(logDebugError);
    showErrorPopup();
    return false;
  }
}

/** Which cards the home shows, and their order. Saves when it is left, or closed by a call or a lost link. */
export function HomeEditScreen() {
  const { reload } = useScreenParams('HomeEdit');
  const navigation = useNavigation();
  const device = useConnectedDevice();
  const [cards, setCards] = useState(() => cardEntries(device));
  const saved = useRef(JSON.stringify(cards));
  const isLeaving = useRef(false);

  const save = async () => {
    const edited = JSON.stringify(cards);
    if (edited === saved.current) return;
    saved.current = edited;
    if (await store(cards)) reload();
  };
  const saveAndLeave = async () => {
    if (isLeaving.current) return;
    isLeaving.current = true;
    await save();
    goBackSafe(navigation);
  };
  // At once, and not when it has slid away: the next device's settings may be the current ones by then.
  const saveWhenClosed = useEffectEvent(() => void save());
  useFocusEffect(useCallback(() => () => saveWhenClosed(), []));
  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: saveAndLeave } });
  useLayoutEffect(() =>
    navigation.setOptions({
      headerLeft: () => null,
      headerRight: () => (
        <HeaderTextButton
          title={messages.OP_27}
          onPress={() => void saveAndLeave()}
          testId={testId.homeEditHeaderRight}
        />
      ),
    }),
  );

  const shown = cards.filter(({ isEnabled }) => isEnabled);
  const hidden = cards.filter(({ isEnabled }) => !isEnabled);
  const cell = (card: CardEntry) => (
    <HomeEditCell
      key={card.function}
      function={card.function}
      type={!card.isEnabled ? 'disable' : card.function === 'MediaInfo' ? 'lock' : 'enable'}
      onPressButton={() => {
        setCards([
          ...cards.filter((other) => other !== card),
          { ...card, isEnabled: !card.isEnabled },
        ]);
      }}
    />
  );

  return (
    <Page title={messages.EDIT_LIST_TITLE} hasHeaderText>
      <ScrollPage>
        <Text style={styles.description}>{messages.EDIT_LIST_DESC}</Text>
        <SortableList
          data={shown}
          keyOf={(card) => card.function}
          renderRow={cell}
          onReorder={(sorted) => setCards([...sorted, ...hidden])}
        />
        <BandHeading>{messages.EDIT_LIST_NO_ITEM_LABEL}</BandHeading>
        {cards.map((card) => (
          <Folding key={card.function}>{!card.isEnabled && cell(card)}</Folding>
        ))}
        {hidden.length === 0 && <Text style={styles.none}>{messages.EDIT_LIST_NO_ITEM_TEXT}</Text>}
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  description: { paddingVertical: 16, paddingHorizontal: 20, fontSize: 14, color: '$textTertiary' },
  none: { padding: 24, textAlign: 'center', color: '$textSecondary' },
});
