import { PageButton } from '../../Components/Buttons/PageButton';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { nativeModule } from '../../Native/phone';
import { AlertScreen } from './AlertScreen';
import { texts } from './texts';
import { useStartScreen } from './useStartScreen';

const openSettings = () => nativeModule('CommonModule').openGPSSettings();

export function GpsOffAlertScreen() {
  useStartScreen('EXIT_APP');
  return (
    <AlertScreen testId={testId.gpsOffAlert}>
      <Text style={texts.request}>{messages.ME_018_01}</Text>
      <Text style={styles.reason}>{messages.ME_018_03}</Text>
      <PageButton title={messages.BU_06} onPress={openSettings} />
    </AlertScreen>
  );
}

const styles = EStyleSheetWrapper.create({
  reason: {
    marginHorizontal: 32,
    marginBottom: 32,
    fontSize: 12,
    lineHeight: 18,
    textAlign: 'center',
    color: '$textPrimary',
  },
});
