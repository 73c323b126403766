import { ScrollPage } from '../../../Components/ScrollPage';
import { messages } from '../../../Localization/messages';
import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import { VoiceAssistantKeySettingUtils } from '../../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingUtils';
import { DeviceModelType } from '../../../Models/ProductIds';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { FullKeyAssignGaaView, FullKeyAssignVaView } from './keyViews';
import { VoiceAssistantView } from './VoiceAssistantView';

function viewOf(device: NkDevice) {
  if (!VoiceAssistantKeySettingUtils.isSupport(device)) return VoiceAssistantView;
  return device.modelType === DeviceModelType.NKP_ORB8 ? FullKeyAssignVaView : FullKeyAssignGaaView;
}

/** The choice of the assistant in the form that the model has. It does not scroll by itself. */
export function createVaContents(device: NkDevice | null | undefined, isFirstSetting = false) {
  if (!device) return null;
  const AssistantView = viewOf(device);
  return <AssistantView isFirstSetting={isFirstSetting} />;
}

export function VoiceAssistantScreen() {
  useScreenBase();
  const device = useConnectedDevice();
  return (
    <Page title={messages.FU_CU_09}>
      <ScrollPage>{createVaContents(device)}</ScrollPage>
    </Page>
  );
}
