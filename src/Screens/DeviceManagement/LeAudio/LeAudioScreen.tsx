import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { HeaderHelpButton } from '../../../Components/Header/HeaderIconButton';
import { SwitchRow } from '../../../Components/settingRows';
import { testId } from '../../../Components/testId';
import { CodecSvg } from '../../../Icons/sound';
import { useLanguage } from '../../../Localization/messages';
import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { useAppTheme } from '../../../Logics/Theme/Theme';
import { logDebugError } from '../../../Utils/log';
import { useLeaMode } from '../../accessors/useLeaMode';
import { useShowDeviceLoading } from '../../accessors/useShowDeviceLoading';
import { Page } from '../../Base/Page';
import { useHeaderRight } from '../../Base/useHeaderRight';
import { LE_AUDIO, LeaConnectionGuideDialog, LeaDescriptionDialog } from './dialogs';
import { LeaBottomAlert } from './LeaBottomAlert';
import { useLeaModeChange } from './useLeaModeChange';

export function LeAudioScreen() {
  useAppTheme('LeAudioScreen');
  useLanguage();
  useShowDeviceLoading();
  const { bottom } = useSafeAreaInsets();
  const { change, isGuideVisible, closeGuide } = useLeaModeChange();
  const [isDescriptionVisible, setDescriptionVisible] = useState(
    () => !getDeviceAppSetting('checkedLeaDescription'),
  );

  useHeaderRight(
    useCallback(
      () => (
        <HeaderHelpButton
          testId={testId.leaDescriptionOpen}
          onPress={() => setDescriptionVisible(true)}
        />
      ),
      [],
    ),
  );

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

const styles = StyleSheet.create({
  content: { flexGrow: 1, justifyContent: 'space-between' },
});
