import { LinkRow } from '../../Components/LinkRow';
import { ScrollPage } from '../../Components/ScrollPage';
import { setPresetTestId } from '../../Components/testId';
import { LanguageCode, language, messages } from '../../Localization/messages';
import {
  checkActiveDebugSettings,
  isEnabledNotificationTest,
} from '../../Logics/DeveloperSettings/DebugFlags';
import { openInquiry } from '../../Logics/SupportContents/deviceSupport';
import { navigate } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';
import { versionLabel } from './versionLabel';

type MenuItem = { title: string; value?: string; invisible?: boolean } & (
  | { screen: PlainRoute }
  | { screen: 'Unknown'; action: () => void }
);

const Menu = ({ items }: { items: MenuItem[] }) => (
  <ScrollPage>
    {items
      .filter(({ invisible }) => !invisible)
      .map((item) => (
        <LinkRow
          key={item.screen}
          title={item.title}
          value={item.value}
          onPress={item.screen === 'Unknown' ? item.action : () => navigate(item.screen)}
          testId={setPresetTestId(item.screen)}
        />
      ))}
  </ScrollPage>
);

export const UtilitiesMenu = () => (
  <Menu
    items={[
      { title: messages.FU_UT_02, screen: 'LocatorList' },
      { title: messages.FU_UT_03, screen: 'FAQStep1' },
      { title: messages.FU_UT_04, screen: 'UserManual' },
      { title: messages.FU_UT_05, screen: 'Unknown', action: openInquiry },
      {
        title: messages.FU_UT_06,
        screen: 'ServicePartsInformation',
        invisible: language !== LanguageCode.Japanese,
      },
      { title: messages.FU_UT_07, screen: 'SoftwareLicence' },
      { title: messages.FU_UT_10, screen: 'PrivacyPolicyText' },
      { title: messages.FU_UT_09, screen: 'AppInformation', value: versionLabel() },
      {
        title: messages.DebugSettingsTitle,
        screen: 'DebugSettings',
        invisible: !checkActiveDebugSettings(),
      },
    ]}
  />
);

export const AppSettingMenu = () => (
  <Menu
    items={[
      { title: messages.FU_UT_13, screen: 'LocatorSetting' },
      { title: messages.FU_UT_14, screen: 'PrivacyPolicyAgreement' },
      { title: messages.FU_UT_15, screen: 'NotificationSetting' },
      {
        title: 'バックグラウンド自動接続 (開発・テスト用)',
        screen: 'BackgroundConnectionSetting',
        invisible: !checkActiveDebugSettings(),
      },
      {
        title: '言語設定 (開発・テスト用)',
        screen: 'LanguageSetting',
        invisible: !checkActiveDebugSettings(),
      },
      { title: '通知テスト', screen: 'NotificationTest', invisible: !isEnabledNotificationTest() },
    ]}
  />
);
