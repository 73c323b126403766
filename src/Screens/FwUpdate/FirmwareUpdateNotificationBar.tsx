import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { View } from 'react-native';
import { AutoScrollText } from '../../Components/AutoScrollText';
import { FunctionTextButton } from '../../Components/Buttons/FunctionTextButton';
import { Text } from '../../Components/Text';
import { type ToastHandle, ToastObject } from '../../Components/ToastObject';
import { testId } from '../../Components/testId';
import { execFwUpdateService, FwUpdateService } from '../../FwUpdate/FwUpdateService';
import { CautionAlertIconSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showLeaModeFwUpdateError } from '../../Logics/Alerts/Alerts';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { isFwUpdateCaptureMode } from '../../Logics/DeveloperSettings/DebugFlags';
import { canFwUpdate } from '../../Logics/DeviceUtils/DeviceUtils';
import { FwUpdateServiceStatusFunc } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { BackgroundTimer, sleep_promise } from '../../Utils/BackgroundTimer';
import { FwUpdateNetworkErrorEvent } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import { logDebugError } from '../../Utils/log';
import { useFwUpdateServiceStatus } from '../accessors/useFwUpdateServiceStatus';
import { useLeaMode } from '../accessors/useLeaMode';
import { useAppState } from '../Base/useAppState';
import { useIsMounted } from '../Base/useIsMounted';
import { barStyles, NotificationBar } from '../Home/NotificationBar';

const { DOWNLOADABLE, DOWNLOADING, UPDATABLE, UPDATING } = FwUpdateServiceStatus;

const BEFORE_CHECK_MS = 1000;
const BEFORE_DEMONSTRATION_MS = 3000;

/** In capture mode, each new home plays the update's dialogs once. */
function useCaptureDemonstration(): void {
  useEffect(() => {
    const device = getConnectedDevice();
    if (!device || !isFwUpdateCaptureMode()) return;
    const timer = BackgroundTimer.setTimeout(() => {
      import('../../FwUpdate/captureDemonstrations')
        .then(({ testFirmwareUpdateDialog }) => testFirmwareUpdateDialog(device))
        .catch(logDebugError);
    }, BEFORE_DEMONSTRATION_MS);
    return () => BackgroundTimer.clearTimeout(timer);
  }, []);
}

/** Runs the service for as long as the home lives, and has it check whenever the user looks at the home. */
function useFwUpdateService(): void {
  const isMounted = useIsMounted();
  const check = useCallback(() => {
    const run = async () => {
      if (isFwUpdateCaptureMode() || !(await canFwUpdate(getConnectedDevice()))) return;
      await sleep_promise(BEFORE_CHECK_MS);
      if (isMounted()) await execFwUpdateService();
    };
    run().catch(logDebugError);
  }, [isMounted]);
  useFocusEffect(check);
  useAppState({ onAppForeground: check });
  useEffect(
    () => () => {
      // Android builds the screens anew during a transfer too, and the next home finds it at work.
      if (FwUpdateServiceStatusFunc.getRef() !== UPDATING) FwUpdateService.stop();
    },
    [],
  );
}

/** Tells of a failed download, which the bar would just offer again. A check that fails was nobody's wish. */
function useDownloadFailure() {
  const toast = useRef<ToastHandle>(null);
  useFocusEffect(
    useCallback(() => {
      const onNetworkError = () => {
        if (FwUpdateServiceStatusFunc.getRef() === DOWNLOADING) toast.current?.show();
      };
      eventBus.on(FwUpdateNetworkErrorEvent, onNetworkError);
      return () => eventBus.off(FwUpdateNetworkErrorEvent, onNetworkError);
    }, []),
  );
  return toast;
}

export function FirmwareUpdateNotificationBar() {
  useFwUpdateService();
  const failure = useDownloadFailure();
  useCaptureDemonstration();
  const status = useFwUpdateServiceStatus();
  const isLeaMode = useLeaMode();
  const isUpdatable = status === UPDATABLE;
  const hasButton = isUpdatable || status === DOWNLOADABLE;

  const onPress = () => {
    if (!getConnectedDevice()) return;
    if (!isUpdatable) FwUpdateService.requestDownloadCfm().catch(logDebugError);
    else if (isLeaMode) showLeaModeFwUpdateError();
    else FwUpdateService.requestUpdateCfm().catch(logDebugError);
  };

  const offer = isUpdatable ? messages.ME_FW_51 : messages.ME_FW_01;
  const notice = hasButton ? offer : status === DOWNLOADING && messages.ME_FW_02;
  return (
    <>
      <ToastObject ref={failure} text={messages.ME_096} />
      <NotificationBar notice={notice}>
        <View style={styles.icon}>
          <CautionAlertIconSvg size={16} />
        </View>
        {hasButton ? (
          <>
            <AutoScrollText
              text={offer}
              style={styles.marquee}
              textStyle={styles.text}
              center={false}
            />
            <FunctionTextButton
              type="secondaryLowTone"
              title={isUpdatable ? messages.BU_15 : messages.BU_16}
              width={100}
              fontsize={13}
              testId={testId.fwUpdate}
              onPress={onPress}
            />
          </>
        ) : (
          <Text style={barStyles.text}>{messages.ME_FW_02}</Text>
        )}
      </NotificationBar>
    </>
  );
}

const styles = EStyleSheetWrapper.create({
  icon: { width: 32, height: 32, alignItems: 'center', justifyContent: 'center' },
  marquee: { flex: 1, marginHorizontal: 8 },
  text: { fontSize: 13, color: '$textPrimary' },
});
