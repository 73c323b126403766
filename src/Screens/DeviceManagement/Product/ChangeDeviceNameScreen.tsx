import { useState } from 'react';
import { KeyboardAvoidingView, ScrollView, TextInput } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup, showWrongNameFormatError } from '../../../Logics/Alerts/Alerts';
import { askToChoose } from '../../../Logics/Alerts/askToChoose';
import { confirmSetting } from '../../../Logics/Alerts/confirmSetting';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import { DeviceNameFunc } from '../../../Logics/DeviceSettings/DeviceName/DeviceNameFunc';
import { DeviceNameUtils } from '../../../Logics/DeviceSettings/DeviceName/DeviceNameUtils';
import { SystemControlFunc } from '../../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { SystemControlUtils } from '../../../Logics/DeviceSettings/SystemControl/SystemControlUtils';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { isDark } from '../../../Logics/Theme/Theme';
import { logDebug, logDebugError, logDebugYellowBox } from '../../../Utils/log';
import { getNavigationDefaultHeaderHeight, isAndroid, isIOS } from '../../../Utils/Platform';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useConnectedDeviceColor } from '../../accessors/useConnectedDeviceColor';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { ProductPicture } from './ProductPicture';

/** The phone goes on showing the old name until the device has started anew and is paired again. */
async function showApplyNameGuide(device: NkDevice): Promise<void> {
  const canReboot = SystemControlUtils.canReboot(device);
  const steps = [canReboot ? messages.ME_061 : messages.ME_068, messages.ME_060, messages.ME_062];
  const message = [
    messages.ME_059,
    '',
    ...steps.map((step, index) => `${index + 1}. ${step}`),
  ].join('\n');
  if (!canReboot) {
    await askToChoose('', message, [{ text: messages.BU_23, style: 'cancel', answer: false }]);
  } else if (await confirmSetting({ message, yes: messages.BU_20, no: messages.BU_04 })) {
    await SystemControlFunc.rebootAndWaitDisconnection();
  }
}

async function submit(text: string): Promise<void> {
  logDebug(`onSubmitEditing: "${text}"`);
  const device = getConnectedDevice();
  const name = text.trim();
  if (!device || !name) return;
  if (!DeviceNameUtils.isValidName(name)) return showWrongNameFormatError();
  try {
    await DeviceNameFunc.mutate(name);
  } catch (error) {
    showSettingErrorPopup();
    if (error instanceof Error) logDebugYellowBox(`failed to change device name: ${error.message}`);
    return;
  }
  showApplyNameGuide(device).catch(logDebugError);
  logDebug('device name has been changed');
}

export function ChangeDeviceNameScreen() {
  useScreenBase();
  const [text, setText] = useState(DeviceNameFunc.getRefDeviceName);
  const isValid = DeviceNameUtils.isValidName(text);
  const { top } = useSafeAreaInsets();

  return (
    <Page title={messages.OP_12}>
      {/* Android lays the keyboard over the app; a list that gets shorter keeps its field in sight. */}
      <KeyboardAvoidingView
        enabled={isAndroid()}
        behavior="padding"
        keyboardVerticalOffset={getNavigationDefaultHeaderHeight() + top}
        style={styles.fill}
      >
        <ScrollView automaticallyAdjustKeyboardInsets keyboardShouldPersistTaps="handled">
          <ProductPicture device={useConnectedDevice()} colorId={useConnectedDeviceColor()} />
          <TextInput
            aria-label={messages.OP_12}
            aria-invalid={!isValid}
            value={text}
            onChangeText={setText}
            onSubmitEditing={() => void submit(text).catch(logDebugError)}
            maxLength={DeviceNameUtils.getMaxLength()}
            keyboardType={isIOS() ? 'ascii-capable' : 'visible-password'}
            keyboardAppearance={isDark() ? 'dark' : 'light'}
            returnKeyType="done"
            clearButtonMode="while-editing"
            autoCorrect={false}
            allowFontScaling={false}
            autoFocus
            style={[styles.field, !isValid && styles.invalid]}
          />
        </ScrollView>
      </KeyboardAvoidingView>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  fill: { flex: 1 },
  field: {
    height: 48,
    margin: 20,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '$componentSecondary',
    fontSize: 16,
    textAlign: 'center',
    color: '$textPrimary',
  },
  invalid: { borderWidth: 3, borderColor: '#FF0000', backgroundColor: '#FFC199', color: '#1a1a1a' },
});
