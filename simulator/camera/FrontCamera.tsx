import { useEffect, useImperativeHandle, useRef, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { FACE_INTERVAL_MS, type FaceCameraProps } from '../../src/Native/facilities/Camera';
import type { PhoneCore } from '../phone/PhoneCore';
import { type Studio, takePhoto } from './darkroom';
import { type Pose, scene } from './head';

/** The person is in profile for the last of five photos. */
const DEGREES_PER_MS = 0.021;
const FRAME_MS = 60;

/** The person stands as `face` says, and turns the ear that is asked for to the camera. */
function poseOf({ state }: PhoneCore, subject: FaceCameraProps['subject'], ms: number) {
  if (!state.face) return undefined;
  const { width, yaw, roll } = state.face;
  const sign = state.os === 'ios' ? 1 : -1;
  const pose: Pose = { width, turn: sign * yaw, tilt: sign * roll };
  if (subject === 'face') return pose;
  const turned = Math.min(90, ms * DEGREES_PER_MS);
  const profile = subject === 'leftEar' ? 90 : -90;
  return { ...pose, turn: pose.turn + ((profile - pose.turn) * turned) / 90 };
}

export default function FrontCamera({
  studio,
  ref,
  subject,
  onFaces,
}: FaceCameraProps & { studio: Studio }) {
  const { phone } = studio;
  useSyncExternalStore(
    (changed) => phone.onChange(changed).remove,
    () => phone.state.face,
  );
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [turningMs, setTurningMs] = useState(0);
  const latest = useRef(onFaces);
  latest.current = onFaces;

  useEffect(() => {
    const { clock, state } = phone;
    const since = clock.now();
    const report = () => {
      const { face } = state;
      if (phone.port.app.state !== 'active') return;
      latest.current(
        face ? [{ bounds: { width: face.width }, yawAngle: face.yaw, rollAngle: face.roll }] : [],
      );
    };
    setTurningMs(0);
    const timer =
      subject === 'face'
        ? clock.setInterval(report, FACE_INTERVAL_MS)
        : clock.setInterval(() => setTurningMs(clock.now() - since), FRAME_MS);
    return () => clock.clearInterval(timer);
  }, [phone, subject]);

  const pose = poseOf(phone, subject, turningMs);
  useImperativeHandle(ref, () => ({
    async takePhoto() {
      const { uri, width, height } = await takePhoto(studio, pose);
      if (phone.os === 'ios') studio.soundShutter();
      const path = uri.slice('file://'.length);
      return { path, width, height, orientation: 'up', isMirrored: false };
    },
  }));

  return (
    <View
      style={StyleSheet.absoluteFill}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      <Svg width={size.width} height={size.height}>
        {scene(size, pose).map(({ d, color, line }, layer) => (
          <Path
            // biome-ignore lint/suspicious/noArrayIndexKey: a shape is nothing but its layer
            key={layer}
            d={d}
            fill={line ? 'none' : color}
            stroke={line ? color : 'none'}
            strokeWidth={line}
            strokeLinecap="round"
            strokeLinejoin="round"
          />
        ))}
      </Svg>
    </View>
  );
}
