import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { Pressable } from '../../../Components/pressables';
import { ToastObject } from '../../../Components/ToastObject';
import { testId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { EDIT_CONTROL_HEIGHT, EditControlItems } from '../parts/EditControlItems';
import { PRESET_SELECTOR_HEIGHT, PresetSelector } from './PresetSelector';
import { SaveToLibraryDialog } from './SaveToLibraryDialog';
import type { EqEditor } from './useEqEditor';

const TOP_ROW_HEIGHT = 40;
/** Of the rows that the frame itself draws. */
export const FRAME_HEIGHT = PRESET_SELECTOR_HEIGHT + TOP_ROW_HEIGHT + EDIT_CONTROL_HEIGHT;

interface Props {
  editor: EqEditor;
  /** Left of the save button. */
  topControl?: ReactNode;
  /** The sliders or the graph. */
  children: ReactNode;
  /** Shown once the user has touched the curve; their room is kept, so that nothing moves then. */
  tools: ReactNode;
  toolsHeight: number;
  isClip?: boolean;
}

/** All that stands round the curve in either editor. */
export function EditorFrame({ editor, topControl, children, tools, toolsHeight, isClip }: Props) {
  const { params, isEnabled, isEditing, startEditing } = editor;
  const isActive = isEnabled && !params.isBypassed;

  return (
    <View style={styles.frame}>
      <View>
        <PresetSelector
          currentName={editor.currentName}
          needSaveParam={params.needSaveToApp}
          resetEditing={async () => (await params.reset()) && params.bypass(false)}
          onPressPrev={editor.previous}
          onPressNext={editor.next}
        />
        <View style={styles.topRow}>
          {isEnabled && (
            <>
              <View style={styles.topControl}>{topControl}</View>
              <FunctionTextButton
                title={messages.BU_30}
                height={32}
                minWidth={80}
                enabled={editor.hasChanges}
                onPress={() => editor.setNaming(true)}
                testId={testId.equalizerSave}
              />
            </>
          )}
        </View>
      </View>
      <View
        // Only listens: the same touch goes on to the slider or handle under it.
        onStartShouldSetResponderCapture={() => {
          if (isActive) startEditing();
          return false;
        }}
      >
        {isActive && !isEditing && (
          <Pressable
            role="button"
            aria-label={messages.BU_31}
            onPress={startEditing}
            style={StyleSheet.absoluteFill}
          />
        )}
        {children}
        {!isActive && (
          <View style={[StyleSheet.absoluteFill, styles.mask]}>
            {!isEnabled && (
              <FunctionTextButton
                title={messages.BU_34}
                height={32}
                onPress={() => void editor.switchOn()}
                testId={testId.equalizerOn}
              />
            )}
          </View>
        )}
      </View>
      <View style={styles.editControls}>
        {isEnabled && (
          <EditControlItems
            enableReset={editor.hasChanges}
            enableUndo={params.isUndoable && isActive}
            enableRedo={params.isRedoable && isActive}
            onReset={params.reset}
            onUndo={params.undo}
            onRedo={params.redo}
          />
        )}
      </View>
      <View style={{ height: toolsHeight }}>{isActive && isEditing && tools}</View>
      <SaveToLibraryDialog
        mode={editor.mode}
        visible={editor.isNaming}
        inputPreText={editor.currentName}
        params={params.getRefWorkingParam()}
        onPressSave={(name) => void editor.save(name, isClip ?? false).catch(showSettingErrorPopup)}
        onPressCancel={() => editor.setNaming(false)}
      />
      <ToastObject ref={editor.toast} text={messages.ME_130_04} />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, justifyContent: 'space-evenly' },
  topRow: {
    height: TOP_ROW_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  topControl: { flex: 1, alignItems: 'flex-start' },
  mask: { zIndex: 2, justifyContent: 'center' },
  editControls: { height: EDIT_CONTROL_HEIGHT },
});
