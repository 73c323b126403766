import { useState } from 'react';
import { Image, ScrollView } from 'react-native';
import { PageButton } from '../../Components/Buttons/PageButton';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../Native/phone';
import { BluetoothManagerAndroid } from '../../Utils/BluetoothManagerAndroid';
import { ScreenImages } from '../../Utils/LocalImages';
import { isAndroid } from '../../Utils/Platform';
import { useScreenParams } from '../Base/useScreenParams';
import { CompanyLogo } from './CompanyLogo';
import { OutlinedBox } from './OutlinedBox';
import { OutlinedRow } from './OutlinedRow';
import { StartScreen } from './StartScreen';
import { SupportedDeviceListComponent } from './SupportedDeviceListComponent';
import { useStartScreen } from './useStartScreen';

type View = 'default' | 'ConnectionCheckFlow' | 'ShowDeviceList';

interface GreetingProps {
  onPressConnectionCheck: () => void;
  onPressShowDeviceList: () => void;
}

const NoA2dpConnectionComponent = ({
  onPressConnectionCheck,
  onPressShowDeviceList,
}: GreetingProps) => (
  <ScrollView contentContainerStyle={styles.greeting}>
    <Text style={styles.title}>{messages.ME_232}</Text>
    <Text style={styles.invitation}>{messages.ME_233}</Text>
    <OutlinedRow title={messages.BU_56_01} leads="down" onPress={onPressConnectionCheck} />
    <OutlinedRow title={messages.BU_56_02} leads="down" onPress={onPressShowDeviceList} />
  </ScrollView>
);

const ConnectionCheckFlowComponent = ({ onPressClose }: { onPressClose: () => void }) => (
  <ScrollView contentContainerStyle={styles.panel}>
    <OutlinedBox
      title={messages.ME_234_01}
      testId={testId.connectionCheckFlow}
      onPressClose={onPressClose}
      style={styles.flow}
    >
      <Image source={ScreenImages.bluetooth_device_list} style={styles.list} resizeMode="contain" />
      <Text style={styles.steps}>{messages.ME_235}</Text>
      {isAndroid() && (
        <PageButton
          title={messages.BU_01}
          onPress={BluetoothManagerAndroid.openBluetoothSettings}
        />
      )}
    </OutlinedBox>
  </ScrollView>
);

/** Greets the user until the phone plays to something. */
export function NoA2dpConnectionScreen() {
  const { isConnectionCheckFlow } = useScreenParams('NoA2dpConnection');
  const [view, setView] = useState<View>(isConnectionCheckFlow ? 'ConnectionCheckFlow' : 'default');
  const close = () => setView('default');
  const goBack = () => (view === 'default' ? phone().app.exit() : close());
  useStartScreen('CUSTOM', goBack);
  return (
    <StartScreen testId={testId.noA2dpConnection}>
      <CompanyLogo />
      {view === 'default' && (
        <NoA2dpConnectionComponent
          onPressConnectionCheck={() => setView('ConnectionCheckFlow')}
          onPressShowDeviceList={() => setView('ShowDeviceList')}
        />
      )}
      {view === 'ConnectionCheckFlow' && <ConnectionCheckFlowComponent onPressClose={close} />}
      {view === 'ShowDeviceList' && (
        <SupportedDeviceListComponent
          isShowFaqLink={false}
          isShowDetectButton={false}
          onPressClose={close}
        />
      )}
    </StartScreen>
  );
}

const styles = EStyleSheetWrapper.create({
  greeting: { alignItems: 'center', gap: 16, paddingTop: 16, paddingBottom: 32 },
  title: {
    marginTop: 16,
    marginHorizontal: 32,
    fontSize: 24,
    textAlign: 'center',
    color: '$textPrimary',
  },
  invitation: {
    marginHorizontal: 32,
    marginBottom: 16,
    fontSize: 14,
    textAlign: 'center',
    color: '$textPrimary',
  },
  panel: { paddingBottom: 32 },
  flow: { alignItems: 'center', paddingBottom: 32 },
  list: { width: 230, height: 140 },
  steps: { margin: 16, fontSize: 16, lineHeight: 23, textAlign: 'center', color: '$textPrimary' },
});
