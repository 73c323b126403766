import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { XSvg } from '../Icons';
import { messages } from '../Localization/messages';
import { alert_01 } from '../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../Logics/Theme/EStyleSheetWrapper';
import { PressableOpacity } from './Buttons/PressableOpacity';
import { Text } from './Text';

interface Props {
  title: string;
  onPressDelete: () => void;
  onPressClear: () => void;
  testId?: string;
}

/** Under a list while some of its rows are ticked. */
export function DeleteFooter({ title, onPressDelete, onPressClear, testId }: Props) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: bottom }]}>
      <PressableOpacity aria-label={messages.BU_25} onPress={onPressClear} style={styles.button}>
        <XSvg iconSize={20} />
      </PressableOpacity>
      <PressableOpacity
        onPress={onPressDelete}
        testID={testId}
        style={[styles.button, styles.delete]}
      >
        <Text style={styles.title}>{title}</Text>
      </PressableOpacity>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  footer: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    borderTopWidth: 1,
    borderColor: '$surfaceSecondary',
    backgroundColor: '$surfacePrimary',
  },
  button: { minHeight: 60, justifyContent: 'center', paddingHorizontal: 22 },
  delete: { flexShrink: 1 },
  title: { fontSize: 15, fontWeight: '600', textAlign: 'right', color: alert_01 },
});
