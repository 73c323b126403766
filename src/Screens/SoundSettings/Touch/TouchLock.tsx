import { useState } from 'react';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { Section, SwitchRow } from '../../../Components/settingRows';
import { joinSentences } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { OperationLockFunc } from '../../../Logics/DeviceSettings/OperationLock/OperationLockFunc';
import { getDeviceKeyTypes } from '../../../Logics/DeviceUtils/DeviceUtils';
import { useOperationLock } from '../../accessors/useOperationLock';
import { useShowDeviceLoading } from '../../accessors/useShowDeviceLoading';
import { UnlockGuide, unlockText } from './UnlockGuide';

/** A locked device ignores its sensors after each start, so the user is shown how to unlock it. */
export function TouchLock({ isEnable }: { isEnable: boolean }) {
  useShowDeviceLoading();
  const [showsGuide, setShowsGuide] = useState(false);
  const device = getConnectedDevice();
  const hasButton = getDeviceKeyTypes(device).length === 2;
  const earbud = device?.modelInfo.ownScreens.unlockGuide;
  const setLock = (isLocked: boolean) =>
    OperationLockFunc.mutate(isLocked).then(() => setShowsGuide(isLocked), showSettingErrorPopup);

  return (
    <Section isDimmed={!isEnable}>
      <SwitchRow
        title={messages.TOUCH_LOCK_TITLE}
        note={joinSentences(messages.TOUCH_LOCK_LIST_NOTE, unlockText(hasButton))}
        isOn={useOperationLock()}
        onChange={setLock}
        disable={!isEnable}
      />
      <StyledDialog
        visible={showsGuide}
        title=""
        message={messages.TOUC_LOCK_DIALOG_MESSAGE}
        contents={earbud && <UnlockGuide earbud={earbud} byButton={hasButton} />}
        button={[{ title: messages.OK, type: 'positive', onPress: () => setShowsGuide(false) }]}
      />
    </Section>
  );
}
