/** The rows of the hidden menu, in their order. Their texts are the same in every language. */
import { logDebugYellowBox } from '../../Utils/log';
import { logAnalyticsEvent } from '../Analytics/logAnalyticsEvent';
import {
  type DebugSetter,
  setConnectionDelayMode,
  setConnectionFailureMode,
  setDetectionFailureMode,
  setEnabledGfpsColorSetting,
  setForceToUseMock,
  setFwUpdateDataSuffix,
  setIsActiveFileFwUpdate,
  setIsEnabledAllSoundscape,
  setIsEnabledDebugLog,
  setIsEnabledFwuStressTest,
  setIsEnabledLimitedFeatures,
  setIsEnabledNotificationTest,
  setIsFwUpdateCaptureMode,
  debugFlagTitles as titles,
} from './DebugFlags';

export interface DebugSettingEntry {
  /** Also the storage key. */
  title: string;
  note: string;
  /** In place of the plain write. */
  func?: DebugSetter;
}

type Table = Partial<Record<keyof typeof titles, DebugSettingEntry>>;

/** The analytics service sends its test notices to whoever has logged this event. Nothing is stored. */
function setReceiveTestNotification(): void {
  logDebugYellowBox('SET EVENT');
  logAnalyticsEvent('ReceiveTestNotification', { settingValue: '-' });
}

const DEVELOPERS_ONLY = 'FW・アプリ開発者以外はONにしないでください。';
const ASK_FIRST = 'FW・アプリ開発者に確認なくONにしないでください。';

export const TEST_UPDATE = {
  useTestUpdate: {
    title: titles.useTestUpdate,
    note: 'NK社内ネットワークまたは許可されたネットワークに接続している必要があります。',
    func: setFwUpdateDataSuffix,
  },
} satisfies Table;

export const USER_DEBUG_SETTING = {
  useFileFwUpdate: {
    title: titles.useFileFwUpdate,
    note: '製品情報画面にファームウェアアップデートが追加されます。',
    func: setIsActiveFileFwUpdate,
  },
  useFwDevUpdate: {
    title: titles.useFwDevUpdate,
    note: DEVELOPERS_ONLY,
    func: setFwUpdateDataSuffix,
  },
  useAppDevUpdate: {
    title: titles.useAppDevUpdate,
    note: DEVELOPERS_ONLY,
    func: setFwUpdateDataSuffix,
  },
  enableFwDowngrade: { title: titles.enableFwDowngrade, note: ASK_FIRST },
  enableLimitedFeatures: {
    title: titles.enableLimitedFeatures,
    note: ASK_FIRST,
    func: setIsEnabledLimitedFeatures,
  },
  enableGfpsColorSetting: {
    title: titles.enableGfpsColorSetting,
    note: '製品情報画面でGFPSの情報を強制的に書き換えます。',
    func: setEnabledGfpsColorSetting,
  },
  enableNotificationTest: {
    title: titles.enableNotificationTest,
    note: 'ONにすると、通知テスト画面を有効にします。',
    func: setIsEnabledNotificationTest,
  },
  enableAllSoundscape: {
    title: titles.enableAllSoundscape,
    note: '製品機種やSKUによる制限を解除し、すべての楽曲を表示します。',
    func: setIsEnabledAllSoundscape,
  },
} satisfies Table;

export const DEVELOPER_DEBUG_SETTINGS = {
  enableUpdateForAllModel: {
    title: titles.enableUpdateForAllModel,
    note: '全てのモデルでFWアップデートを有効にする',
  },
  enableFwuStressTest: {
    title: titles.enableFwuStressTest,
    note: 'FWアップデートストレステスト機能を有効にする(DAR6)',
    func: setIsEnabledFwuStressTest,
  },
  connectionDelayMode: {
    title: titles.connectionDelayMode,
    note: '製品との接続・同期処理を遅延させる',
    func: setConnectionDelayMode,
  },
  detectionFailureMode: {
    title: titles.detectionFailureMode,
    note: '製品の検出処理を常に失敗させる',
    func: setDetectionFailureMode,
  },
  connectionFailureMode: {
    title: titles.connectionFailureMode,
    note: '製品との接続処理を常に失敗させる',
    func: setConnectionFailureMode,
  },
  enableDebugLog: {
    title: titles.enableDebugLog,
    note: 'アプリロジックのデバッグログ出力を有効にする',
    func: setIsEnabledDebugLog,
  },
  fwUpdateCaptureMode: {
    title: titles.fwUpdateCaptureMode,
    note: 'マニュアル向け画面キャプチャ用表示を有効化する',
    func: setIsFwUpdateCaptureMode,
  },
  skipSlaveUpdate: {
    title: titles.skipSlaveUpdate,
    note: 'TW製品LchのFWアップデートをスキップしRchのみアップデートする',
  },
  useMockDevice: {
    title: titles.useMockDevice,
    note: 'コマンド通信対象をモックに切り替える',
    func: setForceToUseMock,
  },
  receiveTestNotification: {
    title: titles.receiveTestNotification,
    note: 'クラウド通知のテストを受け取る。一度オンにするとオフに戻してもアプリ消去までテスト通知の対象となる。',
    func: setReceiveTestNotification,
  },
  ignoreInAppReviewCallingLocked: {
    title: titles.ignoreInAppReviewCallingLocked,
    note: 'InAppReviewのAPI呼び出しロック期間でも、ロックを無視してAPIを呼び出す。',
  },
  e2eTestMode: {
    title: titles.e2eTestMode,
    note: 'E2E Testを実行するために、一部の画面を強制的に表示する。',
  },
} satisfies Table;
