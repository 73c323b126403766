import { Button, ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OptionList } from '../../Components/settingRows';
import { messages } from '../../Localization/messages';
import { confirmSetting } from '../../Logics/Alerts/confirmSetting';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { SystemControlFunc } from '../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { type GfpsRow, gfpsBlankData, gfpsKeyData } from '../../Models/gfpsKeyData';
import { logDebugError } from '../../Utils/log';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { Block, Box, Line, quietly } from './parts';
import { useGfpsIdentity } from './useGfpsIdentity';

async function rebootAlert(): Promise<void> {
  const message = '製品の設定を変更しました。反映には再起動が必要です。';
  if (await confirmSetting({ message, yes: messages.BU_20, no: messages.BU_04 })) {
    await SystemControlFunc.rebootAndWaitDisconnection();
  }
}

async function resetAlert(): Promise<void> {
  const message =
    '製品のGFPS設定を無効にしました。反映にはファクトリーリセットが必要です。\n元に戻すためには本画面で再度カラー設定を行ってください。';
  if (await confirmSetting({ message, yes: messages.BU_29, no: messages.BU_04 })) {
    await SystemControlFunc.factoryResetDevice();
  }
}

function Identities({ device, rows }: { device: NkDevice; rows: readonly GfpsRow[] }) {
  const { modelId, publicKey, isMixed, setGfpsColor } = useGfpsIdentity(device);

  const optionSelected = async (index: number) => {
    const row = rows[index];
    if (row && (await setGfpsColor(row))) await rebootAlert();
  };
  const onPressDisableGfps = async () => {
    if (await setGfpsColor(gfpsBlankData)) await resetAlert();
  };

  return (
    <>
      <OptionList
        options={rows.map((row, id) => ({ id, title: `${row.colorName} (${row.modelId})` }))}
        chosen={isMixed ? -1 : rows.findIndex((row) => row.modelId === modelId)}
        onChoose={(index) => optionSelected(index).catch(logDebugError)}
      />
      <Block style={styles.block}>
        <Box height={160}>
          <Line>{`modelID ${modelId}`}</Line>
          <Line>{`publicKey ${publicKey}`}</Line>
        </Box>
        <Button title="GFPS設定を無効にする" onPress={quietly(onPressDisableGfps)} />
      </Block>
    </>
  );
}

/** Gives the device the Fast Pair identity of another colour, or none. */
export function GfpsColorSettingScreen() {
  useScreenBase();
  const { bottom } = useSafeAreaInsets();
  const device = getConnectedDevice();
  const rows = gfpsKeyData.find((entry) => entry.device === device?.modelType)?.data;
  return (
    <Page title="GFPSカラー設定">
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: bottom }]}>
        {device && rows ? (
          <Identities device={device} rows={rows} />
        ) : (
          <Line style={styles.unsupported}>GFPSカラー設定に対応していません。</Line>
        )}
      </ScrollView>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'center' },
  block: { gap: 20 },
  unsupported: { textAlign: 'center' },
});
