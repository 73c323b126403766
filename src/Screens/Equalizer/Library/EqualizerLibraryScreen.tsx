import { useCallback, useState } from 'react';
import { AccordionMenu } from '../../../Components/AccordionMenu';
import { DeleteFooter } from '../../../Components/DeleteFooter';
import { NameDialog } from '../../../Components/Dialog/NameDialog';
import { FadingChange } from '../../../Components/FadingChange';
import { ScrollPage } from '../../../Components/ScrollPage';
import { SortableList } from '../../../Components/SortableList/SortableList';
import { testId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import type { EqLibraryEntry } from '../../../Logics/DeviceSettings/Equalizer/EqV2Library';
import { EqMode } from '../../../Models/Equalizer';
import { logDebugError } from '../../../Utils/log';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { Page } from '../../Base/Page';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { useEqV2Library } from '../hooks/useEqV2Library';
import { useEqV2Mode } from '../hooks/useEqV2Mode';
import { useEqV2Params } from '../hooks/useEqV2Params';
import { PresetDescriptionDialog } from '../V2/PresetIntroductionDialog';
import { hasPresetIntroduction } from '../V2/usePresetIntroduction';
import { EditingItem, LibraryRow, ROW_HEIGHT } from './rows';
import { useLibraryHeader } from './useLibraryHeader';

const keyOf = ({ type, id }: EqLibraryEntry) => `${type}-${id}`;

/** The entry that a dialog is about; it stays while the dialog fades away. */
function useEntryDialog() {
  const [state, setState] = useState<{ entry?: EqLibraryEntry; visible: boolean }>({
    visible: false,
  });
  const open = useCallback((entry: EqLibraryEntry) => setState({ entry, visible: true }), []);
  return { ...state, open, close: () => setState((now) => ({ ...now, visible: false })) };
}

/** The presets and the user's settings: chosen by a tap, or renamed, reordered and deleted. */
export function EqualizerLibraryScreen() {
  const navigation = useNavigation();
  const { editMode: isOpenedToEdit = false } = useScreenParams('EqualizerLibrary');
  const { eqMode: mode = EqMode.GEQ } = useEqV2Mode();
  const library = useEqV2Library(mode);
  const { appPresetEqEntities: presets, customizedEqEntities: own } = library;
  const { applyEqEntity, needShowLoading } = useEqV2Params(mode);
  const [editMode, setEditMode] = useState(isOpenedToEdit);
  const [checkedIds, setCheckedIds] = useState<number[]>([]);
  const [isDeleting, setDeleting] = useState(false);
  const deleteMode = checkedIds.length > 0;
  const help = useEntryDialog();
  const renaming = useEntryDialog();

  function toggle(): void {
    if (isOpenedToEdit) goBackSafe(navigation);
    else setEditMode(!editMode);
  }

  function back(): void {
    if (deleteMode) setCheckedIds([]);
    else if (editMode) toggle();
    else goBackSafe(navigation);
  }

  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: back } });
  useLibraryHeader(editMode, deleteMode ? undefined : toggle);
  useLoadingOverlayWhile(needShowLoading || isDeleting);

  const choose = (entry: EqLibraryEntry) =>
    void applyEqEntity(entry).then(
      (isApplied) => isApplied && goBackSafe(navigation),
      () => showErrorPopup(),
    );

  const toggleCheck = useCallback(({ id }: EqLibraryEntry) => {
    setCheckedIds((ids) => (ids.includes(id) ? ids.filter((other) => other !== id) : [...ids, id]));
  }, []);

  async function removeCheckedItems(): Promise<void> {
    const question = { message: messages.ME_143, yes: messages.BU_36 };
    if (!(await confirmSetting({ ...question, isDestructive: true, isNoFirst: true }))) return;
    setDeleting(true);
    await library.removeCustomizedEq(...checkedIds).then(
      () => setCheckedIds([]),
      () => showErrorPopup(),
    );
    setDeleting(false);
  }

  function saveName(name: string): void {
    if (renaming.entry) library.renameCustomizedEq(renaming.entry.id, name).catch(logDebugError);
    renaming.close();
  }

  const rows = (entries: EqLibraryEntry[], onPressHelp?: typeof help.open) =>
    entries.map((entry) => (
      <LibraryRow
        key={keyOf(entry)}
        mode={mode}
        entry={entry}
        onPress={choose}
        onPressHelp={onPressHelp}
      />
    ));

  const createAccordionList = () => (
    <ScrollPage>
      <AccordionMenu title={messages.OP_19_01} contentSize={ROW_HEIGHT * presets.length}>
        {rows(presets, hasPresetIntroduction() ? help.open : undefined)}
      </AccordionMenu>
      <AccordionMenu title={messages.OP_19_02} contentSize={ROW_HEIGHT * (own.length + 1)}>
        {rows(own)}
      </AccordionMenu>
    </ScrollPage>
  );

  // Only the section's head: it stays in place while the rows scroll under it.
  const createMySettingEdit = () => (
    <>
      <AccordionMenu title={messages.OP_19_02} contentSize={0} disable />
      <SortableList
        scrolls
        data={own}
        keyOf={keyOf}
        onReorder={(sorted) => library.updateCustomizedEqEntities(sorted).catch(logDebugError)}
        renderRow={(entry) => (
          <EditingItem
            mode={mode}
            entry={entry}
            isChecked={checkedIds.includes(entry.id)}
            deleteMode={deleteMode}
            onPressCheckbox={toggleCheck}
            onPressName={renaming.open}
          />
        )}
      />
    </>
  );

  return (
    <Page title={editMode ? messages.ME_131_02 : messages.ME_142} hasHeaderText>
      <FadingChange shows={editMode}>
        {editMode ? createMySettingEdit() : createAccordionList()}
      </FadingChange>
      {deleteMode && (
        <DeleteFooter
          title={messages.OP_28}
          testId={testId.equalizerRemove}
          onPressClear={() => setCheckedIds([])}
          onPressDelete={() => void removeCheckedItems()}
        />
      )}
      {help.entry && (
        <PresetDescriptionDialog
          mode={mode}
          visible={help.visible}
          pickupPreset={help.entry}
          onPressClose={help.close}
        />
      )}
      {renaming.entry && (
        <NameDialog
          key={renaming.entry.id}
          autoFocus
          title={messages.CHANGE_NAME_TITLE}
          visible={renaming.visible}
          inputPreText={renaming.entry.name}
          onPressSave={saveName}
          onPressCancel={renaming.close}
        />
      )}
    </Page>
  );
}
