import { useRef } from 'react';
import { TextInput, View } from 'react-native';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { useNameInput } from '../../../Components/nameInput';
import { testId } from '../../../Components/testId';
import { LanguageCode, language, messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../../Utils/log';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { useDialogQuestion } from '../../Base/useDialogQuestion';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { useCustomizeEq } from '../hooks/useCustomizeEq';
import { useEqHeader } from '../hooks/useEqHeader';
import { useQhtAlert } from '../hooks/useQhtAlert';
import { EDIT_CONTROL_HEIGHT, EditControlItems } from '../parts/EditControlItems';
import { EqGround } from '../parts/EqGround';
import { PRESET_ROW_HEIGHT, PresetRow } from '../parts/EqPresetSvgTextColumn';
import { GeqSliders } from '../parts/GeqSliders';
import { VOLUME_ROW_HEIGHT, VolumeRow } from '../parts/VolumeRow';

const NAME_HEIGHT = 48;
const FOOTER_HEIGHT = 52;
const LOWER_HEIGHT = EDIT_CONTROL_HEIGHT + PRESET_ROW_HEIGHT + VOLUME_ROW_HEIGHT + FOOTER_HEIGHT;

/** By the length from which each holds. */
const NAME_SIZES = [
  { from: 13, style: { width: 290, fontSize: 17 } },
  { from: 11, style: { width: 260, fontSize: 19 } },
  { from: 9, style: { width: 230, fontSize: 19 } },
  { from: 7, style: { width: 200, fontSize: 19 } },
  { from: 0, style: { width: 180, fontSize: 24 } },
];

/** True when the user leaves without saving. */
function showEqEditCancelDialog(ask: ReturnType<typeof useDialogQuestion>): Promise<boolean> {
  // A bare yes or no to this question is ambiguous in Japanese.
  const answers =
    language === LanguageCode.Japanese
      ? { yes: '保存せず終了', no: '編集を続ける' }
      : { yes: messages.BU_13, no: messages.BU_14 };
  return ask({ title: messages.ME_105, message: messages.ME_106, ...answers, isDestructive: true });
}

/** Edits and names one of the user's banks of the first generation. */
export function EqualizerCustomizeScreen() {
  const navigation = useNavigation();
  const eq = useCustomizeEq();
  const { field, isActive: isNaming } = useNameInput(eq.name, eq.setName);
  const ask = useDialogQuestion();
  const isAsking = useRef(false);

  async function discardAndLeave(): Promise<void> {
    if (!(await showEqEditCancelDialog(ask)) || !navigation.isFocused()) return;
    await eq.reset().catch(logDebugError);
    goBackSafe(navigation);
  }

  function leave(): void {
    if (!eq.needSave) goBackSafe(navigation);
    // The dialog may have to wait its turn, and a second press meanwhile would ask twice.
    if (!eq.needSave || eq.isBlockingChangingGain || isAsking.current) return;
    isAsking.current = true;
    discardAndLeave()
      .catch(logDebugError)
      .finally(() => {
        isAsking.current = false;
      });
  }

  function save(): void {
    eq.saveToDevice().then((isSaved) => isSaved && goBackSafe(navigation), showSettingErrorPopup);
  }

  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: leave } });
  useEqHeader(leave);
  useQhtAlert(eq.saveToDevice);
  useLoadingOverlayWhile(eq.needShowLoading);

  const presets = (getConnectedDevice()?.modelInfo.supportFeatures.eqInfo ?? [])
    .filter(({ type }) => type === 'Preset')
    .map((info) => ({
      name: info.name,
      gains: eq.getGains(info),
      onPress: () => void eq.selectEq(info).catch(showSettingErrorPopup),
    }));

  return (
    <EqGround>
      <View style={styles.bands}>
        <TextInput
          {...field}
          aria-label={messages.CHANGE_NAME_TITLE}
          testID={testId.equalizerEditName}
          style={[styles.name, NAME_SIZES.find(({ from }) => eq.name.length >= from)?.style]}
        />
        <GeqSliders
          editing
          gains={eq.gains}
          freq={eq.freq}
          reserved={NAME_HEIGHT + LOWER_HEIGHT}
          onChangeGain={(step, band) => void eq.changeGain(band, step).catch(showSettingErrorPopup)}
          completeChangeParam={eq.completeChangeGain}
        />
      </View>
      <View style={styles.lower}>
        {!isNaming && (
          <>
            <EditControlItems
              enableReset
              enableUndo={eq.isUndoable}
              enableRedo={eq.isRedoable}
              onReset={eq.reset}
              onUndo={eq.undo}
              onRedo={eq.redo}
            />
            <PresetRow caption={messages.OP_19_03} presets={presets} />
            <View>
              <VolumeRow />
              <View style={styles.footer}>
                <FunctionTextButton
                  type="secondary"
                  title={messages.BU_25}
                  width={120}
                  onPress={leave}
                />
                <FunctionTextButton
                  title={messages.BU_30}
                  width={120}
                  onPress={save}
                  testId={testId.equalizerSave}
                />
              </View>
            </View>
          </>
        )}
      </View>
    </EqGround>
  );
}

const styles = EStyleSheetWrapper.create({
  bands: { flexGrow: 2, justifyContent: 'space-evenly' },
  name: {
    height: NAME_HEIGHT,
    padding: 0,
    paddingTop: 12,
    alignSelf: 'center',
    textAlign: 'center',
    color: '$textPrimary',
    borderBottomWidth: 1,
    borderColor: '$textSecondary',
  },
  // Keeps its room while the keyboard takes its place, so that the sliders stay where they are.
  lower: { height: LOWER_HEIGHT, flexGrow: 1, justifyContent: 'space-between' },
  footer: {
    height: FOOTER_HEIGHT,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 16,
    borderTopWidth: 1,
    borderColor: '$backgroundTertiary',
  },
});
