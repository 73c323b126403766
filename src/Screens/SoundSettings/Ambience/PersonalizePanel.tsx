import { View } from 'react-native';
import { Frame, FrameLink } from '../../../Components/notices';
import { Text } from '../../../Components/Text';
import { CheckCircleoSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { navigate } from '../../../Utils/navigation';
import { useDidNcPersonalized } from '../../accessors/useNcPersonalize';

/** Tells whether the device is personalized, and leads to the measurement. */
export function PersonalizePanel() {
  const isDone = useDidNcPersonalized();
  return (
    <Frame onPress={() => navigate('Personalize')} style={styles.panel}>
      <Text style={styles.title}>{messages.FU_CU_16}</Text>
      <View style={styles.line}>
        {isDone && <CheckCircleoSvg iconSize={15} />}
        <Text style={styles.status}>{isDone ? messages.ME_147_02 : messages.ME_147_01}</Text>
      </View>
      <FrameLink title={isDone ? messages.BU_29 : messages.BU_42} />
    </Frame>
  );
}

const styles = EStyleSheetWrapper.create({
  panel: { gap: 6, marginTop: 0 },
  title: { fontSize: 15, fontWeight: 'bold', color: '$textPrimary' },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  status: { flex: 1, fontSize: 13, lineHeight: 18, color: '$textPrimary' },
});
