import type { ReactElement } from 'react';
import type { ImageSourcePropType } from 'react-native';
import { BoltIconSvg, MorgrimIconSvg, PikkoIconSvg, RangerIconSvg } from '../../Icons/emblems';
import { LocalImages } from '../../Utils/LocalImages';
import { findTheme } from './themes';

interface ThemeAsset<T> {
  /** By theme name, or "light" and "dark" for all themes of a family. */
  data: Partial<Record<string, T>>;
}
type Picture = ThemeAsset<ImageSourcePropType>;

const lightAndDark = (light: ImageSourcePropType, dark: ImageSourcePropType): Picture => ({
  data: { light, dark },
});

export type PictureName =
  | 'music_play'
  | 'music_pause'
  | 'music_backward'
  | 'music_forward'
  | 'volume_icon'
  | 'soundscape_play'
  | 'multipoint_description'
  | 'eq_type_geq'
  | 'eq_type_peq'
  | 'rudi_360ra_logo'
  | 'camera_description'
  | 'lun7_gx_image';

/** An edition's emblem keeps the text colour of its own theme. */
const emblem = (Icon: typeof BoltIconSvg, theme: string, iconSize: number) => (
  <Icon color={findTheme(theme)?.$textPrimary} iconSize={iconSize} />
);

export const themeAssets: Record<PictureName, Picture> & {
  lun7_gx_icon: ThemeAsset<ReactElement>;
} = {
  music_play: lightAndDark(LocalImages.play_enabled, LocalImages.play_enabled_d),
  music_pause: lightAndDark(LocalImages.pause_enabled, LocalImages.pause_enabled_d),
  music_backward: lightAndDark(LocalImages.backward_enabled, LocalImages.backward_enabled_d),
  music_forward: lightAndDark(LocalImages.forward_enabled, LocalImages.forward_enabled_d),
  volume_icon: lightAndDark(LocalImages.volume_icon, LocalImages.volume_icon_d),
  soundscape_play: lightAndDark(
    LocalImages.soundscape_play_light,
    LocalImages.soundscape_play_dark,
  ),
  multipoint_description: lightAndDark(
    LocalImages.multipoint_description_light,
    LocalImages.multipoint_description_dark,
  ),
  eq_type_geq: lightAndDark(LocalImages.eq_type_geq_light, LocalImages.eq_type_geq_dark),
  eq_type_peq: lightAndDark(LocalImages.eq_type_peq_light, LocalImages.eq_type_peq_dark),
  rudi_360ra_logo: lightAndDark(
    LocalImages.rudi_360ra_logo_light,
    LocalImages.rudi_360ra_logo_dark,
  ),
  camera_description: lightAndDark(
    LocalImages.camera_description_light,
    LocalImages.camera_description_dark,
  ),
  lun7_gx_image: {
    data: {
      galaxionQ1: LocalImages.lun7_gx_modelImage_q1,
      galaxionQ2: LocalImages.lun7_gx_modelImage_q2,
      galaxionQ3: LocalImages.lun7_gx_modelImage_q3,
      galaxionQ4: LocalImages.lun7_gx_modelImage_q4,
    },
  },
  lun7_gx_icon: {
    data: {
      galaxionQ1: emblem(MorgrimIconSvg, 'galaxionQ1', 32),
      galaxionQ2: emblem(PikkoIconSvg, 'galaxionQ2', 36),
      galaxionQ3: emblem(RangerIconSvg, 'galaxionQ3', 32),
      galaxionQ4: emblem(BoltIconSvg, 'galaxionQ4', 28),
    },
  },
};
