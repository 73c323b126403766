import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { ToggleSwitch } from '../../Components/ToggleSwitch/ToggleSwitch';
import { testId } from '../../Components/testId';
import { BackgroundConnectionSettingFunc } from '../../Logics/BackgroundConnection/BackgroundConnectionSettingFunc';
import { logDebugError } from '../../Utils/log';
import { isAndroid } from '../../Utils/Platform';
import { useBackgroundConnectionSetting } from '../accessors/useBackgroundConnectionSetting';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

const TITLE = 'バックグラウンド自動接続';

const NOTE = isAndroid()
  ? [
      '・製品をスマートフォンに接続すると、アプリとも自動的に接続します。',
      '・アプリの画面を閉じても製品との接続状態を継続します。',
      '・アプリの動作状態を通知領域で確認するため、アプリの通知設定をONにすることをおすすめします。',
    ].join('\n')
  : '・製品をスマートフォンに接続するとアプリとも自動的に接続します。アプリが起動している(マルチタスク画面に存在する)必要があります。';

const change = (isEnabled: boolean) => {
  BackgroundConnectionSettingFunc.set({ isEnabled }).catch(logDebugError);
};

/** For developers; for users the setting follows the product locator. */
export function BackgroundConnectionSettingScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const { isEnabled } = useBackgroundConnectionSetting();
  return (
    <Page title={TITLE}>
      <SettingOptionCell
        title={TITLE}
        note={NOTE}
        actionElement={
          <ToggleSwitch
            isSwitchOn={isEnabled}
            onChangeSwitch={change}
            testId={testId.autoConnectionSetting}
          />
        }
        hideBottomLine
      />
    </Page>
  );
}
