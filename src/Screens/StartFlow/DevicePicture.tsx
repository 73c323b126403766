import type { ImageStyle, StyleProp } from 'react-native';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { DeviceColor } from '../../Logics/DeviceSettings/DeviceColor/DeviceColor';
import { ModelPicture } from './ModelPicture';

interface Props {
  device: NkDevice;
  style: StyleProp<ImageStyle>;
}

/** A device in its own colour, as far as the app has learnt that. */
export const DevicePicture = ({ device: { deviceId, modelInfo }, style }: Props) => (
  <ModelPicture modelInfo={modelInfo} colorId={DeviceColor.getColorId(deviceId)} style={style} />
);
