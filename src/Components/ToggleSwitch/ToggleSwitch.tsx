import { type StyleProp, View, type ViewStyle } from 'react-native';
import { white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor, isDark } from '../../Logics/Theme/Theme';
import { useControlName } from '../controlName';
import { PlatformSwitch } from './PlatformSwitch';

interface Props {
  isSwitchOn: boolean;
  onChangeSwitch?: (isOn: boolean) => void;
  disable?: boolean;
  /** In place of the right end of its row. */
  style?: StyleProp<ViewStyle>;
  testId?: string;
  /** What a screen reader says; in a cell, the cell's title. */
  'aria-label'?: string;
}

export function ToggleSwitch({
  isSwitchOn,
  onChangeSwitch,
  disable = false,
  style = styles.rowEnd,
  testId,
  'aria-label': ownName,
}: Props) {
  const off = getColor('$backgroundSecondary');
  return (
    <View style={style}>
      <PlatformSwitch
        value={isSwitchOn}
        onValueChange={(isOn) => void onChangeSwitch?.(isOn)}
        disabled={disable}
        trackColor={{ true: getColor('$componentPrimary'), false: off }}
        ios_backgroundColor={off}
        thumbColor={isDark() ? getColor('$textSecondary') : white}
        hitSlop={10}
        aria-label={useControlName(ownName)}
        testID={testId}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  rowEnd: { position: 'absolute', top: 0, bottom: 0, right: 20, justifyContent: 'center' },
});
