import { Image } from 'react-native';
import { PageButton } from '../../Components/Buttons/PageButton';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { BluetoothManagerAndroid } from '../../Utils/BluetoothManagerAndroid';
import { ScreenImages } from '../../Utils/LocalImages';
import { isAndroid } from '../../Utils/Platform';
import { AlertScreen } from './AlertScreen';
import { useStartScreen } from './useStartScreen';

/** iOS lets no app switch Bluetooth on, so it shows where the user finds the switch. */
const WhereToSwitchOn = () => (
  <>
    <Image source={ScreenImages.bluetooth_setting1} style={styles.settings} resizeMode="contain" />
    <Image source={ScreenImages.bluetooth_setting2} style={styles.tile} resizeMode="contain" />
    <Text style={styles.hint}>{messages.ME_238}</Text>
  </>
);

export function BluetoothOffAlertScreen() {
  useStartScreen('EXIT_APP');
  return (
    <AlertScreen testId={testId.bluetoothOffAlert}>
      <Text style={styles.title}>{messages.ME_240}</Text>
      {isAndroid() ? (
        <PageButton
          title={messages.BU_58}
          bodyStyle={styles.turnOn}
          onPress={BluetoothManagerAndroid.turnOn}
        />
      ) : (
        <WhereToSwitchOn />
      )}
    </AlertScreen>
  );
}

const styles = EStyleSheetWrapper.create({
  title: {
    marginVertical: 16,
    // On a small iPhone it stands beside the menu button.
    marginHorizontal: 56,
    fontSize: 18,
    textAlign: 'center',
    color: '$textPrimary',
  },
  turnOn: { marginTop: 16 },
  settings: { width: 230, height: 110, marginTop: 32 },
  tile: { width: 230, height: 110, marginTop: 20 },
  hint: { margin: 32, fontSize: 14, lineHeight: 20, textAlign: 'center', color: '$textPrimary' },
});
