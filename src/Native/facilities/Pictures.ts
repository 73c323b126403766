import type { ComponentRef } from 'react';
import type { View } from 'react-native';

/** Picture files, by URI. */
export interface Pictures {
  /** Lets the user choose one of their photos, which needs no permission. Null when they cancel. */
  pick(): Promise<string | null>;
  /** The texts of the QR codes in a picture; rejects for a file that is none. */
  readCodes(uri: string): Promise<string[]>;
  /** A JPEG in the cache. Android can only capture a view that is not `collapsable`. */
  capture(view: ComponentRef<typeof View>): Promise<string>;
}

export interface SharedFile {
  url: string;
  /** Such as "image/jpeg". */
  type: string;
  title: string;
}
