import { Image, type ImageStyle, type StyleProp } from 'react-native';
import { imageSource } from '../../Logics/DeviceUtils/imageSource';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';

interface Props {
  modelInfo: DeviceModelInfo;
  colorId?: number;
  style: StyleProp<ImageStyle>;
}

export const ModelPicture = ({ modelInfo, colorId = 0, style }: Props) => (
  <Image source={imageSource(modelInfo, colorId)} style={style} resizeMode="contain" />
);
