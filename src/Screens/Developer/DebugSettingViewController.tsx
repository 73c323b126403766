import { useEffect, useState } from 'react';
import { Button, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AccordionMenu } from '../../Components/AccordionMenu';
import { Divider } from '../../Components/Divider';
import { HeaderIconButton } from '../../Components/Header/HeaderIconButton';
import { ScrollPage } from '../../Components/ScrollPage';
import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { Spacer } from '../../Components/Spacer';
import { Text } from '../../Components/Text';
import { ToggleSwitch } from '../../Components/ToggleSwitch/ToggleSwitch';
import { ExitRunSvg } from '../../Icons/system';
import { messages } from '../../Localization/messages';
import {
  getDebugSettingBoolean,
  inactiveDebugSetting,
  setDebugSettingBoolean,
} from '../../Logics/DeveloperSettings/DebugFlags';
import {
  DEVELOPER_DEBUG_SETTINGS,
  type DebugSettingEntry,
  TEST_UPDATE,
  USER_DEBUG_SETTING,
} from '../../Logics/DeveloperSettings/debugSettingTables';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../Logics/Theme/getColor';
import { phone } from '../../Native/phone';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import { clearStorage } from '../../Utils/storage';
import { Page } from '../Base/Page';
import { useHeaderRight } from '../Base/useHeaderRight';
import { useScreenBase } from '../Base/useScreenBase';
import { Note, quietly } from './parts';

const ROW_HEIGHT = 120;
const RESET_HEIGHT = 80;

const { useTestUpdate: testEntry } = TEST_UPDATE;
const userEntries: DebugSettingEntry[] = Object.values(USER_DEBUG_SETTING);
const developerEntries: DebugSettingEntry[] = Object.values(DEVELOPER_DEBUG_SETTINGS);

async function readTitlesOn(): Promise<string[]> {
  const titles: string[] = [];
  for (const { title } of [testEntry, ...userEntries, ...developerEntries]) {
    if (await getDebugSettingBoolean(title)) titles.push(title);
  }
  return titles;
}

/** Shows what is stored, which after a reset or a failed write is not what the app acts on. */
function useStoredSwitches() {
  const [titlesOn, setTitlesOn] = useState<string[]>([]);
  // Reading them takes longer than a tap.
  const [changed, setChanged] = useState<Record<string, boolean>>({});
  useEffect(() => void readTitlesOn().then(setTitlesOn), []);

  const change = async ({ title, func }: DebugSettingEntry, on: boolean) => {
    if (func) func(title, on);
    else await setDebugSettingBoolean(title, on);
    setChanged((before) => ({ ...before, [title]: on }));
  };
  return (entry: DebugSettingEntry) => ({
    'aria-label': entry.title,
    isSwitchOn: changed[entry.title] ?? titlesOn.includes(entry.title),
    onChangeSwitch: (on: boolean) => void change(entry, on),
  });
}

function ExitDebugSettingButton() {
  const navigation = useNavigation();
  const exit = () => {
    inactiveDebugSetting();
    goBackSafe(navigation);
  };
  return (
    <HeaderIconButton name="Exit developer mode" onPress={exit}>
      <ExitRunSvg iconSize={30} color={getColor('$textTertiary')} />
    </HeaderIconButton>
  );
}

const exitButton = () => <ExitDebugSettingButton />;

/** The hidden menu. */
export function DebugSettingViewController() {
  useScreenBase();
  useHeaderRight(exitButton);
  const switchOf = useStoredSwitches();
  const resetHeight = RESET_HEIGHT + useSafeAreaInsets().bottom;

  const row = (entry: DebugSettingEntry) => (
    <View key={entry.title} style={styles.row}>
      <View style={styles.titleBand}>
        <Text style={styles.title}>{entry.title}</Text>
        <ToggleSwitch {...switchOf(entry)} />
      </View>
      <View style={styles.noteBand}>
        <Note>{entry.note}</Note>
      </View>
      <Divider />
    </View>
  );

  return (
    <Page title={messages.DebugSettingsTitle}>
      <Text style={styles.build}>{`buildVersion: ${phone().appInfo.buildNumber}`}</Text>
      <ScrollPage>
        <SettingOptionCell
          title={testEntry.title}
          note={testEntry.note}
          actionElement={<ToggleSwitch {...switchOf(testEntry)} />}
        />
        <Spacer size={20} />
        <AccordionMenu
          title="ユーザーデバッグ設定"
          contentSize={ROW_HEIGHT * userEntries.length}
          isCloseWhenInit
        >
          {userEntries.map(row)}
        </AccordionMenu>
        <Spacer size={12} />
        <AccordionMenu
          title="開発者デバッグ設定"
          contentSize={ROW_HEIGHT * developerEntries.length + resetHeight}
          isCloseWhenInit
        >
          {developerEntries.map(row)}
          <View style={styles.reset}>
            <Button title="ストレージをリセットする" onPress={quietly(clearStorage)} />
          </View>
        </AccordionMenu>
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  build: { marginVertical: 10, fontSize: 13, textAlign: 'center', color: '$textSecondary' },
  row: { height: ROW_HEIGHT },
  titleBand: { height: 70, justifyContent: 'center' },
  title: { marginLeft: 20, marginRight: 84, fontSize: 15, lineHeight: 21, color: '$textPrimary' },
  noteBand: { flex: 1, marginHorizontal: 20 },
  reset: { height: RESET_HEIGHT, justifyContent: 'center', paddingHorizontal: 20 },
});
