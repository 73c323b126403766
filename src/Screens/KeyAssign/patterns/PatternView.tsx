import type { ComponentType } from 'react';
import { Divider } from '../../../Components/Divider';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { FirmwareVersionFunc } from '../../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { VoiceAssistantKeySettingUtils } from '../../../Logics/DeviceSettings/VoiceAssistantKeySetting/VoiceAssistantKeySettingUtils';
import type { PatternName } from '../../../Models/keyTables/assignable/KeyTable';
import { navigate } from '../../../Utils/navigation';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useKeyAssignSettings } from '../../accessors/useKeyAssignSettings';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { useKeyAssignV4 } from '../useKeyAssignV4';
import { googleAssistantNote } from '../voiceAssistant/assistantRows';
import {
  LinkOption,
  MusicOnlyOption,
  SelectFunctionOption,
  SwapSidesOption,
} from '../widgets/KeyAssignOptionCell';
import { PatternPreviewScrollContainer } from '../widgets/PatternPreviewScrollContainer';
import { navigateSelectFunction, type PatternModel, patternOf } from './PatternModel';
import type { PreviewProps } from './PatternPreview';

export interface PatternViewProps {
  model: PatternModel;
  Preview: ComponentType<PreviewProps>;
}

/** Two switches, each for a pattern of its own; with both off it is pattern A. */
export function PatternView({ model, Preview }: PatternViewProps) {
  const { assistantSetting, currentKeyAssignPattern, setKeyAssignPattern, isLoading } =
    useKeyAssignV4();
  useLoadingOverlayWhile(isLoading);
  const hasAssistant = VoiceAssistantKeySettingUtils.isSupport(useConnectedDevice());
  const current = patternOf(model, model.onScreen, useKeyAssignSettings());
  const hasMusicOnly = FirmwareVersionFunc.getRefPrimary() >= (model.musicOnlySince ?? 0);
  const isLongPressFree = current !== model.longPressTakenBy;

  const switchFor = (pattern: PatternName) => ({
    isOn: current === pattern,
    onChange: (isOn: boolean) =>
      void setKeyAssignPattern(model.patterns[isOn ? pattern : 'PatternA']).catch(
        showSettingErrorPopup,
      ),
  });

  return (
    <PatternPreviewScrollContainer
      childrenItemsCount={hasAssistant ? 4 : 3}
      previewContent={
        <Preview
          selectedKeyPattern={model.patterns[current]}
          showSelectedFunction={isLongPressFree}
        />
      }
    >
      {hasMusicOnly && <MusicOnlyOption {...switchFor('PatternC')} />}
      <SwapSidesOption {...switchFor('PatternB')} />
      <Divider />
      {hasAssistant && (
        <LinkOption
          title={messages.GOOGLE_ASSISTANT}
          note={googleAssistantNote(assistantSetting.bud)}
          onPress={() => navigate('VoiceAssistant')}
        />
      )}
      <SelectFunctionOption
        disable={!isLongPressFree}
        onPress={() => navigateSelectFunction(model, currentKeyAssignPattern)}
      />
      <Divider />
    </PatternPreviewScrollContainer>
  );
}
