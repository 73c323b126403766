import { View } from 'react-native';
import { ImageButton } from '../../../Components/Buttons/ImageButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { XSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';

interface Props {
  onPressClear: () => void;
  onPressDelete: () => void;
}

export const DeleteFooter = ({ onPressClear, onPressDelete }: Props) => (
  <View style={styles.bar}>
    <ImageButton
      aria-label={messages.Button_Cancel}
      imageSource={<XSvg iconSize={18} />}
      width={18}
      height={18}
      onPress={onPressClear}
    />
    <PressableOpacity onPress={onPressDelete} testID={testId.equalizerRemove} style={styles.delete}>
      <Text style={styles.title}>{messages.OP_28}</Text>
    </PressableOpacity>
  </View>
);

const styles = EStyleSheetWrapper.create({
  bar: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingLeft: 25,
    borderTopWidth: 1,
    borderColor: '$componentSecondary',
  },
  delete: { flexShrink: 1, alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 20 },
  title: { fontSize: 15, color: '$textPrimary' },
});
