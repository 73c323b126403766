import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { VolumeStepFunc } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepFunc';
import { VolumeStepUtils } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { canUseDeviceVolumeControl } from '../../../Logics/DeviceUtils/DeviceUtils';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useVolumeStep } from '../../accessors/useVolumeStep';
import { Page } from '../../Base/Page';
import { useLeaveOnQuickHearThrough } from '../../Base/useLeaveOnQuickHearThrough';
import { useLoadingOverlay } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';
import { StepSelectSlider } from './StepSelectSlider';
import { useDeviceLevelControl, useOsLevelControl } from './useLevelControl';
import { VolumeLevelControlView } from './VolumeLevelControlView';

const DeviceVolumeLevelControl = () => <VolumeLevelControlView control={useDeviceLevelControl()} />;
const OsVolumeLevelControl = () => <VolumeLevelControlView control={useOsLevelControl()} />;

/** The fader moves the phone's volume where the device's is out of reach; the steps are the device's. */
export function VolumeStepScreen() {
  useScreenBase();
  useLeaveOnQuickHearThrough();
  const showLoading = useLoadingOverlay();
  const { bottom } = useSafeAreaInsets();
  const device = useConnectedDevice();

  async function changeStep(step: number): Promise<void> {
    showLoading(true);
    await VolumeStepFunc.mutate(step).catch(showSettingErrorPopup);
    showLoading(false);
  }

  return (
    <Page title={messages.FU_CU_23}>
      <View style={[styles.body, { paddingBottom: bottom }]}>
        <View style={styles.control}>
          {canUseDeviceVolumeControl(device) ? (
            <DeviceVolumeLevelControl />
          ) : (
            <OsVolumeLevelControl />
          )}
        </View>
        <StepSelectSlider
          has100Step={VolumeStepUtils.canSet100Step(device)}
          optionValue={useVolumeStep()}
          valueChanged={(step) => void changeStep(step)}
        />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'flex-end' },
  control: { alignItems: 'center' },
});
