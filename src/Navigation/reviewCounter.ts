import { incrementAppReviewCounter } from '../Logics/AppReview/AppReview';

/** Moves between screens that show the app in real use, each worth a point; one move can match several. */
const countedMoves: ReadonlyArray<(from: string, to: string) => boolean> = [
  // Back from one of the settings, not on the way in.
  (from, to) => to === 'Customize' && from !== 'DeviceHome',
  (from, to) => from === 'DeviceHome' && to === 'EqualizerPreset',
  (from) => from === 'EqualizerCustomize',
];

export function countForReview(from: string, to: string): void {
  for (const counts of countedMoves) if (counts(from, to)) incrementAppReviewCounter();
}
