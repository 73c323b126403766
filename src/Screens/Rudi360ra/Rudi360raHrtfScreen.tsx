import { useState } from 'react';
import { View } from 'react-native';
import { PageButton } from '../../Components/Buttons/PageButton';
import { PressableOpacity } from '../../Components/Buttons/PressableOpacity';
import { ScrollPage } from '../../Components/ScrollPage';
import { IosCameraSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { removeListedImageCache } from '../../Logics/ImageCache/ImageCache';
import { requestCameraPermission } from '../../Logics/Permissions/Permissions';
import { EarSide } from '../../Logics/Rudi360ra/EarSide';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { sleep_promise } from '../../Utils/BackgroundTimer';
import { logDebugError, logDebugYellowBox } from '../../Utils/log';
import { goBack, goBackSafe, navigate, pushSafe, useNavigation } from '../../Utils/navigation';
import { isAndroid } from '../../Utils/Platform';
import { Page } from '../Base/Page';
import { useHeaderBack } from '../Base/useHeaderBack';
import { useLoadingOverlay } from '../Base/useLoadingOverlay';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { HrtfCalibrationDialog } from './HrtfCalibrationDialog';
import { use360raHrtf } from './hooks/use360raHrtf';
import { use360raImage } from './hooks/use360raImage';
import { afterDiscardQuestion, Body, Footer, Heading, Photo, TITLE } from './parts';

const pathOf = (uri: string) => (isAndroid() ? uri.slice('file://'.length) : uri);

const EarTile = ({ label, uri, onPress }: { label: string; uri: string; onPress: () => void }) => (
  <View style={styles.ear}>
    <Body isCentered>{label}</Body>
    <PressableOpacity aria-label={label} style={styles.tile} onPress={onPress}>
      {uri ? <Photo uri={uri} style={styles.photo} /> : <IosCameraSvg iconSize={40} color="#666" />}
    </PressableOpacity>
  </View>
);

/** Collects a photo of each ear, and has the service calculate the profile from them. */
export function Rudi360raHrtfScreen() {
  const navigation = useNavigation();
  const { isDeviceGuide } = useScreenParams('Rudi360raHrtf');
  const { leftEar, rightEar, setEarImage } = use360raImage();
  const { isInProgress, startProcess, cancel } = use360raHrtf();
  const showLoading = useLoadingOverlay();
  const [isDialogShown, setDialogShown] = useState(false);
  const [isFailed, setFailed] = useState(false);
  const hasNoPhoto = !leftEar && !rightEar;
  const hasBoth = leftEar !== '' && rightEar !== '';

  function leave(): void {
    if (hasNoPhoto) goBackSafe(navigation);
    else afterDiscardQuestion(() => goBackSafe(navigation));
  }
  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: leave } });
  useHeaderBack(leave);

  async function openCamera(side: EarSide): Promise<void> {
    const isGranted = await requestCameraPermission();
    showLoading(true);
    await sleep_promise(1000);
    showLoading(false);
    logDebugYellowBox(`onPressWakeCamera:${isGranted}`);
    if (!isGranted) return;
    pushSafe(navigation, 'Rudi360raCamera', {
      side,
      setEar: setEarImage,
      needToShowGuidePopup: hasNoPhoto,
    });
  }
  const takePhotoOf = (side: EarSide) => () => void openCamera(side).catch(logDebugError);

  function start(): void {
    setFailed(false);
    setDialogShown(true);
    startProcess(pathOf(leftEar), pathOf(rightEar)).catch(() => setFailed(true));
  }

  function onPressButton(): void {
    setDialogShown(false);
    if (isFailed) return;
    if (isInProgress) cancel();
    else if (navigation.isFocused()) {
      removeListedImageCache().catch(logDebugError);
      goBack();
      navigate('Rudi360raServiceList', { isDeviceGuide });
    }
  }

  return (
    <Page title={TITLE}>
      <ScrollPage>
        <View style={styles.contents}>
          <Heading>{messages.RA_11}</Heading>
          <Body isCentered>{hasBoth ? messages.RA_50 : messages.RA_13}</Body>
          <View style={styles.ears}>
            <EarTile label={messages.RA_14_01} uri={leftEar} onPress={takePhotoOf(EarSide.LEFT)} />
            <EarTile
              label={messages.RA_14_02}
              uri={rightEar}
              onPress={takePhotoOf(EarSide.RIGHT)}
            />
          </View>
          <Body isCentered={hasBoth}>{hasBoth ? messages.RA_51 : messages.RA_15}</Body>
          {!hasBoth && (
            <Body>{[messages.RA_16_01, messages.RA_16_02, messages.RA_16_03].join('\n')}</Body>
          )}
        </View>
      </ScrollPage>
      {hasBoth && (
        <Footer>
          <PageButton title={messages.CALIBRATION_START} onPress={start} />
        </Footer>
      )}
      <HrtfCalibrationDialog
        visible={isDialogShown}
        isInProgress={isInProgress}
        isFailed={isFailed}
        onPressButton={onPressButton}
      />
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  contents: { gap: 12, padding: 24 },
  ears: { flexDirection: 'row', justifyContent: 'center', gap: 24, marginVertical: 16 },
  ear: { width: 120, justifyContent: 'flex-end', gap: 8 },
  tile: {
    width: 120,
    height: 120,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: '$componentSecondary',
    backgroundColor: '$backgroundSecondary',
  },
  photo: { width: 118, height: 118 },
});
