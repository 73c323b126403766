import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { showMessageDialog } from '../../../Components/Dialog/showMessageDialog';
import { messages } from '../../../Localization/messages';
import { AppScreen, showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { logDebugError } from '../../../Utils/log';
import { popTo, useNavigation } from '../../../Utils/navigation';
import { useQuickHearThroughIsOn } from '../../accessors/useQuickHearThrough';

/** Gives the function that takes the alert away, or out of the line in which it still waits. */
function showQhtAlert(onPressLink: () => void): () => void {
  const host = AppScreen.modalDialogView;
  let isWanted = true;
  let heldId: number | undefined;
  const close = () => {
    isWanted = false;
    if (heldId !== undefined) host?.dismissAndRelease(heldId).catch(logDebugError);
  };
  const pressLink = () => {
    if (!isWanted) return;
    close();
    onPressLink();
  };
  const show = async () => {
    heldId = await host?.acquireDialogId();
    if (heldId === undefined || !isWanted) return close();
    await showMessageDialog(heldId, {
      title: messages.ME_116,
      message: messages.ME_117,
      contentView: <LinkButton role="link" title={messages.ME_118} isQuiet onPress={pressLink} />,
    });
  };
  show().catch(logDebugError);
  return close;
}

/**
 * Nobody can judge an equalizer during quick hear-through: the user ends that, or leaves for the home.
 * `onLeave` saves on the way, and answers whether it could.
 */
export function useQhtAlert(onLeave?: () => Promise<boolean>): void {
  const navigation = useNavigation();
  const isOn = useQuickHearThroughIsOn();
  // A screen with something to save also asks when it comes back to the front.
  const isEditorInFront = useIsFocused() && onLeave !== undefined;
  const latestLeave = useRef(onLeave);
  latestLeave.current = onLeave;

  useEffect(() => {
    if (!isOn || !(isEditorInFront || navigation.isFocused())) return;
    return showQhtAlert(() => {
      latestLeave
        .current?.()
        .then((isSaved) => isSaved || showSettingErrorPopup(), showSettingErrorPopup);
      popTo('DeviceHome');
    });
  }, [isOn, isEditorInFront, navigation]);
}
