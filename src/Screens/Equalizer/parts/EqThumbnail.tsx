import { EqPresetSvg } from '../../../Icons';
import type { EqParameter } from '../../../Models/EqParameter';
import { EqMode } from '../../../Models/Equalizer';
import { gainDbToValues } from '../hooks/eqUnits';
import { PeqThumbnailIcon } from '../response/PeqThumbnailIcon';

/** `gains` in slider steps. */
export function GainBars({ gains }: { gains: readonly number[] }) {
  const [band1, band2, band3, band4, band5] = gains;
  return <EqPresetSvg {...{ band1, band2, band3, band4, band5 }} />;
}

/** A setting as its editor would show it: five bars, or a curve. */
export const EqThumbnail = ({ mode, param }: { mode: EqMode; param: EqParameter }) =>
  mode === EqMode.GEQ ? (
    <GainBars gains={gainDbToValues(param.gains)} />
  ) : (
    <PeqThumbnailIcon data={param} />
  );
