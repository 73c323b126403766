import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { LightBulbSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { removePeriod } from '../../Utils/Converters';
import { logDebugError } from '../../Utils/log';
import { openIosAppSetting } from '../../Utils/Platform';
import { StepButton } from './StepButton';
import { StepPage } from './StepPage';
import { texts } from './texts';

/** By then the settings cover the page, and nothing moves under the user's eyes. */
const SETTINGS_OPEN_MS = 500;

/** iOS: the locator is on, but sees a lost earbud only while the app is in front. */
export function AlwaysPermissionRequestView({ onPressLater }: { onPressLater: () => void }) {
  const [canSkip, setCanSkip] = useState(false);
  const openSettings = async () => {
    await openIosAppSetting();
    await sleep_promise(SETTINGS_OPEN_MS);
    setCanSkip(true);
  };
  return (
    <StepPage testId={testId.alwaysPermissionRequest}>
      <ScrollView>
        <Text style={texts.title}>{removePeriod(messages.ME_005_03)}</Text>
        <View style={styles.hint}>
          <LightBulbSvg iconSize={20} />
          <Text style={[texts.body, styles.text]}>{messages.ME_179}</Text>
        </View>
      </ScrollView>
      <StepButton
        title={messages.BU_11}
        onPress={() => {
          openSettings().catch(logDebugError);
        }}
      />
      {canSkip && <LinkButton isQuiet title={messages.BU_04} onPress={onPressLater} />}
    </StepPage>
  );
}

const styles = EStyleSheetWrapper.create({
  hint: { flexDirection: 'row', gap: 10, paddingHorizontal: 24 },
  text: { flex: 1 },
});
