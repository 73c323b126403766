import { useEffect, useState } from 'react';
import { Divider } from '../../Components/Divider';
import { ScrollPage } from '../../Components/ScrollPage';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { syncDeviceSettingsOnDebug } from '../../Logics/ConnectionManager/SettingsSync/syncDeviceSettings';
import { byte2Hex } from '../../Utils/Converters';
import { navigate, push } from '../../Utils/navigation';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { Block, Box, Heading, HexField, Line, Note, TextLink } from './parts';

const send = (payload: string) => getConnectedDevice()?.transport.sendNkCommand?.(payload);

async function sync(): Promise<void> {
  send('6c');
  await syncDeviceSettingsOnDebug();
}

/** Raw payloads to the device and from it. Only the RTK transport has such a channel. */
export function SendNkCommandScreen() {
  useScreenBase();
  const [payload, setPayload] = useState('');
  const [received, setReceived] = useState<string[]>([]);
  useEffect(() => {
    getConnectedDevice()?.transport.setOnReceivedPayload?.((bytes) => {
      const line = bytes.map((byte) => byte2Hex(byte, false)).join(',');
      setReceived((lines) => [...lines, line]);
    });
  }, []);

  return (
    <Page title="SendNkCommand">
      <ScrollPage>
        <Block>
          <Heading>Input Payload</Heading>
          <Note>コマンドの可変部分から入力(rtkはsubcommandから)</Note>
          <HexField
            aria-label="Input Payload"
            value={payload}
            onChangeText={setPayload}
            clearButtonMode="while-editing"
            autoFocus
          />
          <TextLink title="Send" onPress={() => payload && send(payload)} />
        </Block>
        <Divider />
        <Block>
          <Heading>Received Payload</Heading>
          <Box height={300}>
            <Line>{received.join('\n')}</Line>
          </Box>
          <TextLink title="Clear" onPress={() => setReceived([])} />
        </Block>
        <Divider />
        <Block>
          <Heading>Utility</Heading>
          <Box height={200}>
            <Note>同期処理で実行されるcommandを順次処理</Note>
            <TextLink title="Sync" onPress={sync} />
            <Note>EqTest画面へ遷移</Note>
            <TextLink title="EQ Test" onPress={() => push('EqualizerTest')} />
            <Note>DeviceHome画面へ遷移</Note>
            <TextLink title="Home" onPress={() => navigate('DeviceHome')} />
            <Note>他に何か要望あれば追加（ANCとか?</Note>
          </Box>
        </Block>
      </ScrollPage>
    </Page>
  );
}
