/** A user's way through the ear photos of 360 Reality Audio. */
import { screen } from '@testing-library/react-native';
import { finger } from '../finger';
import { pass, sees, tap } from '../user';

/** Countdown, five photos and the closing sound. */
export const CAPTURE_MS = 13_000;

export const cropGlass = () => screen.getByLabelText('Adjust position');

export async function dragGuide(dx: number, dy: number): Promise<void> {
  const hand = finger(cropGlass());
  await hand.down();
  await hand.move(dx, dy);
  await hand.up();
}

export async function openCamera(ear: string): Promise<void> {
  await tap(ear, 3000);
  if (sees('Take photos of your ears.')) await tap('OK');
}

/** From the entry screen until "Calibration Start" is there. The guide's place makes the photos differ. */
export async function photographBothEars(dx = 10): Promise<void> {
  await tap(/Measure Your Ear Shape/);
  for (const ear of ['Left ear', 'Right ear']) {
    await openCamera(ear);
    await tap('Begin capturing', CAPTURE_MS);
    await tap('Crop selected photo');
    await dragGuide(dx, 0);
    await tap('Crop');
    await tap('Done');
  }
}

/** Ends on the list of music apps. */
export async function measureEars(dx?: number): Promise<void> {
  await photographBothEars(dx);
  await tap('Calibration Start', 20_000);
  await tap('Next');
  await pass(2000);
}
