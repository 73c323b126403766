import type { ComponentRef, ComponentType } from 'react';
import type { ImageStyle, StyleProp, View } from 'react-native';

/** In pixels. */
export interface Size {
  width: number;
  height: number;
}

export interface Region extends Size {
  x: number;
  y: number;
}

export interface ImageSource extends Size {
  uri: string;
}

export interface PictureProps {
  uri: string;
  style: StyleProp<ImageStyle>;
}

/** Picture files, by URI. */
export interface Pictures {
  /** Lets the user choose one of their photos, which needs no permission. Null when they cancel. */
  pick(): Promise<string | null>;
  /** The texts of the QR codes in a picture; rejects for a file that is none. */
  readCodes(uri: string): Promise<string[]>;
  /** A JPEG in the cache. Android can only capture a view that is not `collapsable`. */
  capture(view: ComponentRef<typeof View>): Promise<string>;
  /** An upright PNG in the cache, fitted into the box. */
  resize(uri: string, box: Size): Promise<ImageSource>;
  /** A PNG in the cache; the region is rounded to whole pixels inside the picture. */
  crop(uri: string, region: Region): Promise<ImageSource>;
  /** Shows a file or a picture from the internet, fitted whole into its place. */
  Picture: ComponentType<PictureProps>;
}

export interface SharedFile {
  url: string;
  /** Such as "image/jpeg". */
  type: string;
  title: string;
}
