import { memo } from 'react';
import { View } from 'react-native';
import { ImageButton } from '../../../Components/Buttons/ImageButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { CheckBox } from '../../../Components/CheckBox';
import { ControlNameContext } from '../../../Components/controlName';
import { Pressable } from '../../../Components/pressables';
import { DragArea, ReorderHandle } from '../../../Components/SortableList/SortableList';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { ReorderHandleSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import type { EqLibraryEntry } from '../../../Logics/DeviceSettings/Equalizer/EqV2Library';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { useAppTheme } from '../../../Logics/Theme/Theme';
import type { EqMode } from '../../../Models/Equalizer';
import { LocalImages } from '../../../Utils/LocalImages';
import { EqThumbnail } from '../parts/EqThumbnail';

export const ROW_HEIGHT = 48;

interface RowProps {
  mode: EqMode;
  entry: EqLibraryEntry;
}

type OnEntry = (entry: EqLibraryEntry) => void;

export function LibraryRow(props: RowProps & { onPress: OnEntry; onPressHelp?: OnEntry }) {
  const { mode, entry, onPress, onPressHelp } = props;
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        onPress={() => onPress(entry)}
        style={({ pressed }) => [styles.choice, pressed && styles.pressed]}
      >
        <EqThumbnail mode={mode} param={entry.param} />
        <Text numberOfLines={1} style={styles.name}>
          {entry.name}
        </Text>
      </Pressable>
      {onPressHelp && (
        <ImageButton
          aria-label={`${messages.BU_05}: ${entry.name}`}
          imageSource={LocalImages.help}
          width={44}
          height={44}
          onPress={() => onPressHelp(entry)}
          style={styles.help}
        />
      )}
    </View>
  );
}

interface EditingProps extends RowProps {
  isChecked: boolean;
  /** Some row is ticked: none can be renamed or moved then. */
  deleteMode: boolean;
  onPressCheckbox: OnEntry;
  onPressName: OnEntry;
}

export const EditingItem = memo(function EditingItem(props: EditingProps) {
  useAppTheme('EditingItem');
  const { mode, entry, deleteMode } = props;
  return (
    <View style={[styles.row, styles.editing]}>
      <ControlNameContext value={entry.name}>
        <CheckBox
          checked={props.isChecked}
          size={25}
          onPress={() => props.onPressCheckbox(entry)}
          style={styles.box}
        />
      </ControlNameContext>
      <EqThumbnail mode={mode} param={entry.param} />
      <PressableOpacity
        aria-label={`${messages.CHANGE_NAME_TITLE}: ${entry.name}`}
        disabled={deleteMode}
        onPress={() => props.onPressName(entry)}
        testID={testId.equalizerEditName}
        style={styles.rename}
      >
        <Text numberOfLines={1} style={styles.name}>
          {entry.name}
        </Text>
      </PressableOpacity>
      {deleteMode ? (
        <View style={styles.lockedHandle}>
          <ReorderHandleSvg />
        </View>
      ) : (
        <DragArea>
          <ReorderHandle name={entry.name} />
        </DragArea>
      )}
    </View>
  );
});

const styles = EStyleSheetWrapper.create({
  row: {
    height: ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: '$backgroundPrimary',
  },
  choice: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 20,
  },
  pressed: { backgroundColor: '$backgroundSecondary' },
  name: { flexShrink: 1, fontSize: 15, color: '$textPrimary' },
  help: { marginRight: 10 },
  editing: { paddingLeft: 20, paddingRight: 8 },
  box: { marginBottom: 0, marginRight: 16 },
  rename: { flex: 1, alignSelf: 'stretch', justifyContent: 'center', paddingLeft: 16 },
  lockedHandle: { padding: 12, opacity: 0.3 },
});
