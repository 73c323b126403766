/** The rows of the tab "System". */

import { useFocusEffect } from '@react-navigation/native';
import { testId } from '../../Components/testId';
import {
  AutoOffTimeSvg,
  ClipLatchSvg,
  DeviceManagementSvg,
  EarDetectionSvg,
  HelpSvg,
  InformationSvg,
  KeyAssignSvg,
  LocatorSvg,
  ManualSvg,
  PrivateTimerSvg,
  SpeechRecognitionSvg,
  TouchSensorSvg,
  VoicePromptSvg,
} from '../../Icons';
import { messages } from '../../Localization/messages';
import { showLeaModeError } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { KeyAssignPatternUtils } from '../../Logics/DeviceSettings/KeyAssignPattern/KeyAssignPatternUtils';
import { onOffLabel } from '../../Logics/DeviceSettings/onOffLabel';
import { VoiceAssistantUtils } from '../../Logics/DeviceSettings/VoiceAssistant/VoiceAssistantUtils';
import { VoiceAssistantKeySettingUtils } from '../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingUtils';
import { VpTypeFunc } from '../../Logics/DeviceSettings/VpType/VpTypeFunc';
import { VpTypeUtils } from '../../Logics/DeviceSettings/VpType/VpTypeUtils';
import {
  supportKeyAssignType,
  supportQuickGuideType,
  supportVpUpdate,
} from '../../Logics/DeviceUtils/DeviceUtils';
import { MisplaceAlertUtils } from '../../Logics/MisplaceAlert/MisplaceAlertUtils';
import { saveDoneUserSetting } from '../../Logics/Onboarding/saveDoneUserSetting';
import { keyAssignScreenType } from '../../Models/KeyTypes';
import { DeviceModelType } from '../../Models/ProductIds';
import { ServiceType } from '../../Models/ServiceType';
import { logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';
import { useAutoPowerOffIdle } from '../accessors/useAutoPowerOffIdle';
import { useAutoPowerOffOnDisconnect } from '../accessors/useAutoPowerOffOnDisconnect';
import { useConnectedDeviceColor } from '../accessors/useConnectedDeviceColor';
import { useEarDetectionMode } from '../accessors/useEarDetection';
import { useKeyAssignPattern } from '../accessors/useKeyAssignPattern';
import { useLeaMode } from '../accessors/useLeaMode';
import { useMisplaceAlertState } from '../accessors/useMisplaceAlert';
import { useTouchSensitivity } from '../accessors/useTouchSensitivity';
import { useVoiceAssistant } from '../accessors/useVoiceAssistant';
import { useVoiceAssistantKeySetting } from '../accessors/useVoiceAssistantKeySetting';
import { useVpType } from '../accessors/useVpType';
import { navigateToKeyAssignScreen } from '../KeyAssign/navigateToKeyAssignScreen';
import { CustomizeRow } from './CustomizeRow';

/** For settings that count as made once the user has looked at them. */
const doneByOpening = (onboardingName: string, route: PlainRoute) => ({
  onboardingName,
  opens() {
    saveDoneUserSetting(onboardingName);
    navigate(route);
  },
});

export const PrivateTimerItem = () => (
  <CustomizeRow
    title={messages.PRIVATETIMER_TITLE}
    icon={PrivateTimerSvg}
    service={ServiceType.BudsTimer}
    opens="BudsTimer"
    testId={testId.privateTimerSettingCardSetting}
  />
);

export function KeyAssignItem() {
  const device = getConnectedDevice();
  const pattern = useKeyAssignPattern();
  const type = supportKeyAssignType(device);
  const hasPatterns = type === keyAssignScreenType.V1 || type === keyAssignScreenType.V2;
  return (
    <CustomizeRow
      title={messages.FU_CU_04}
      icon={KeyAssignSvg}
      value={hasPatterns ? KeyAssignPatternUtils.toString(pattern) : ''}
      service={ServiceType.KeyAssign}
      opens={() => device && navigateToKeyAssignScreen(device)}
      testId={testId.customizeKeyAssign}
    />
  );
}

export const TouchSensorItem = () => (
  <CustomizeRow
    title={messages.FU_CU_19}
    icon={TouchSensorSvg}
    value={onOffLabel(useTouchSensitivity().isEnabled)}
    service={ServiceType.TouchSensor}
    opens="TouchSensor"
  />
);

export const MultiClickIntervalItem = () => (
  <CustomizeRow
    title={messages.FU_CU_25}
    icon={TouchSensorSvg}
    service={ServiceType.MultiClickInterval}
    opens="MultiClickInterval"
    testId={testId.customizeMultiClickInterval}
  />
);

export const BudsAttachItem = () => (
  <CustomizeRow
    title={messages.BUDSATTACH_TITLE}
    icon={ClipLatchSvg}
    service={ServiceType.BudsAttach}
    opens="BudsAttach"
    testId={testId.customizeClipLatch}
  />
);

export function VoiceAssistantItem() {
  const option = useVoiceAssistant();
  const key = useVoiceAssistantKeySetting();
  const value = VoiceAssistantKeySettingUtils.isSupport(getConnectedDevice())
    ? VoiceAssistantKeySettingUtils.toString(key.value)
    : VoiceAssistantUtils.optionToString(option);
  return (
    <CustomizeRow
      title={messages.FU_CU_09}
      icon={SpeechRecognitionSvg}
      value={value}
      service={ServiceType.VoiceAssistant}
      opens="VoiceAssistant"
      testId={testId.customizeVoiceAssistant}
    />
  );
}

export const EarDetectionItem = () => (
  <CustomizeRow
    title={messages.FU_CU_13}
    icon={EarDetectionSvg}
    value={onOffLabel(useEarDetectionMode())}
    service={ServiceType.EarDetection}
    opens="EarDetection"
  />
);

/** No device tells when the type is changed with its own keys. */
function rereadVpType(): void {
  if (!supportVpUpdate(getConnectedDevice())) VpTypeFunc.query().catch(logDebugError);
}

export function VpTypeItem() {
  useFocusEffect(rereadVpType);
  return (
    <CustomizeRow
      title={messages.FU_CU_05}
      icon={VoicePromptSvg}
      value={VpTypeUtils.toString(useVpType())}
      service={ServiceType.VpType}
      opens="VpType"
      testId={testId.customizeVoicePrompt}
    />
  );
}

export const AutoPowerOffOnDisconnectItem = () => (
  <CustomizeRow
    title={messages.FU_CU_06}
    icon={AutoOffTimeSvg}
    value={onOffLabel(useAutoPowerOffOnDisconnect())}
    service={ServiceType.AutoPowerOff}
    opens="AutoPowerOffOnDisconnect"
  />
);

export const AutoPowerOffOnIdleItem = () => (
  <CustomizeRow
    title={messages.FU_CU_06}
    icon={AutoOffTimeSvg}
    value={onOffLabel(useAutoPowerOffIdle().isEnabled)}
    service={ServiceType.AutoPowerOffOnIdle}
    opens="AutoPowerOffOnIdle"
  />
);

export const VpUpdateItem = () => (
  <CustomizeRow
    title={messages.FU_CU_26}
    icon={VoicePromptSvg}
    service={ServiceType.VpUpdate}
    opens="VpUpdateIndex"
    testId={testId.customizeVoicePrompt}
  />
);

/** From this colour on a LUN7 is an edition, which speaks with a voice of its own. */
const FIRST_EDITION_COLOR = 3;

export function VpSwitchItem() {
  const isEdition = useConnectedDeviceColor() >= FIRST_EDITION_COLOR;
  if (isEdition && getConnectedDevice()?.modelType === DeviceModelType.NKP_LUN7) return null;
  return (
    <CustomizeRow
      title={messages.FU_CU_26}
      icon={VoicePromptSvg}
      service={ServiceType.VpSwitch}
      opens="VpSwitch"
      testId={testId.customizeVoicePrompt}
    />
  );
}

export const MultiPointManagementItem = () => (
  <CustomizeRow
    title={messages.FU_CU_18}
    icon={DeviceManagementSvg}
    service={ServiceType.MultipointManagement}
    refusal={useLeaMode() && showLeaModeError}
    {...doneByOpening('OnboardingMultipoint', 'MultipointManagement')}
    testId={testId.customizeMultipointManagement}
  />
);

export const MisplaceAlert = () => (
  <CustomizeRow
    title={messages.MISPLACE_ALERT}
    icon={LocatorSvg}
    value={MisplaceAlertUtils.toString(useMisplaceAlertState())}
    {...doneByOpening('OnboardingMisplaceAlert', 'MisplaceAlert')}
    testId={testId.customizeMisplaceAlert}
  />
);

export function QuickGuideItem() {
  const isControlGuide = supportQuickGuideType(getConnectedDevice()) === 'V2';
  return (
    <CustomizeRow
      title={isControlGuide ? messages.FU_CU_20 : messages.FU_CU_07}
      icon={ManualSvg}
      opens={isControlGuide ? 'OperationGuide' : 'QuickGuide'}
      testId={testId.customizeGuide}
    />
  );
}

export const HelpItem = () => (
  <CustomizeRow title={messages.BU_05} icon={HelpSvg} opens="Help" testId={testId.customizeHelp} />
);

export const ProductInfoItem = () => (
  <CustomizeRow
    title={messages.FU_CU_08}
    icon={InformationSvg}
    opens="ProductInfo"
    testId={testId.customizeProductInfo}
  />
);
