import { StyleSheet } from 'react-native';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { ActionButton, Block, Line } from './parts';
import { useLocalFileFwUpdate } from './useLocalFileFwUpdate';

export function FileFwUpdateScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const { selectFile, selectedFile, canStartFwUpdate, startFwUpdate } = useLocalFileFwUpdate();
  return (
    <Page title="ファームウェアアップデート">
      <Block style={styles.column}>
        <ActionButton title="ファイルを選択する" minWidth={160} onPress={selectFile} />
        <Line style={styles.name}>{selectedFile}</Line>
        <ActionButton
          type="primary"
          title="開始する"
          minWidth={160}
          enabled={canStartFwUpdate}
          onPress={startFwUpdate}
        />
      </Block>
    </Page>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, justifyContent: 'center', gap: 28 },
  name: { textAlign: 'center' },
});
