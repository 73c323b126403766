import { View } from 'react-native';
import { BottomLineOptionSlider } from '../../../Components/BottomLineOptionSlider';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { VolumeStepUtils } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { VolumeStepId } from '../../../Models/SoundTypes';

interface Props {
  has100Step: boolean;
  optionValue: number;
  /** Not called for the count that is chosen already. */
  valueChanged: (step: VolumeStepId) => void;
}

const { STEP16, STEP32, STEP64, STEP100 } = VolumeStepId;

/** Into how many steps the device divides its volume. */
export function StepSelectSlider({ has100Step, optionValue, valueChanged }: Props) {
  const steps = [STEP16, STEP32, STEP64, ...(has100Step ? [STEP100] : [])];
  return (
    <View style={styles.bar}>
      <View role="radiogroup" style={styles.columns}>
        {steps.map((step) => (
          <PressableOpacity
            key={step}
            role="radio"
            aria-label={VolumeStepUtils.toString(step)}
            aria-checked={step === optionValue}
            onPress={() => step !== optionValue && valueChanged(step)}
            style={styles.column}
          >
            <Text style={styles.count}>{VolumeStepUtils.toMaxLevel(step)}</Text>
            <Text style={styles.unit}>steps</Text>
          </PressableOpacity>
        ))}
      </View>
      <BottomLineOptionSlider
        optionsLength={steps.length}
        optionValue={optionValue}
        highlightWidth={64}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  bar: { paddingBottom: 6, borderTopWidth: 1, borderColor: '#666666' },
  columns: { height: 64, flexDirection: 'row', marginHorizontal: 20 },
  column: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  count: { fontSize: 20, color: '$textPrimary' },
  unit: { fontSize: 12, color: '$textPrimary' },
});
