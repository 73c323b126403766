import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { PageButton } from '../../Components/Buttons/PageButton';
import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { language, messages } from '../../Localization/messages';
import { logAnalyticsEvent } from '../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { failureForm, Spinner } from './HrtfCalibrationDialog';
import { use360raOptimization } from './hooks/use360raOptimization';
import { AppIcon, Body, Note } from './parts';

interface Props {
  visible: boolean;
  serviceKey: string;
  isOptimizedApp: boolean;
  dismissDialog: () => void;
}

export function ServiceOptimizeDialog({
  visible,
  serviceKey,
  isOptimizedApp,
  dismissDialog,
}: Props) {
  const { appUiInfo, optimize, cancel } = use360raOptimization(serviceKey);
  const [isError, setError] = useState(false);
  // Until the dialog closes: after the upload, the music app takes a moment to open.
  const [isBusy, setBusy] = useState(false);
  /** The late end of a cancelled run must not touch the dialog, which may be open again by then. */
  const running = useRef<symbol>(undefined);

  function close(): void {
    running.current = undefined;
    dismissDialog();
    setError(false);
    setBusy(false);
  }

  function start(): void {
    if (running.current) return;
    const run = Symbol();
    running.current = run;
    setBusy(true);
    logAnalyticsEvent('Selected360raService', {
      device: getConnectedDevice()?.modelInfo.modelName ?? '',
      service: serviceKey,
    });
    optimize().then(
      () => running.current === run && close(),
      () => running.current === run && setError(true),
    );
  }

  function giveUp(): void {
    if (running.current) cancel();
    close();
  }

  if (isError) return <StyledDialog visible={visible} {...failureForm(close)} />;
  const fontSize = language === 'ru' ? 10 : 14;
  const contents = (
    <View style={styles.contents}>
      <View style={styles.app}>
        <AppIcon uri={appUiInfo?.iconUri} size={80} />
        <Body isCentered>{appUiInfo?.name ?? ''}</Body>
      </View>
      <Body>{isOptimizedApp ? messages.RA_64_02 : messages.RA_64}</Body>
      <Note>{[messages.RA_65_01, messages.RA_65_02].join('\n\n')}</Note>
      <View style={styles.buttons}>
        {isBusy ? (
          <Spinner />
        ) : (
          <PageButton
            type="negative"
            title={isOptimizedApp ? messages.RA_66_02 : messages.RA_66_01}
            titleStyle={{ fontSize }}
            onPress={start}
          />
        )}
        <LinkButton isQuiet title={messages.Button_Cancel} fontSize={fontSize} onPress={giveUp} />
      </View>
    </View>
  );
  return <StyledDialog visible={visible} title={messages.RA_12} contents={contents} />;
}

const styles = StyleSheet.create({
  contents: { alignSelf: 'stretch', gap: 16, marginBottom: -12 },
  app: { alignItems: 'center', gap: 8 },
  buttons: { gap: 4 },
});
