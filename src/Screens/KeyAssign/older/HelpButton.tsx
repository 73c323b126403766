import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { showMessageDialog } from '../../../Components/Dialog/showMessageDialog';
import { HeaderHelpButton } from '../../../Components/Header/HeaderIconButton';
import { Text } from '../../../Components/Text';
import { messages, useLanguage } from '../../../Localization/messages';
import { AppScreen } from '../../../Logics/Alerts/Alerts';
import { LocalImages } from '../../../Utils/LocalImages';
import { logDebugError, logDebugYellowBox } from '../../../Utils/log';
import { appSize } from '../../../Utils/Platform';

/** The signs in the pictures of the patterns. */
const LEGEND = [
  ['keyAssignIconNoiseCanceling', 'Noise_Canceling'],
  ['keyAssignIconHearThrough', 'Hear_Through'],
  ['keyAssignIconQuickHT', 'OP_03'],
  ['keyAssignIconEarDetection', 'FU_CU_13'],
  ['keyAssignIconVoiceDetection', 'OP_23_01'],
] as const;

async function showHelpDialog(dialogId: number): Promise<void> {
  await showMessageDialog(dialogId, {
    title: messages.OP_22,
    button: [{ title: messages.BU_23, type: 'positive' }],
    contentView: (
      <ScrollView style={[styles.legend, { maxHeight: appSize().height * 0.6 }]}>
        {LEGEND.map(([icon, text]) => (
          <View key={icon} style={styles.row}>
            <Image source={LocalImages[icon]} style={styles.icon} />
            <Text style={styles.text}>{messages[text]}</Text>
          </View>
        ))}
      </ScrollView>
    ),
  });
}

async function openHelp(): Promise<void> {
  logDebugYellowBox('OpenHelpView');
  const host = AppScreen.modalDialogView;
  if (!host) return;
  const id = await host.acquireDialogId();
  try {
    await showHelpDialog(id);
  } finally {
    await host.dismissAndRelease(id);
  }
}

export function HelpButton() {
  useLanguage();
  return (
    <HeaderHelpButton name={messages.OP_22} onPress={() => void openHelp().catch(logDebugError)} />
  );
}

const styles = StyleSheet.create({
  legend: { alignSelf: 'stretch', marginBottom: 16 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: 10,
  },
  icon: { width: 30, height: 30 },
  text: { flex: 1, fontSize: 15 },
});
