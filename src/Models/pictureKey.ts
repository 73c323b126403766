/** A key of the built-in picture table. */
export type PictureKey = string;
