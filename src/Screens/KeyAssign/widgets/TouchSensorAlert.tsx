import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { createRightArrow } from '../../../Components/createRightArrow';
import { Text } from '../../../Components/Text';
import { TouchArea } from '../../../Components/TouchArea';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import { navigate } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useTouchSensitivity } from '../../accessors/useTouchSensitivity';

/** Covers its parent, which then takes neither taps nor scrolling. */
const TouchSensorAlert = () => (
  <View style={[StyleSheet.absoluteFill, styles.layer]}>
    <PressableOpacity onPress={() => navigate('TouchSensor')} style={styles.pill}>
      <TouchArea height={32} />
      <Text style={styles.text}>{messages.ME_165}</Text>
      {createRightArrow(undefined, 24, getColor('$backgroundPrimary'))}
    </PressableOpacity>
  </View>
);

interface Props {
  /** False while the area shows a button. */
  showsSensor?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** Fades behind the notice while the user has switched the touch sensors off. */
export function TouchSensorArea({ showsSensor = true, style, children }: Props) {
  const canBeOff = useConnectedDevice()?.modelInfo.supportFeatures.touchSensitivity ?? false;
  const { isEnabled } = useTouchSensitivity();
  const isOff = showsSensor && canBeOff && !isEnabled;
  return (
    <View style={style}>
      <View style={[style, isOff && styles.faded]}>{children}</View>
      {isOff && <TouchSensorAlert />}
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  faded: { opacity: 0.3 },
  layer: { alignItems: 'center', paddingTop: 40 },
  pill: {
    width: '90%',
    minHeight: 32,
    paddingVertical: 6,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '$textPrimary',
  },
  text: { maxWidth: '75%', fontSize: 14, textAlign: 'center', color: '$backgroundPrimary' },
});
