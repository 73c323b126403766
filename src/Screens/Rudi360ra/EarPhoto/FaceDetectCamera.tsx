import { Suspense, useEffect, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { PageButton } from '../../../Components/Buttons/PageButton';
import { LiveText } from '../../../Components/LiveText';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { messages } from '../../../Localization/messages';
import { EarSide } from '../../../Logics/Rudi360ra/EarSide';
import { alert_01, black, white } from '../../../Logics/Theme/colors';
import type { Face } from '../../../Native/facilities/Camera';
import { phone } from '../../../Native/phone';
import { LocalImages } from '../../../Utils/LocalImages';
import { useKeepAwakeWhile } from '../../Base/useKeepAwakeWhile';
import { Body, mirrored } from '../parts';
import { checkIsFront, directionOf } from './checkIsFront';
import { PhaseLayout } from './PhaseLayout';
import type { CapturedPhoto } from './postProcess';
import { useCaptureRun } from './useCaptureRun';

interface Props {
  side: EarSide;
  setBlockBack: (isBlocked: boolean) => void;
  onSnapComplete: (photos: CapturedPhoto[]) => void;
}

const SnapButton = ({ enable, onSnap }: { enable: boolean; onSnap: () => void }) => (
  <PageButton title={messages.RA_27} enabled={enable} onPress={onSnap} />
);

const Countdown = ({ side, count }: { side: EarSide; count: number }) => (
  <View style={[StyleSheet.absoluteFill, styles.mask]}>
    <Text style={styles.light}>{messages.RA_23}</Text>
    <Text style={styles.light}>{directionOf(side)}</Text>
    <Image
      source={LocalImages.direction_guide}
      style={[styles.arrow, side === EarSide.LEFT && styles.turned]}
    />
    <LiveText isUrgent style={styles.count}>
      {String(count)}
    </LiveText>
  </View>
);

/** Guides the face into place, counts down and takes five photos while the head turns. */
export function FaceDetectCamera({ side, setBlockBack, onSnapComplete }: Props) {
  const { FaceCamera } = phone().camera;
  const { camera, stage, count, onPrepareCamera } = useCaptureRun(onSnapComplete);
  const [faces, setFaces] = useState<readonly Face[]>([]);
  const height = useAppSize().height_body - 200;
  const isSnapping = stage === 'capturing' || stage === 'processing';
  const isLeft = side === EarSide.LEFT;

  useEffect(() => setBlockBack(isSnapping), [isSnapping, setBlockBack]);
  useKeepAwakeWhile(true);

  const ear = isLeft ? 'leftEar' : 'rightEar';
  const preview = (
    <View style={styles.preview}>
      <Suspense>
        <FaceCamera ref={camera} subject={isSnapping ? ear : 'face'} onFaces={setFaces} />
      </Suspense>
      {stage === 'idle' && (
        <>
          <Image source={LocalImages.face_outline_front} style={styles.front} />
          <View style={styles.bubble}>
            <LiveText isUrgent style={styles.light}>
              {checkIsFront(faces, side)}
            </LiveText>
          </View>
        </>
      )}
      {stage === 'counting' && <Countdown side={side} count={count} />}
      {isSnapping && (
        <Image source={LocalImages.face_outline_side} style={[styles.side, isLeft && mirrored]} />
      )}
      {stage === 'processing' && <ActivityIndicator size="small" color="gray" />}
    </View>
  );

  return (
    <PhaseLayout title={stage === 'idle' ? messages.RA_20 : ''} height={height} picture={preview}>
      <View style={styles.controls}>
        {stage === 'idle' && (
          <>
            <View style={styles.notice}>
              <Image source={LocalImages.shutter_sound_alert} style={styles.noticeIcon} />
              <Text style={styles.warning}>{messages.RA_28}</Text>
            </View>
            <SnapButton enable={faces.length > 0} onSnap={onPrepareCamera} />
          </>
        )}
        {stage === 'counting' && <ActivityIndicator color="gray" />}
        {isSnapping && (
          <Body isCentered>
            {side === EarSide.LEFT ? messages.IN_SHUTTER_RIGHT : messages.IN_SHUTTER_LEFT}
          </Body>
        )}
      </View>
    </PhaseLayout>
  );
}

/** An outline so large that a head which fills it has the width that the guidance asks for. */
const outline = (scale: number) =>
  ({
    position: 'absolute',
    top: '45%',
    left: '50%',
    width: 260 * scale,
    height: 340 * scale,
    marginTop: -112 * scale,
    marginLeft: -130 * scale,
  }) as const;

const styles = StyleSheet.create({
  preview: { flex: 1, justifyContent: 'center', overflow: 'hidden', backgroundColor: black },
  front: outline(2.1),
  side: outline(1.75),
  bubble: {
    position: 'absolute',
    bottom: '10%',
    alignSelf: 'center',
    maxWidth: '88%',
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderRadius: 18,
    backgroundColor: 'rgba(0, 0, 0, 0.65)',
  },
  mask: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 24,
    backgroundColor: 'rgba(0, 0, 0, 0.6)',
  },
  light: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: white },
  arrow: { width: 64, height: 64 },
  turned: { transform: [{ rotate: '180deg' }] },
  count: { fontSize: 72, lineHeight: 80, color: white },
  // The same in every stage, so that the preview keeps its size.
  controls: { minHeight: 92, justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  notice: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6 },
  noticeIcon: { width: 20, height: 20 },
  warning: { flexShrink: 1, fontSize: 12, lineHeight: 17, color: alert_01 },
});
