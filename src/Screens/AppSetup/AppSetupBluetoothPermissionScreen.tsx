import { useRef } from 'react';
import { ScrollView } from 'react-native';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import {
  isAuthorizedBluetoothPermission,
  requestBluetoothPermission,
} from '../../Logics/Permissions/Permissions';
import { removePeriod } from '../../Utils/Converters';
import { logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { useAppState } from '../Base/useAppState';
import {
  bluetoothPermissionMessage,
  needsLocation,
  OLD_ANDROID,
} from '../StartFlow/bluetoothPermissionMessage';
import { StepButton } from './StepButton';
import { StepPage } from './StepPage';
import type { StepProps } from './StepProps';
import { texts } from './texts';

function explanation(testParam?: string): string {
  if (isIOS()) return messages.ME_020;
  return needsLocation(testParam) ? messages.ME_241 : '';
}

/**
 * The permission may come from the system's dialog or from its settings. Either way the app was away
 * meanwhile, so the page looks when the app comes back, and never at the answer to the request.
 */
function usePermissionRequest(navigateNext: () => void): () => void {
  const permissionRequested = useRef(false);

  const goOnIfAllowed = async () => {
    const isAllowed = await isAuthorizedBluetoothPermission();
    if (isAllowed) {
      permissionRequested.current = false;
      navigateNext();
    }
    return isAllowed;
  };
  const press = async () => {
    if (await goOnIfAllowed()) return;
    permissionRequested.current = true;
    await requestBluetoothPermission();
  };

  useAppState({
    onAppForeground: () => {
      if (permissionRequested.current) goOnIfAllowed().catch(logDebugError);
    },
  });
  return () => {
    press().catch(logDebugError);
  };
}

interface Props extends StepProps {
  testParam?: string | undefined;
}

export function AppSetupBluetoothPermissionScreen({ navigateNext, testParam }: Props) {
  const press = usePermissionRequest(navigateNext);
  const reason = explanation(testParam);
  const id =
    testParam === OLD_ANDROID
      ? 'appSetupBluetoothPermissionOldAndroid'
      : 'appSetupBluetoothPermission';
  return (
    <StepPage testId={testId[id]}>
      <ScrollView contentContainerStyle={texts.middle}>
        <Text style={texts.title}>{removePeriod(bluetoothPermissionMessage(testParam))}</Text>
        {reason !== '' && <Text style={texts.middleBody}>{reason}</Text>}
      </ScrollView>
      <StepButton title={messages.BU_22} onPress={press} />
    </StepPage>
  );
}
