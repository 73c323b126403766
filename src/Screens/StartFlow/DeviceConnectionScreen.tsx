import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import { ConnectionStatusFunc } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { ConnectionStatus } from '../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusState';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useConnectedDeviceColor } from '../accessors/useConnectedDeviceColor';
import { useConnectionStatusEffect } from '../accessors/useConnectionStatusEffect';
import { useScreenParams } from '../Base/useScreenParams';
import { DevicePicture } from './DevicePicture';
import { ProgressLine } from './ProgressLine';
import { StartScreen } from './StartScreen';
import { useStartScreen } from './useStartScreen';

const { SYNCHRONIZING, SYNCHRONIZED } = ConnectionStatus;
const SYNCHRONISING: readonly ConnectionStatus[] = [SYNCHRONIZING, SYNCHRONIZED];

/** Once the settings are being read it stays so: a second try to connect is not news to the user. */
function useIsSynchronizing(): boolean {
  const [isSynchronizing, setSynchronizing] = useState(() =>
    SYNCHRONISING.includes(ConnectionStatusFunc.getRefStatus()),
  );
  useConnectionStatusEffect(
    useCallback((status) => {
      if (status === SYNCHRONIZING) setSynchronizing(true);
    }, []),
  );
  return isSynchronizing;
}

export function DeviceConnectionScreen() {
  useStartScreen('NONE');
  const { connectingDevice } = useScreenParams('DeviceConnection');
  // The picture below reads the colour itself; this draws it again when the device tells another one.
  useConnectedDeviceColor();
  const isSynchronizing = useIsSynchronizing();
  return (
    <StartScreen testId={testId.deviceConnection} hasMenu={false}>
      <View style={styles.middle}>
        <View style={styles.band}>
          {connectingDevice && <DevicePicture device={connectingDevice} style={styles.picture} />}
        </View>
        <ProgressLine text={isSynchronizing ? messages.ME_004_02 : messages.ME_004_01} />
      </View>
    </StartScreen>
  );
}

const styles = EStyleSheetWrapper.create({
  middle: { flex: 1, justifyContent: 'center' },
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    height: '30%',
    marginBottom: 16,
    backgroundColor: '$backgroundSecondary',
  },
  picture: { height: '70%', aspectRatio: 1 },
});
