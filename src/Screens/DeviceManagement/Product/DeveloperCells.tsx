import { messages } from '../../../Localization/messages';
import {
  checkActiveDebugSettings,
  isActiveFileFwUpdate,
  isEnabledGfpsColorSetting,
  isEnabledLimitedFeatures,
} from '../../../Logics/DeveloperSettings/DebugFlags';
import { gfpsKeyData } from '../../../Models/gfpsKeyData';
import { isAndroid } from '../../../Utils/Platform';
import { useBudsInfo } from '../../accessors/useBudsInfo';
import { InfoRow } from './InfoRow';
import type { CellProps } from './productCells';

/** What only developers see; their texts are the same in every language. */
export function DeveloperCells({ device, open }: CellProps) {
  const { primaryBud } = useBudsInfo();
  const hasFastPairRows = gfpsKeyData.some((entry) => entry.device === device?.modelType);
  return (
    <>
      {isActiveFileFwUpdate() && (
        <InfoRow name={messages.ME_024} onPress={() => open('FileFwUpdate')} />
      )}
      {hasFastPairRows && isEnabledGfpsColorSetting() && isAndroid() && (
        <InfoRow name="GFPSカラー設定" onPress={() => open('GfpsColorSetting')} />
      )}
      {device?.modelInfo.isTw && checkActiveDebugSettings() && (
        <InfoRow name="プライマリーチャンネル" value={primaryBud} />
      )}
      {(device?.modelInfo.forceCommandTest || isEnabledLimitedFeatures()) && (
        <InfoRow name="コマンド送信モード画面へ遷移" onPress={() => open('SendNkCommand')} />
      )}
    </>
  );
}
