/** One panel for each accessor of 360 Reality Audio, with its raw values. */
import { type ReactNode, useEffect } from 'react';
import { ActivityIndicator, View } from 'react-native';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import type { MusicAppUiInfo } from '../../../Logics/Rudi360ra/musicApps';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { logDebugError } from '../../../Utils/log';
import { use360raCertifiedAndroid } from '../../Rudi360ra/hooks/use360raCertifiedAndroid';
import { use360raHrtf } from '../../Rudi360ra/hooks/use360raHrtf';
import { use360raIsEnabled } from '../../Rudi360ra/hooks/use360raIsEnabled';
import { use360raMusicApp } from '../../Rudi360ra/hooks/use360raMusicApp';
import { use360raOptimization } from '../../Rudi360ra/hooks/use360raOptimization';
import { AppIcon } from '../../Rudi360ra/parts';
import { ActionButton, Heading, Line } from '../parts';
import { LEFT_EAR_FILE, prepareSampleFiles, RIGHT_EAR_FILE } from './sampleFiles';

interface PanelProps {
  title: string;
  isLoading?: boolean;
  children: ReactNode;
}

const Panel = ({ title, isLoading, children }: PanelProps) => (
  <View style={styles.panel}>
    <Heading>{title}</Heading>
    {isLoading ? <ActivityIndicator size="small" color="gray" /> : children}
  </View>
);

const renderAppInfoItem = ({ key, name, iconUri }: MusicAppUiInfo) => (
  <View key={key} style={styles.app}>
    <AppIcon uri={iconUri} size={30} />
    <Line>{name}</Line>
  </View>
);

interface RunProps {
  isRunning: boolean;
  start: () => Promise<void>;
  cancel: () => void;
}

const StartOrCancel = ({ isRunning, start, cancel }: RunProps) => (
  <ActionButton
    title={isRunning ? 'CANCEL' : 'START'}
    onPress={isRunning ? cancel : () => start().catch(() => showErrorPopup('失敗'))}
    bodyStyle={styles.button}
  />
);

export function TestViewForIsEnabled() {
  const { isEnabled, isLoading, currentCountry = '' } = use360raIsEnabled();
  return (
    <Panel title="use360raIsEnabled" isLoading={isLoading}>
      <Line>{`isEnabled=${isEnabled}`}</Line>
      <Line>{`currentCountry=${currentCountry}`}</Line>
    </Panel>
  );
}

const APP_LISTS = ['apps', 'notInstalledApps', 'notOptimizedApps', 'optimizedApps'] as const;

export function TestViewForMusicApp() {
  const { isLoading, ...lists } = use360raMusicApp();
  return (
    <Panel title="use360raMusicApp" isLoading={isLoading}>
      {APP_LISTS.map((list) => (
        <View key={list} style={styles.list}>
          <Line style={styles.listTitle}>{list}</Line>
          {lists[list].map(renderAppInfoItem)}
        </View>
      ))}
    </Panel>
  );
}

export function TestViewForHrtf() {
  const { existsHrtfFile, isInProgress, startProcess, cancel } = use360raHrtf();
  useEffect(() => void prepareSampleFiles().catch(logDebugError), []);
  return (
    <Panel title="use360raHrtf">
      <Line>{`existsHrtfFile=${existsHrtfFile}`}</Line>
      <Line>{`isInProgress=${isInProgress}`}</Line>
      <StartOrCancel
        isRunning={isInProgress}
        start={() => startProcess(LEFT_EAR_FILE, RIGHT_EAR_FILE)}
        cancel={cancel}
      />
    </Panel>
  );
}

export function TestViewForOptimize() {
  const { appUiInfo, isPreparing, optimize, cancel } = use360raOptimization('artist_connection');
  return (
    <Panel title="use360raOptimize">
      {appUiInfo && renderAppInfoItem(appUiInfo)}
      <Line>{`isPreparing=${isPreparing}`}</Line>
      <StartOrCancel isRunning={isPreparing} start={optimize} cancel={cancel} />
    </Panel>
  );
}

export function TestViewForCertifiedAndroid() {
  const { isOptimized, isInProgress, optimizationResult, optimize } = use360raCertifiedAndroid();
  return (
    <Panel title="use360raCertifiedAndroid">
      <Line>{`isOptimized=${isOptimized}`}</Line>
      <ActionButton
        title="START"
        enabled={!isInProgress}
        onPress={optimize}
        bodyStyle={styles.button}
      />
      <Line>{optimizationResult}</Line>
    </Panel>
  );
}

const styles = EStyleSheetWrapper.create({
  panel: {
    alignItems: 'center',
    gap: 4,
    marginHorizontal: 20,
    marginBottom: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '$textSecondary',
  },
  list: { alignItems: 'center', gap: 4, marginTop: 4 },
  listTitle: { fontWeight: 'bold' },
  app: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  button: { marginTop: 8 },
});
