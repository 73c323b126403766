import { View } from 'react-native';
import { FunctionTextButton } from '../../../Components/Buttons/FunctionTextButton';
import { Text } from '../../../Components/Text';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { alertOf, tell } from '../../../Logics/Alerts/askToChoose';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import { ConnectionManagerFunc } from '../../../Logics/ConnectionManager/ConnectionManagerFunc';
import { BudsInfoFunc } from '../../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import { SystemControlFunc } from '../../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebugError } from '../../../Utils/log';
import { Page } from '../../Base/Page';
import { useLoadingOverlay } from '../../Base/useLoadingOverlay';
import { useScreenBase } from '../../Base/useScreenBase';

const USUAL_RESET_MS = 5000;

/** True when the device has accepted the command or has gone: one that resets need not answer. */
async function resetAndWait({ modelInfo }: NkDevice): Promise<boolean> {
  let isAccepted = false;
  SystemControlFunc.factoryResetDevice().then(() => {
    isAccepted = true;
  }, logDebugError);
  await sleep_promise(modelInfo.supportFeatures.factoryResetWaitingTime ?? USUAL_RESET_MS);
  return isAccepted || ConnectionManagerFunc.isDisconnected();
}

export function FactoryResetScreen() {
  useScreenBase();
  const showLoading = useLoadingOverlay();

  async function reset(): Promise<void> {
    const question = { ...alertOf(messages.ME_201), yes: messages.BU_29, isDestructive: true };
    if (!(await confirmSetting(question))) return;
    const device = getConnectedDevice();
    if (!device) return;
    if (!BudsInfoFunc.getRefIsSecondaryConnected()) return showSettingErrorPopup();
    showLoading(true);
    ConnectionManagerFunc.pause();
    const isReset = await resetAndWait(device).catch(logDebugError);
    ConnectionManagerFunc.resume();
    showLoading(false);
    if (!isReset) return showSettingErrorPopup();
    const { title, message } = alertOf(messages.ME_202);
    tell(title, message, { style: 'default' });
  }

  return (
    <Page title={messages.BU_51}>
      <View style={styles.content}>
        <Text style={styles.text}>{messages.ME_200_01}</Text>
        <Text style={styles.text}>{messages.ME_200_02}</Text>
        <FunctionTextButton
          type="destructive"
          title={messages.BU_51}
          height={40}
          minWidth={180}
          bodyStyle={styles.button}
          onPress={() => reset().catch(logDebugError)}
        />
      </View>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  content: { gap: 8, paddingHorizontal: 20, paddingTop: 48 },
  text: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: '$textPrimary' },
  button: { marginTop: 32 },
});
