import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { testId } from '../../../Components/testId';
import { IosHelpCircleSvg } from '../../../Icons/signs';
import { CodecSvg } from '../../../Icons/sound';
import { messages, useLanguage } from '../../../Localization/messages';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { getColor } from '../../../Logics/Theme/getColor';
import { useAppTheme } from '../../../Logics/Theme/Theme';
import { logDebugError } from '../../../Utils/log';
import { useLeaMode } from '../../accessors/useLeaMode';
import { useShowDeviceLoading } from '../../accessors/useShowDeviceLoading';
import { Page } from '../../Base/Page';
import { useHeaderRight } from '../../Base/useHeaderRight';
import { SwitchRow } from '../../SoundSettings/rows';
import { LE_AUDIO, LeaConnectionGuideDialog, LeaDescriptionDialog } from './dialogs';
import { LeaBottomAlert } from './LeaBottomAlert';
import { useLeaModeChange } from './useLeaModeChange';

const HELP_SIZE = 24;

export function LeAudioScreen() {
  useAppTheme('LeAudioScreen');
  useLanguage();
  useShowDeviceLoading();
  const { bottom } = useSafeAreaInsets();
  const { change, isGuideVisible, closeGuide } = useLeaModeChange();
  const [isDescriptionVisible, setDescriptionVisible] = useState(
    () => !getDeviceAppSetting('checkedLeaDescription'),
  );

  useHeaderRight(useCallback(() => <HelpButton onPress={() => setDescriptionVisible(true)} />, []));

  const closeDescription = () => {
    saveDeviceAppSetting('checkedLeaDescription', true).catch(logDebugError);
    setDescriptionVisible(false);
  };

  return (
    <Page title={LE_AUDIO}>
      <ScrollView contentContainerStyle={[styles.content, { paddingBottom: 10 + bottom }]}>
        <SwitchRow
          title={LE_AUDIO}
          icon={CodecSvg}
          isOn={useLeaMode()}
          onChange={(isOn) => change(isOn).catch(logDebugError)}
          testId={testId.toggleLeaSetting}
        />
        <LeaBottomAlert />
      </ScrollView>
      <LeaDescriptionDialog visible={isDescriptionVisible} onPressClose={closeDescription} />
      <LeaConnectionGuideDialog visible={isGuideVisible} onPressClose={closeGuide} />
    </Page>
  );
}

function HelpButton({ onPress }: { onPress: () => void }) {
  useAppTheme('LeaHelpButton');
  useLanguage();
  return (
    <PressableOpacity
      aria-label={messages.BU_05}
      onPress={onPress}
      testID={testId.leaDescriptionOpen}
      style={styles.help}
    >
      <IosHelpCircleSvg iconSize={HELP_SIZE} color={getColor('$textPrimary')} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
  help: { minWidth: 48, minHeight: 48, alignItems: 'center', justifyContent: 'center' },
});
