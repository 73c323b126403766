import { useAppSize } from '../../../Components/useAppSize';

const CANVAS_MARGIN = 20;
export const Y_LABEL_WIDTH = 32;
export const X_LABEL_HEIGHT = 20;
/** Factor on the sizes of a graph or of sliders in a dialog. */
export const ON_DIALOG_SCALE = 0.8;

/** Below that the gains are too close together for a finger. */
const LOWEST_PLOT = 130;

export interface PlotSize {
  width: number;
  height: number;
}

/** The drawing area of the response graph, without its labels. */
export function useGraphSize(onDialog = false): PlotSize {
  const { width, height_body } = useAppSize();
  const scale = onDialog ? ON_DIALOG_SCALE : 1;
  return {
    width: (width - CANVAS_MARGIN - Y_LABEL_WIDTH) * scale,
    height: Math.max(LOWEST_PLOT, height_body / 3 - X_LABEL_HEIGHT) * scale,
  };
}
