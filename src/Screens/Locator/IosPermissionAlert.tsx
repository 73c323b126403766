import { useState } from 'react';
import { StyledDialog } from '../../Components/Dialog/StyledDialog';
import { Divider } from '../../Components/Divider';
import { NoticeRow } from '../../Components/notices';
import { testId } from '../../Components/testId';
import { CautionAlertIconSvg, CheckCircleoSvg, IosHelpCircleSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { logDebugError } from '../../Utils/log';
import { openIosAppSetting } from '../../Utils/Platform';

interface Props {
  needRequestAlways: boolean;
  isTestVisibleDialog?: boolean | undefined;
}

/** Tells whether the locator also works while the app is not in use. */
export function IosPermissionAlert({ needRequestAlways, isTestVisibleDialog = false }: Props) {
  const [isVisible, setVisible] = useState(isTestVisibleDialog);
  // The dialog has no other way out, so it closes also when the settings do not open.
  const openSettings = () => {
    openIosAppSetting()
      .finally(() => setVisible(false))
      .catch(logDebugError);
  };
  return (
    <>
      {needRequestAlways ? (
        <NoticeRow
          icon={<CautionAlertIconSvg size={16} />}
          text={messages.LOCATOR_ALERT}
          sign={<IosHelpCircleSvg iconSize={22} />}
          onPress={() => setVisible(true)}
          testId={testId.locatorSettingAlertIos}
        />
      ) : (
        <NoticeRow
          icon={<CheckCircleoSvg iconSize={16} />}
          text={messages.LOCATOR_NOTICE}
          testId={testId.locatorSettingNoticeIos}
        />
      )}
      <Divider />
      <StyledDialog
        visible={isVisible}
        title={messages.ME_122}
        message={messages.ME_179}
        button={[{ title: messages.BU_11, type: 'positive', onPress: openSettings }]}
        testId={testId.locatorSettingAlertDialogIos}
      />
    </>
  );
}
