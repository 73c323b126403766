import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { Text } from '../../Components/Text';
import { XSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { alert_01 } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';

export function DeleteFooter(props: { onDelete: () => void; onClear: () => void }) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[styles.footer, { paddingBottom: bottom }]}>
      <PressableOpacity aria-label={messages.BU_25} onPress={props.onClear} style={styles.button}>
        <XSvg iconSize={20} />
      </PressableOpacity>
      <PressableOpacity onPress={props.onDelete} style={[styles.button, styles.delete]}>
        <Text style={styles.title}>{messages.SOUND_DELETE}</Text>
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
