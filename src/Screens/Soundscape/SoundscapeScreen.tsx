import { useEffect, useLayoutEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DeleteFooter } from '../../Components/DeleteFooter';
import { Folding } from '../../Components/Folding';
import { HeaderBackButton } from '../../Components/Header/BackButton';
import { HeaderTextButton } from '../../Components/Header/HeaderTextButton';
import { whileScrolled } from '../../Components/whileScrolled';
import { messages } from '../../Localization/messages';
import { alertConfirm } from '../../Logics/Alerts/Alerts';
import { logDeviceEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { SoundscapeFunc } from '../../Logics/Soundscape/SoundscapeFunc';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../Utils/log';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import {
  useDownloadedIds,
  useSelectedId,
  useSoundGroupList,
  useSoundTrackList,
} from '../accessors/useSoundscape';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { PlayerSheet } from './PlayerSheet';
import { useIsActiveSource } from './playback';
import { COLLAPSED_HEIGHT } from './SoundscapeHalfModal';
import { SoundscapeSlideTab } from './SoundscapeSlideTab';
import { TrackCell } from './TrackCell';

/** Without any list there is nothing to stay for. */
function useFreshList(): void {
  const navigation = useNavigation();
  useEffect(() => {
    SoundscapeFunc.setupSoundscape().catch((error) => {
      logDebugError(error);
      if (!navigation.isFocused()) return;
      alertConfirm(messages.SOUNDSCAPE_NETWORK_ERROR, messages.BU_23, () => goBackSafe(navigation));
    });
  }, [navigation]);
}

function usePauseForOtherSource(): void {
  const isActiveSource = useIsActiveSource();
  useEffect(() => {
    if (!isActiveSource && SoundscapeFunc.getRefIsPlaying())
      SoundscapeFunc.pause().catch(logDebugError);
  }, [isActiveSource]);
}

export function SoundscapeScreen() {
  const navigation = useNavigation();
  const { bottom } = useSafeAreaInsets();
  const tracks = useSoundTrackList();
  const groups = useSoundGroupList();
  const downloadedIds = useDownloadedIds();
  const hasSelection = useSelectedId() !== '';
  const [tabIndex, setTabIndex] = useState(0);
  const [isDeleteMode, setDeleteMode] = useState(false);
  const [tickedIds, setTickedIds] = useState<string[]>([]);
  const [isListDragged, setListDragged] = useState(false);
  const hasTicks = tickedIds.length > 0;
  const isSheetShown = hasSelection && !isDeleteMode;
  useFreshList();
  usePauseForOtherSource();

  const switchMode = () => setDeleteMode(!isDeleteMode);

  function back(): void {
    if (hasTicks) setTickedIds([]);
    else if (isDeleteMode) switchMode();
    else goBackSafe(navigation);
  }

  function removeCheckedSoundItems(): void {
    const ticked = tracks.filter(({ id }) => tickedIds.includes(id));
    for (const { name } of ticked) logDeviceEvent('DeletedSoundscape', { deletedSoundName: name });
    SoundscapeFunc.deleteData(ticked);
    setTickedIds([]);
  }

  const tickOf = (id: string) => ({
    isTicked: tickedIds.includes(id),
    toggle: () =>
      setTickedIds((ids) =>
        ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id],
      ),
  });

  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: back } });
  const canSwitch = isDeleteMode || downloadedIds.length > 0;
  useLayoutEffect(() =>
    navigation.setOptions({
      headerLeft: () => !isDeleteMode && <HeaderBackButton />,
      headerRight: () =>
        !hasTicks && (
          <HeaderTextButton
            title={isDeleteMode ? messages.OP_27 : messages.SOUND_MANAGEMENT}
            disabled={!canSwitch}
            onPress={switchMode}
          />
        ),
    }),
  );

  const shown = tracks.filter(({ id }) => groups[tabIndex]?.ids.includes(id));
  return (
    <Page title={messages.SOUNDSCAPE} hasHeaderText>
      <SoundscapeSlideTab
        groups={groups}
        currentIndex={tabIndex}
        isEditMode={isDeleteMode}
        onChoose={setTabIndex}
      />
      <ScrollView style={styles.list} {...whileScrolled(setListDragged)}>
        {shown.map((track) => (
          <Folding key={track.id}>
            {(!isDeleteMode || downloadedIds.includes(track.id)) && (
              <TrackCell track={track} tick={isDeleteMode ? tickOf(track.id) : undefined} />
            )}
          </Folding>
        ))}
        <View style={{ height: 8 + bottom + (isSheetShown ? COLLAPSED_HEIGHT : 0) }} />
      </ScrollView>
      <PlayerSheet isShow={isSheetShown} shouldCollapse={isListDragged} />
      {hasTicks && (
        <DeleteFooter
          title={messages.SOUND_DELETE}
          onPressDelete={removeCheckedSoundItems}
          onPressClear={() => setTickedIds([])}
        />
      )}
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  list: { flex: 1 },
});
