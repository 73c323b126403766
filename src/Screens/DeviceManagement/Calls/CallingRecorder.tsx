import { useFocusEffect } from '@react-navigation/native';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { SelectTextButton } from '../../../Components/Buttons/SelectTextButton';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { Frame } from '../../../Components/notices';
import { Text } from '../../../Components/Text';
import { PlayingSvg } from '../../../Icons/sound';
import { messages } from '../../../Localization/messages';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { alert_01 } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../../Native/phone';
import { to02dString } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';
import { useCallState } from '../../accessors/useCallState';
import { useAppState } from '../../Base/useAppState';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import type { CallTestState } from './CallTest';
import { CallTest } from './CallTest';

/** Such as "00:03 / 00:10". */
function progressText({ positionMs, totalMs }: CallTestState): string {
  const seconds = Math.floor(positionMs / 1000);
  const position = `${to02dString(Math.floor(seconds / 60))}:${to02dString(seconds % 60)}`;
  return `${position} / 00:${to02dString(Math.round(totalMs / 1000))}`;
}

function Title({ state }: { state: CallTestState }) {
  if (state.phase === 'recording') {
    return (
      <View style={styles.line}>
        <View style={styles.redDot} />
        <Text
          style={[styles.title, styles.red]}
        >{`${messages.REC_RECORDING} : ${progressText(state)}`}</Text>
      </View>
    );
  }
  const isPlaying = state.phase === 'playing';
  return (
    <View style={styles.line}>
      {isPlaying && <PlayingSvg iconSize={16} />}
      <Text style={styles.title}>
        {isPlaying ? `${messages.REC_PLAYING} : ${progressText(state)}` : messages.REC_TEST}
      </Text>
    </View>
  );
}

interface ControlsProps {
  phase: CallTestState['phase'];
  test: CallTest;
  start: () => void;
}

function Controls({ phase, test, start }: ControlsProps) {
  if (phase === 'recorded') {
    return (
      <>
        <View style={[styles.line, styles.buttons]}>
          <SelectTextButton
            type="negative"
            title={messages.RA_49}
            onPress={start}
            bodyStyle={styles.shrinking}
          />
          <SelectTextButton
            type="positive"
            title={messages.REC_PLAYBACK}
            onPress={test.play}
            bodyStyle={styles.shrinking}
          />
        </View>
        <LinkButton title={messages.REC_DELETE} color={alert_01} onPress={test.drop} />
      </>
    );
  }
  const { title, onPress, note } = {
    standby: { title: messages.BU_09, onPress: start, note: messages.REC_ANNOUNCE_1 },
    recording: {
      title: messages.REC_STOP,
      onPress: test.stopRecording,
      note: messages.REC_ANNOUNCE_2,
    },
    playing: { title: messages.REC_STOP, onPress: test.stopPlaying, note: '' },
  }[phase];
  return (
    <>
      <FunctionTextButton type="primary" title={title} onPress={onPress} />
      <View style={styles.foot}>
        <Text style={styles.note}>{note}</Text>
      </View>
    </>
  );
}

/**
 * Lets users hear how they sound in calls. Stands at the bottom of a screen. Without the module that turns
 * to the device's microphone they would hear the phone's, and judge the device by it.
 */
export const CallingRecorder = () =>
  phone().module('RecordingModule') ? <OfferedRecorder /> : null;

function OfferedRecorder() {
  const [test] = useState(() => new CallTest());
  const [isAskingConsent, setAskingConsent] = useState(false);
  const state = useAtomValue(test.cell);
  const isInCall = useCallState();
  const { bottom } = useSafeAreaInsets();
  useFocusEffect(test.open);
  useAppState({ onAppBackground: test.drop });
  useLoadingOverlayWhile(state.isWarmingUp);

  const start = () => {
    if (getDeviceAppSetting('callingTest') === true) test.record().catch(logDebugError);
    else setAskingConsent(true);
  };
  const consent = () => {
    saveDeviceAppSetting('callingTest', true).catch(logDebugError);
    setAskingConsent(false);
    start();
  };

  const isOffered = !isInCall || state.phase !== 'standby' || state.isWarmingUp;
  return (
    <>
      {isOffered && (
        <Frame style={[styles.frame, { marginBottom: 10 + bottom }]}>
          <Title state={state} />
          <Controls phase={state.phase} test={test} start={start} />
        </Frame>
      )}
      <StyledDialog
        visible={isAskingConsent}
        title={messages.REC_REGAL_TITLE}
        message={messages.REC_REGAL_MESSAGES}
        button={[
          { title: messages.BU_09, type: 'positive', onPress: consent },
          {
            title: messages.Button_Cancel,
            type: 'negative',
            onPress: () => setAskingConsent(false),
          },
        ]}
      />
    </>
  );
}

const styles = EStyleSheetWrapper.create({
  frame: { gap: 12, marginTop: 10, paddingBottom: 4 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  buttons: { gap: 12 },
  shrinking: { flexShrink: 1 },
  title: {
    flexShrink: 1,
    fontSize: 15,
    lineHeight: 21,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: '$textPrimary',
  },
  red: { color: alert_01 },
  redDot: { width: 10, height: 10, borderRadius: 5, backgroundColor: alert_01 },
  foot: { minHeight: 48, alignSelf: 'center', justifyContent: 'center' },
  note: { fontSize: 13, lineHeight: 18, textAlign: 'center', color: '$textSecondary' },
});
