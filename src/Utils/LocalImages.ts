import type { ImageSourcePropType } from 'react-native';
import { pictures, screenPictures } from './LocalImages.generated';

export type LocalImageKey = keyof typeof pictures;

/** Mapped over the table, so that an editor leads from a key to its file. */
type PicturesOf<Table> = { readonly [Key in keyof Table]: ImageSourcePropType };

/**
 * Every picture that the app ships with, ready for an `Image`. A key written out gives a picture;
 * a key made at run time or read from data may have none, and then nothing is shown.
 */
export const LocalImages: PicturesOf<typeof pictures> &
  Readonly<Partial<Record<string, ImageSourcePropType>>> = pictures;

/** Pictures that belong to one screen each and that no data names. */
export const ScreenImages: PicturesOf<typeof screenPictures> = screenPictures;
