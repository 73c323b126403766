import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Divider } from '../../../Components/Divider';
import { type Option, OptionList } from '../../../Components/settingRows';
import { testId } from '../../../Components/testId';
import { AmbienceOffSvg, HearThroughSvg, NoiseCancelingSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { AmbienceControlFunc } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { AmbienceControlUtils } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlUtils';
import { NcPersonalizeUtils } from '../../../Logics/DeviceSettings/NcPersonalize/NcPersonalizeUtils';
import { NoiseCancellingGainUtils } from '../../../Logics/DeviceSettings/NoiseCancellingGain/NoiseCancellingGainUtils';
import { AmbienceMode } from '../../../Models/SoundTypes';
import { useAmbienceMode, useIsInAmbienceInterval } from '../../accessors/useAmbienceControl';
import { useCallState } from '../../accessors/useCallState';
import { useShowDeviceLoading } from '../../accessors/useShowDeviceLoading';
import { goHome } from '../../Base/goHome';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { AmbienceDetailContents } from './AmbienceDetailContents';
import { useIsAmbienceSuspended } from './measuring';
import { NoiseCancellingGainLink } from './NoiseCancellingGainScreen';
import { PersonalizePanel } from './PersonalizePanel';

const { NOISE_CANCEL, HEAR_THROUGH, OFF } = AmbienceMode;

const MODES = [
  { id: NOISE_CANCEL, icon: NoiseCancelingSvg, testId: testId.ambienceControlNoiseCancel },
  { id: HEAR_THROUGH, icon: HearThroughSvg, testId: testId.ambienceControlHearThrough },
  { id: OFF, icon: AmbienceOffSvg, testId: testId.ambienceControlOff },
] as const;

function modeOptions(): Option[] {
  const offered = [...AmbienceControlUtils.supportedModes(), OFF];
  return MODES.filter(({ id }) => offered.includes(id)).map((mode) => ({
    ...mode,
    title: AmbienceControlUtils.modeToString(mode.id),
  }));
}

/** The ambience mode, and under it what the chosen one has to adjust. */
export function AmbienceControl() {
  useScreenBase();
  useShowDeviceLoading();
  const { bottom } = useSafeAreaInsets();
  const mode = useAmbienceMode();
  const isInInterval = useIsInAmbienceInterval();
  const isInCall = useCallState();
  const device = getConnectedDevice();
  const isCancelling = mode === NOISE_CANCEL;

  // Also while covered: the screens that this one opens are as useless then.
  const isSuspended = useIsAmbienceSuspended();
  useEffect(() => {
    if (isSuspended) goHome();
  }, [isSuspended]);

  function choose(next: number): void {
    if (!isInInterval) AmbienceControlFunc.mutateMode(next).catch(showSettingErrorPopup);
  }

  return (
    <Page title={messages.FU_CU_03}>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={[styles.growing, { paddingBottom: bottom }]}
      >
        <View style={styles.growing}>
          <OptionList options={modeOptions()} chosen={mode} onChoose={choose} />
          <Divider />
          <AmbienceDetailContents mode={mode} isTouchable={!isInInterval} />
          <NoiseCancellingGainLink
            isEnabled={isCancelling && NoiseCancellingGainUtils.supportsGainSetting(device)}
          />
        </View>
        {isCancelling && !isInCall && NcPersonalizeUtils.isSupport(device) && <PersonalizePanel />}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({ growing: { flexGrow: 1 } });
