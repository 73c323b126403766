import { Image } from 'react-native';
import type { EasyEqPreset } from '../../../Models/Equalizer';
import { LocalImages } from '../../../Utils/LocalImages';

/** Nothing for a model whose presets have no pictures. */
export const PresetPicture = ({ preset, size = 60 }: { preset: EasyEqPreset; size?: number }) =>
  preset.image ? (
    <Image
      aria-hidden
      source={LocalImages[preset.image]}
      resizeMode="contain"
      style={{ width: size, height: size, borderRadius: Math.min(size / 8, 16) }}
    />
  ) : null;
