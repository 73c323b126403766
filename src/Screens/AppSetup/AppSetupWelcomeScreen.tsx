import { View } from 'react-native';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { StepPage } from './StepPage';

export const AppSetupWelcomeScreen = () => (
  <StepPage testId={testId.appSetupWelcome}>
    <View style={styles.middle}>
      <Text style={styles.welcome}>{messages.ME_009}</Text>
      <Text style={styles.complete}>{messages.ME_010}</Text>
    </View>
  </StepPage>
);

const styles = EStyleSheetWrapper.create({
  middle: { flex: 1, justifyContent: 'center', gap: 20, marginHorizontal: 20 },
  welcome: { fontSize: 25, textAlign: 'center', color: '$textPrimary' },
  complete: { fontSize: 20, lineHeight: 28, textAlign: 'center', color: '$textPrimary' },
});
