import { useState } from 'react';
import { Image, View } from 'react-native';
import { LinkButton } from '../../../Components/Buttons/LinkButton';
import { PageButton } from '../../../Components/Buttons/PageButton';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { useAppSize } from '../../../Components/useAppSize';
import { messages } from '../../../Localization/messages';
import { EarSide } from '../../../Logics/Rudi360ra/EarSide';
import { transparent } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import type { ImageSource } from '../../../Native/facilities/Pictures';
import { LocalImages } from '../../../Utils/LocalImages';
import { mirrored, Photo } from '../parts';
import { PhaseLayout } from './PhaseLayout';
import type { CapturedPhoto } from './postProcess';

interface Props {
  imageDataArray: readonly CapturedPhoto[];
  side: EarSide;
  selectImage: (image: ImageSource) => void;
  onPressBack: () => void;
}

export function SelectSnapView({ imageDataArray, side, selectImage, onPressBack }: Props) {
  const [shown, setShown] = useState(imageDataArray[0]);
  const { height_body } = useAppSize();
  if (!shown) return null;
  const { path: uri, width, height } = shown;

  return (
    <PhaseLayout
      title={messages.RA_30}
      height={height_body - 330}
      picture={<Photo uri={uri} style={styles.fill} />}
    >
      <View role="radiogroup" aria-label={messages.RA_46_02} style={styles.strip}>
        {imageDataArray.map((photo, place) => (
          <PressableOpacity
            key={photo.path}
            role="radio"
            aria-label={`${messages.RA_46_02} ${place + 1}`}
            aria-checked={photo === shown}
            style={[styles.thumbnail, photo === shown && styles.chosen]}
            onPress={() => setShown(photo)}
          >
            <Photo uri={photo.path} style={styles.fill} />
          </PressableOpacity>
        ))}
      </View>
      <View style={styles.hint}>
        <Text style={styles.hintText}>{messages.RA_31}</Text>
        <Image
          source={LocalImages.ear_sample}
          style={[styles.sample, side === EarSide.LEFT && mirrored]}
        />
      </View>
      <PageButton title={messages.RA_32} onPress={() => selectImage({ uri, width, height })} />
      <LinkButton isQuiet title={messages.RA_33} onPress={onPressBack} />
    </PhaseLayout>
  );
}

const styles = EStyleSheetWrapper.create({
  fill: { width: '100%', height: '100%' },
  strip: { flexDirection: 'row', justifyContent: 'center', gap: 2 },
  thumbnail: { width: 60, height: 60, borderWidth: 2, borderColor: transparent },
  chosen: { borderColor: '$textPrimary' },
  hint: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginVertical: 12,
    marginHorizontal: 20,
    padding: 8,
    paddingLeft: 12,
    borderWidth: 1,
    borderRadius: 5,
    borderColor: '$surfaceSecondary',
  },
  hintText: { flex: 1, fontSize: 13, lineHeight: 18, color: '$textPrimary' },
  sample: { width: 50, height: 50 },
});
