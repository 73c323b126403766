import type { ReactElement } from 'react';
import {
  Image,
  type ImageResizeMode,
  type ImageSourcePropType,
  type StyleProp,
  type ViewStyle,
} from 'react-native';
import { isImageSourcePropType } from '../../Utils/Converters';
import { LocalImages } from '../../Utils/LocalImages';
import { TouchArea } from '../TouchArea';
import { PressableOpacity } from './PressableOpacity';

interface Props {
  /** Key of a picture that the app ships with. */
  image?: string;
  /** In place of `image`: a picture, or a ready drawing. */
  imageSource?: ImageSourcePropType | ReactElement | undefined;
  width?: number;
  height?: number;
  resizeMode?: ImageResizeMode;
  style?: StyleProp<ViewStyle>;
  onPress?: () => void;
  disabled?: boolean;
  testId?: string;
  /** What a screen reader says in place of the picture. */
  'aria-label'?: string;
}

export function ImageButton({
  image = '',
  imageSource = LocalImages[image],
  width,
  height,
  resizeMode,
  style,
  testId,
  ...props
}: Props) {
  return (
    <PressableOpacity {...props} aria-disabled={props.disabled} testID={testId} style={style}>
      <TouchArea width={width} height={height} />
      {isImageSourcePropType(imageSource) ? (
        <Image source={imageSource} resizeMode={resizeMode} style={{ width, height }} />
      ) : (
        imageSource
      )}
    </PressableOpacity>
  );
}
