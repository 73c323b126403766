import { View } from 'react-native';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { FittingText } from '../../../Components/FittingText';
import { OptionRow } from '../../../Components/settingRows';
import { Text } from '../../../Components/Text';
import { DotsThreeVirticalSvg } from '../../../Icons';
import { createLowToHigh } from '../../../Localization/createLowToHigh';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { connectedModelName, logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { AmbienceControlFunc } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { primaryFirmware } from '../../../Logics/DeviceUtils/DeviceUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { AmbienceMode, NoiseCancelPreset } from '../../../Models/SoundTypes';
import { navigate } from '../../../Utils/navigation';
import { useHearThroughLevel, useNoiseCancellingPreset } from '../../accessors/useAmbienceControl';
import { highAndLow } from '../options';
import { FollowingValueSlider } from './FollowingValueSlider';
import { HearThroughLevelSlider } from './HearThroughLevelSlider';
import { OptimizedDialog, useOptimization } from './OptimizedDialog';
import { presetLook } from './presets';

/** More levels than these get a slider. */
const MOST_COLUMNS = 5;

function PresetControl({ onOptimize }: { onOptimize: (() => void) | false }) {
  const preset = useNoiseCancellingPreset();
  const { Icon, title } = presetLook(preset);
  return (
    <>
      <PressableOpacity onPress={() => navigate('NoiseCancellingSetting')} style={styles.preset}>
        <Icon />
        <FittingText style={styles.presetTitle}>{title}</FittingText>
        <DotsThreeVirticalSvg iconSize={40} />
      </PressableOpacity>
      {preset === NoiseCancelPreset.OPTIMIZED && onOptimize && (
        <FunctionTextButton
          title={messages.BU_40}
          height={32}
          onPress={onOptimize}
          bodyStyle={styles.again}
        />
      )}
    </>
  );
}

/** The controls count from 0, the levels from 1. A tap blocks until the device has switched. */
const setLevel = (withBlocking: boolean) => (index: number) =>
  AmbienceControlFunc.mutateHearThroughLevel(index + 1, withBlocking).catch(showSettingErrorPopup);

function LevelControl({ steps, isTouchable }: { steps: number; isTouchable: boolean }) {
  const level = useHearThroughLevel();
  if (steps > MOST_COLUMNS) {
    return (
      <FollowingValueSlider
        name={messages.Hear_Through}
        titles={createLowToHigh(steps)}
        position={level - 1}
        onChange={setLevel(false)}
      />
    );
  }
  if (steps === 2)
    return <OptionRow options={highAndLow()} chosen={level - 1} onChoose={setLevel(true)} />;
  return (
    <HearThroughLevelSlider
      step={steps}
      hearThroughLevel={level}
      isBlocking={!isTouchable}
      onPress={setLevel(true)}
    />
  );
}

interface Props {
  mode: number;
  isTouchable: boolean;
}

/** What the chosen mode has to adjust: the preset of noise cancelling, or the level of hear-through. */
export function AmbienceDetailContents({ mode, isTouchable }: Props) {
  const optimization = useOptimization();
  const features = getConnectedDevice()?.modelInfo.supportFeatures;
  const steps = features?.hearThroughLevelSteps?.(primaryFirmware());

  function optimizeAgain(): void {
    logAnalyticsEvent('TapOptimizedOnHome', { device: connectedModelName() });
    optimization.open();
  }

  return (
    <>
      {mode === AmbienceMode.NOISE_CANCEL && features?.noiseCancellingPresets && (
        <>
          <Text style={styles.description}>{messages.ME_032_05}</Text>
          <View style={styles.area}>
            <PresetControl onOptimize={isTouchable && optimizeAgain} />
          </View>
        </>
      )}
      {mode === AmbienceMode.HEAR_THROUGH && steps !== undefined && (
        <>
          {steps === 2 ? (
            <Text style={[styles.description, styles.label]}>{messages.HT_LEVEL_description}</Text>
          ) : (
            <Text style={styles.description}>{messages.ME_032_01}</Text>
          )}
          <View style={styles.area}>
            <LevelControl steps={steps} isTouchable={isTouchable} />
          </View>
        </>
      )}
      <OptimizedDialog {...optimization} />
    </>
  );
}

const styles = EStyleSheetWrapper.create({
  description: {
    marginTop: 20,
    marginBottom: 12,
    marginHorizontal: 20,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: '$textSecondary',
  },
  label: {
    marginBottom: 0,
    fontSize: 15,
    fontWeight: '600',
    textAlign: 'left',
    color: '$textPrimary',
  },
  area: { minHeight: 90 },
  preset: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    marginHorizontal: 30,
  },
  presetTitle: { flexShrink: 1, fontSize: 24, color: '$textPrimary' },
  again: { marginTop: 10, paddingHorizontal: 20 },
});
