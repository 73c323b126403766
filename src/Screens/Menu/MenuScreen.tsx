import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { Image, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { BackgroundImageContainer } from '../../Components/BackgroundImageContainer';
import { CloseButton } from '../../Components/Header/CloseButton';
import { Pressable } from '../../Components/pressables';
import { TabBar } from '../../Components/TabBar';
import { testId } from '../../Components/testId';
import { messages } from '../../Localization/messages';
import {
  incrementDebugCounter2,
  resetDebugCounter,
} from '../../Logics/DeveloperSettings/DebugFlags';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { LocalImages } from '../../Utils/LocalImages';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import { useLanguageSetting } from '../accessors/useLanguageSetting';
import { useScreenBase } from '../Base/useScreenBase';
import { AppSettingMenu, UtilitiesMenu } from './menus';
import { useInUtilityMenu } from './useInUtilityMenu';

const tabValues = { utilities: 0, appSetting: 1 };

function MenuHeader() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <View style={[styles.header, { paddingTop: top }]}>
      <View style={styles.headerContent}>
        {/* No button to look at or to listen to: the taps belong to the unlock of the hidden menu. */}
        <Pressable accessible={false} tabIndex={-1} onPress={incrementDebugCounter2}>
          <Image
            accessible
            aria-label="Norvek"
            source={LocalImages.company_logo}
            style={styles.logo}
          />
        </Pressable>
        <CloseButton size={32} style={styles.close} onPress={() => goBackSafe(navigation)} />
      </View>
    </View>
  );
}

/** The side menu: all that the app offers with and without a device. */
export function MenuScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  useInUtilityMenu();
  useLanguageSetting();
  // Draws anew on the way back from the hidden menu, which may have changed its rows.
  useIsFocused();
  useEffect(() => resetDebugCounter, []);
  const [tab, setTab] = useState(tabValues.utilities);

  return (
    <View style={styles.screen}>
      <MenuHeader />
      <TabBar
        tabs={[
          { value: tabValues.utilities, title: messages.FU_UT_01, testId: testId.information },
          { value: tabValues.appSetting, title: messages.FU_UT_12, testId: testId.appSettings },
        ]}
        tabValue={tab}
        onPressTab={setTab}
      />
      <BackgroundImageContainer>
        {tab === tabValues.utilities ? <UtilitiesMenu /> : <AppSettingMenu />}
      </BackgroundImageContainer>
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1 },
  header: { backgroundColor: '$headerColor' },
  headerContent: { alignItems: 'center', paddingVertical: 20 },
  logo: { width: 100, height: 100, borderRadius: 20 },
  close: { position: 'absolute', top: 12, right: 12 },
});
