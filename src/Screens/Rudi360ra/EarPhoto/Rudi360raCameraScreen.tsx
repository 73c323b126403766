import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { messages } from '../../../Localization/messages';
import { getThemeAsset } from '../../../Logics/Theme/Theme';
import type { ImageSource } from '../../../Native/facilities/Pictures';
import { goBackSafe, useNavigation } from '../../../Utils/navigation';
import { Page } from '../../Base/Page';
import { useHeaderBack } from '../../Base/useHeaderBack';
import { useScreenBase } from '../../Base/useScreenBase';
import { useScreenParams } from '../../Base/useScreenParams';
import { afterDiscardQuestion, Body, TITLE } from '../parts';
import { ClopImageView } from './ClopImageView';
import { FaceDetectCamera } from './FaceDetectCamera';
import type { CapturedPhoto } from './postProcess';
import { SelectSnapView } from './SelectSnapView';

type Phase =
  | { name: 'Camera' }
  | { name: 'Select'; photos: CapturedPhoto[] }
  | { name: 'Crop'; photos: CapturedPhoto[]; picked: ImageSource };

const CameraDescriptionDialog = (props: { visible: boolean; dismissDialog: () => void }) => (
  <StyledDialog
    visible={props.visible}
    title={messages.RA_11}
    contents={
      <View style={styles.guide}>
        <Body isCentered>{messages.RA_108}</Body>
        <Image
          source={getThemeAsset('camera_description')}
          resizeMode="contain"
          style={styles.picture}
        />
        <Body>{messages.RA_109}</Body>
      </View>
    }
    button={[{ title: messages.OK, type: 'positive', onPress: props.dismissDialog }]}
  />
);

/** One ear: five photos are taken, one is picked, and the ear is cut out of it for the opener. */
export function Rudi360raCameraScreen() {
  const navigation = useNavigation();
  const { side, setEar, needToShowGuidePopup } = useScreenParams('Rudi360raCamera');
  const [phase, setPhase] = useState<Phase>({ name: 'Camera' });
  const [isBackBlocked, setBlockBack] = useState(false);
  const [cropped, setCropped] = useState(false);
  const [isGuideShown, setGuideShown] = useState(false);

  function stepBack(): void {
    if (isBackBlocked) return;
    if (phase.name === 'Camera') goBackSafe(navigation);
    else if (cropped) setCropped(false);
    else {
      const { name, photos } = phase;
      afterDiscardQuestion(() =>
        setPhase(name === 'Crop' ? { name: 'Select', photos } : { name: 'Camera' }),
      );
    }
  }
  useScreenBase({ backButtonOption: { action: 'CUSTOM', customActionFunc: stepBack } });
  useHeaderBack(isBackBlocked ? undefined : stepBack);
  useFocusEffect(useCallback(() => setGuideShown(needToShowGuidePopup), [needToShowGuidePopup]));

  function onSnapComplete(photos: CapturedPhoto[]): void {
    setPhase({ name: 'Select', photos });
    setBlockBack(false);
  }

  function handBack({ uri }: ImageSource): void {
    if (!navigation.isFocused()) return;
    setEar(side, uri);
    goBackSafe(navigation);
  }

  return (
    <Page title={TITLE}>
      {phase.name === 'Camera' && (
        <FaceDetectCamera side={side} setBlockBack={setBlockBack} onSnapComplete={onSnapComplete} />
      )}
      {phase.name === 'Select' && (
        <SelectSnapView
          imageDataArray={phase.photos}
          side={side}
          selectImage={(picked) => setPhase({ name: 'Crop', photos: phase.photos, picked })}
          onPressBack={stepBack}
        />
      )}
      {phase.name === 'Crop' && (
        <ClopImageView
          image={phase.picked}
          side={side}
          cropped={cropped}
          setCropped={setCropped}
          onPressBack={stepBack}
          onPressDone={handBack}
        />
      )}
      <CameraDescriptionDialog visible={isGuideShown} dismissDialog={() => setGuideShown(false)} />
    </Page>
  );
}

const styles = StyleSheet.create({
  guide: { alignSelf: 'stretch', gap: 16, marginBottom: 20 },
  picture: { width: '100%', height: 100 },
});
