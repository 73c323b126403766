import { useEffect, useState } from 'react';
import { ActivityIndicator, Image, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { FwUpdateSelectButton } from '../../Components/Buttons/FwUpdateSelectButton';
import { LiveText } from '../../Components/LiveText';
import { Text } from '../../Components/Text';
import { bullet, lines } from '../../FwUpdate/dialogs/updateMessages';
import { execFwUpdateService, FwUpdateService } from '../../FwUpdate/FwUpdateService';
import { messages } from '../../Localization/messages';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../Logics/ConnectionManager/ConnectionManagerFunc';
import { FwUpdateServiceStatusFunc } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../../Logics/FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { black, white } from '../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { FwUpdateNetworkErrorEvent, SemiBoldFontWeight } from '../../Utils/Constants';
import { eventBus } from '../../Utils/events';
import { LocalImages } from '../../Utils/LocalImages';
import { logDebug, logDebugError } from '../../Utils/log';
import { useFwUpdateServiceStatus } from '../accessors/useFwUpdateServiceStatus';
import { useScreenBase } from '../Base/useScreenBase';

const { IDLE, VERSION_CHECKING, DOWNLOADABLE, DOWNLOADING, UPDATABLE, UPDATING } =
  FwUpdateServiceStatus;

/** One press leads as far as the user and the network let it. */
async function update(): Promise<void> {
  const status = FwUpdateServiceStatusFunc.getRef;
  logDebug(`ForceUpdateScreen: ${FwUpdateServiceStatus[status()]}`);
  if (status() === IDLE) await FwUpdateService.requestVersionCheck();
  if (status() === DOWNLOADABLE) await FwUpdateService.requestDownloadCfm();
  if (status() === UPDATABLE) await FwUpdateService.requestUpdateCfm();
}

const NetworkErrorNote = () => (
  <View style={styles.note}>
    <Image source={LocalImages.firmware_available} resizeMode="contain" style={styles.sign} />
    <LiveText role="alert" style={styles.noteText}>
      {lines(bullet(messages.ME_097), bullet(messages.ME_098))}
    </LiveText>
  </View>
);

/** Stands in place of the home for a device whose firmware is too old for the app. */
export function ForceUpdateScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  const { top, bottom } = useSafeAreaInsets();
  const isBusy = [VERSION_CHECKING, DOWNLOADING, UPDATING].includes(useFwUpdateServiceStatus());
  const [hasNetworkError, setNetworkError] = useState(false);

  useEffect(() => {
    const onNetworkError = () => setNetworkError(true);
    eventBus.on(FwUpdateNetworkErrorEvent, onNetworkError);
    logDebug('execFwUpdateService');
    if (getConnectedDevice()) execFwUpdateService().catch(logDebugError);
    return () => eventBus.off(FwUpdateNetworkErrorEvent, onNetworkError);
  }, []);

  const onUpdate = () => {
    if (!getConnectedDevice() || !FwUpdateService.isRunning()) return;
    setNetworkError(false);
    update().catch(logDebugError);
  };

  return (
    <View style={[styles.screen, { paddingTop: top + 80, paddingBottom: bottom + 50 }]}>
      <Text role="heading" style={styles.title}>
        {messages.ME_FW_41}
      </Text>
      <View style={styles.middle}>
        {isBusy && <ActivityIndicator size="large" color="gray" />}
        {!isBusy && hasNetworkError && <NetworkErrorNote />}
      </View>
      <FwUpdateSelectButton
        type="positive"
        height={40}
        title={messages.BU_15}
        enabled={!isBusy}
        bodyStyle={styles.update}
        onPress={onUpdate}
      />
      <FwUpdateSelectButton
        type="negative"
        height={40}
        title={messages.BU_08}
        noNeedMarginBottom
        onPress={() => void ConnectionManagerFunc.disconnect().catch(logDebugError)}
      />
    </View>
  );
}

const styles = EStyleSheetWrapper.create({
  screen: { flex: 1, alignItems: 'center', paddingHorizontal: 30, backgroundColor: white },
  title: {
    fontSize: 22,
    lineHeight: 30,
    fontWeight: SemiBoldFontWeight,
    textAlign: 'center',
    color: black,
  },
  middle: { flex: 1, justifyContent: 'center' },
  note: { alignItems: 'center', gap: 16 },
  sign: { width: 44, height: 44 },
  noteText: { fontSize: 15, lineHeight: 22, color: black },
  update: { marginBottom: 20 },
});
