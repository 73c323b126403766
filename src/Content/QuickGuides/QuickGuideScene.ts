/**
 * "A" has the text above the picture; "C" adds the label of hear-through, "D" and "D2" also that of noise
 * reduction or noise cancelling. "B" has the text below the picture, "B2" also the three presets.
 * "E" lists the three ambience modes in place of a picture.
 */
export type QuickGuideLayout = 'A' | 'B' | 'B2' | 'C' | 'D' | 'D2' | 'E';

/** One page of a quick guide. */
export interface QuickGuideScene {
  header: string;
  body: string;
  /** A key of `LocalImages`; empty in layout "E". */
  image: string;
  layout_type: QuickGuideLayout;
}
