import { StyleSheet } from 'react-native';
import { SettingOptionCell } from '../../../Components/SettingOptionCell';
import { ToggleSwitch } from '../../../Components/ToggleSwitch/ToggleSwitch';
import { EqualizerSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { lun3EqDescription } from '../../../Models/presets/Lun3';
import { EasyEqChart } from './EasyEqChart';
import { EasyEqLayout, useEasyEqScreen } from './EasyEqLayout';
import { HalfModalLayout } from './sheetLayout';

export function EasyEqScreen() {
  const screen = useEasyEqScreen();
  const { eq, moveSheet } = screen;

  function toggleEqEnable(): void {
    moveSheet(HalfModalLayout.minimum);
    (eq.isEnabled ? eq.disable() : eq.enable()).catch(showSettingErrorPopup);
  }

  return (
    <EasyEqLayout
      {...screen}
      describe={lun3EqDescription}
      Chart={EasyEqChart}
      hasSheet={(id) => eq.presetList.some(({ presetId }) => presetId === id)}
      aboveList={
        <SettingOptionCell
          title={messages.FU_CU_11}
          image={<EqualizerSvg />}
          cellStyle={styles.switchRow}
          actionElement={<ToggleSwitch isSwitchOn={eq.isEnabled} onChangeSwitch={toggleEqEnable} />}
        />
      }
    />
  );
}

// The icon stands over the middle of the presets' pictures, the title over their names.
const styles = StyleSheet.create({ switchRow: { paddingLeft: 24, gap: 20 } });
