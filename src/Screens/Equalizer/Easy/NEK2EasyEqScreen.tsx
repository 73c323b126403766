import { StyleSheet } from 'react-native';
import { CheckBox } from '../../../Components/CheckBox';
import { SettingOptionCell } from '../../../Components/SettingOptionCell';
import { testId } from '../../../Components/testId';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { nek2EqDescription } from '../../../Models/presets/Nek2';
import { NEK2EasyEqChart } from './EasyEqChart';
import { EasyEqLayout, useEasyEqScreen } from './EasyEqLayout';

const ORIGINAL = 0;
/** The original sound has this variant in place of intensities. */
const LIMIT_LEAKAGE = 16;

const ROW_IDS = [
  testId.equalizerNek2PeqOriginal,
  testId.equalizerNek2PeqClearVoice,
  testId.equalizerNek2PeqDynamic,
];

export function NEK2EasyEqScreen() {
  const screen = useEasyEqScreen();
  const { currentPresetId, currentParameterId, setEqPreset } = screen.eq;
  const isLimited = currentParameterId === LIMIT_LEAKAGE;
  const toggleLimit = () =>
    void setEqPreset(ORIGINAL, isLimited ? 0 : LIMIT_LEAKAGE).catch(showSettingErrorPopup);

  return (
    <EasyEqLayout
      {...screen}
      describe={nek2EqDescription}
      Chart={NEK2EasyEqChart}
      hasSheet={(id) => id !== ORIGINAL}
      rowIds={ROW_IDS}
      underFirstRow={
        currentPresetId === ORIGINAL && (
          <SettingOptionCell
            title={messages.PRESET_ORIGINAL_OPTION}
            note={messages.ORIGINAL_DESC}
            actionElement={
              <CheckBox checked={isLimited} size={24} onPress={toggleLimit} style={styles.box} />
            }
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ box: { marginBottom: 0, marginRight: -2 } });
