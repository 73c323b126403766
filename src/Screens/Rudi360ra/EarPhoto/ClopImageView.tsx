import { type ReactNode, useState } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { PageButton } from '../../../Components/Buttons/PageButton';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { messages } from '../../../Localization/messages';
import { EarSide } from '../../../Logics/Rudi360ra/EarSide';
import { white } from '../../../Logics/Theme/colors';
import type { ImageSource } from '../../../Native/facilities/Pictures';
import { phone } from '../../../Native/phone';
import { LocalImages } from '../../../Utils/LocalImages';
import { logDebug, logDebugError, logDebugYellowBox } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import { useLoadingOverlayWhile } from '../../Base/useLoadingOverlay';
import { Body, mirrored, Photo } from '../parts';
import { GUIDE_SIDE, isInside, regionOf, useCropGuide } from './cropGuide';
import { guideKeys } from './guideKeys';
import { ownGestures } from './ownGestures';
import { PhaseLayout } from './PhaseLayout';
import { deleteLater } from './postProcess';

interface Props {
  image: ImageSource;
  side: EarSide;
  /** The cropped square is shown for confirmation. */
  cropped: boolean;
  setCropped: (cropped: boolean) => void;
  onPressBack: () => void;
  onPressDone: (square: ImageSource) => void;
}

const FrameDescription = ({ icon, text }: { icon: ImageSourcePropType; text: string }) => (
  <View style={styles.description}>
    <Image source={icon} style={styles.gesture} />
    <Text style={styles.light}>{text}</Text>
  </View>
);

/** Leaves the middle to the guide. */
const Hint = () => (
  <View style={[StyleSheet.absoluteFill, styles.hint]}>
    <Text style={styles.light}>{messages.RA_41}</Text>
    <View>
      <FrameDescription icon={LocalImages.frame_move} text={messages.RA_42} />
      <View style={styles.zooms}>
        <FrameDescription icon={LocalImages.frame_zoomin} text={messages.RA_43_01} />
        <FrameDescription icon={LocalImages.frame_zoomout} text={messages.RA_43_02} />
      </View>
    </View>
  </View>
);

const ImageSampleColumn = ({ caption, children }: { caption: string; children: ReactNode }) => (
  <View style={styles.column}>
    <Body isCentered>{caption}</Body>
    {children}
  </View>
);

const Comparison = ({ uri, side }: { uri: string; side: EarSide }) => (
  <View style={styles.comparison}>
    <View style={styles.columns}>
      <ImageSampleColumn caption={messages.RA_46_01}>
        <Image
          source={LocalImages.ear_sample}
          style={[styles.square, side === EarSide.LEFT && mirrored]}
        />
      </ImageSampleColumn>
      <ImageSampleColumn caption={messages.RA_46_02}>
        <Photo uri={uri} style={styles.square} />
      </ImageSampleColumn>
    </View>
    <Body>{messages.RA_47}</Body>
  </View>
);

/** The user lays a guide over the ear, and compares what it cut out with a sample. */
export function ClopImageView({
  image,
  side,
  cropped,
  setCropped,
  onPressBack,
  onPressDone,
}: Props) {
  const wantedHeight = useAppSize().height_body - (isIOS() ? 150 : 200);
  const [height, setHeight] = useState(wantedHeight);
  const { shown, placed, isTouched, handlers, nudge } = useCropGuide();
  const [square, setSquare] = useState<ImageSource>();
  const [isCropping, setCropping] = useState(false);
  useLoadingOverlayWhile(isCropping);

  async function crop(): Promise<void> {
    setCropping(true);
    try {
      const result = await phone().pictures.crop(image.uri, regionOf(placed, image, height));
      logDebugYellowBox(`cropped image size width:${result.width}, height:${result.height}`);
      logDebug('received cropped image', result.uri);
      deleteLater(result.uri);
      setSquare(result);
      setCropped(true);
    } catch (error) {
      logDebugError(error);
    }
    setCropping(false);
  }

  if (cropped && square) {
    const comparison = <Comparison uri={square.uri} side={side} />;
    return (
      <PhaseLayout title={messages.RA_40} height={wantedHeight} picture={comparison}>
        <PageButton title={messages.OP_27} onPress={() => onPressDone(square)} />
        <LinkButton isQuiet title={messages.RA_49} onPress={() => setCropped(false)} />
      </PhaseLayout>
    );
  }

  const transform = [
    { translateX: shown.dx },
    { translateY: shown.dy },
    { scaleX: side === EarSide.LEFT ? -shown.scale : shown.scale },
    { scaleY: shown.scale },
  ];
  const preview = (
    <View
      style={styles.preview}
      onLayout={({ nativeEvent }) => setHeight(nativeEvent.layout.height)}
    >
      <Photo uri={image.uri} style={{ width: (image.width / image.height) * height, height }} />
      {!isTouched && <Hint />}
      <View
        {...handlers}
        {...guideKeys(nudge)}
        aria-label={messages.RA_42}
        style={[StyleSheet.absoluteFill, styles.glass]}
      >
        <View style={{ transform, pointerEvents: 'none' }}>
          <Image source={LocalImages.ear_crop_guide} style={styles.guide} />
        </View>
      </View>
    </View>
  );
  return (
    <PhaseLayout title={messages.RA_40} height={wantedHeight} picture={preview}>
      <PageButton
        title={messages.RA_44}
        enabled={isTouched && isInside(placed, image, height)}
        onPress={() => void crop()}
      />
      <LinkButton isQuiet title={messages.RA_45} onPress={onPressBack} />
    </PhaseLayout>
  );
}

const styles = StyleSheet.create({
  preview: { flex: 1, alignItems: 'center', overflow: 'hidden' },
  glass: {
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255, 255, 255, 0.08)',
    ...ownGestures,
  },
  guide: { width: GUIDE_SIDE, height: GUIDE_SIDE },
  hint: { justifyContent: 'space-between', padding: 16, backgroundColor: 'rgba(0, 0, 0, 0.6)' },
  description: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  zooms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', columnGap: 20 },
  gesture: { width: 30, height: 30 },
  light: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: white },
  comparison: { flex: 1, justifyContent: 'center', gap: 24, paddingHorizontal: 24 },
  columns: { flexDirection: 'row', justifyContent: 'center', gap: 24 },
  column: { width: 120, justifyContent: 'flex-end', gap: 8 },
  square: { width: 120, height: 120 },
});
