import { useIsFocused } from '@react-navigation/native';
import { useEffect, useLayoutEffect } from 'react';
import { View } from 'react-native';
import { CloseButton } from '../../../Components/Header/CloseButton';
import { RadioButton, RadioButtonGroup, RadioRow } from '../../../Components/RadioButton';
import { ScrollPage } from '../../../Components/ScrollPage';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { AmbienceControlFunc } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlFunc';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { AmbienceMode, NoiseCancelPreset } from '../../../Models/SoundTypes';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import {
  useAmbienceMode,
  useIsInAmbienceInterval,
  useNoiseCancellingPreset,
} from '../../accessors/useAmbienceControl';
import { useShowDeviceLoading } from '../../accessors/useShowDeviceLoading';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { useIsAmbienceSuspended } from './measuring';
import { OptimizedDialog, useOptimization } from './OptimizedDialog';
import { presetLook } from './presets';

function PresetRow({ preset }: { preset: NoiseCancelPreset }) {
  const { Icon, title, description } = presetLook(preset);
  return (
    <RadioRow id={preset} style={styles.preset}>
      <View style={styles.row}>
        <Icon />
        <Text style={styles.title}>{title}</Text>
        <RadioButton id={preset} aria-label={title} />
      </View>
      <Text style={styles.description}>{description}</Text>
    </RadioRow>
  );
}

/** The presets of noise cancelling. It closes as soon as the device does something else. */
export function NoiseCancellingScreen() {
  useScreenBase();
  useShowDeviceLoading();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const isSuspended = useIsAmbienceSuspended();
  const isCancelling = useAmbienceMode() === AmbienceMode.NOISE_CANCEL && !isSuspended;
  const isInInterval = useIsInAmbienceInterval();
  const optimization = useOptimization();

  useLayoutEffect(() => {
    const close = () => goBackSafe(navigation);
    navigation.setOptions({
      headerLeft: () => <CloseButton onPress={close} style={styles.close} />,
    });
  }, [navigation]);
  useEffect(() => {
    if (isFocused && !isCancelling) goBackSafe(navigation);
  }, [isFocused, isCancelling, navigation]);

  function choose(preset: number): void {
    if (isInInterval) return;
    if (preset === NoiseCancelPreset.OPTIMIZED) optimization.open();
    else AmbienceControlFunc.mutateNoiseCancellingPreset(preset).catch(showSettingErrorPopup);
  }

  return (
    <Page title={messages.OP_01_02}>
      <ScrollPage>
        <RadioButtonGroup id={useNoiseCancellingPreset()} onValueChange={choose}>
          {getConnectedDevice()?.modelInfo.supportFeatures.noiseCancellingPresets?.map((preset) => (
            <PresetRow key={preset} preset={preset} />
          ))}
        </RadioButtonGroup>
      </ScrollPage>
      <OptimizedDialog {...optimization} />
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  close: { marginLeft: 10 },
  preset: { marginVertical: 15, marginHorizontal: 30 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  title: { flex: 1, fontSize: 20, color: '$textPrimary' },
  description: {
    marginLeft: 64,
    marginRight: 10,
    fontSize: 14,
    lineHeight: 19,
    color: '$textSecondary',
  },
});
