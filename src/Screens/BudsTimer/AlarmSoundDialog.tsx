import { View } from 'react-native';
import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { Pressable } from '../../Components/pressables';
import { RadioButton, RadioButtonGroup } from '../../Components/RadioButton';
import { Text } from '../../Components/Text';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { alarmSoundLabels } from './alarmSounds';

interface Props {
  visible: boolean;
  sound: number;
  /** A tap on the row of the chosen sound calls it too, to hear that again. */
  onChoose: (sound: number) => void;
  onClose: () => void;
}

export const AlarmSoundDialog = ({ visible, sound, onChoose, onClose }: Props) => (
  <StyledDialog
    visible={visible}
    title={messages.ALARM}
    contents={
      <RadioButtonGroup id={sound} onValueChange={onChoose}>
        <View role="radiogroup" style={styles.list}>
          {alarmSoundLabels().map((label, index) => (
            <Pressable
              key={label}
              accessible={false}
              tabIndex={-1}
              onPress={() => onChoose(index)}
              style={styles.row}
            >
              <Text style={styles.label}>{label.trim()}</Text>
              <RadioButton id={index} aria-label={label.trim()} />
            </Pressable>
          ))}
        </View>
      </RadioButtonGroup>
    }
    button={[{ title: messages.BU_23, type: 'positive', onPress: onClose }]}
  />
);

const styles = EStyleSheetWrapper.create({
  list: { alignSelf: 'stretch', marginBottom: 20 },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  label: { flex: 1, fontSize: 15, color: '$textPrimary' },
});
