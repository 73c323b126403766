import { drawDevice } from './devices/draw.ts';
import { type Drawing, square } from './drawing.ts';
import { drawnKeys, modelColours, modelKey } from './keys.ts';

const HOME_PICTURE = 176;

const first = (): Drawing => square(40, '<circle cx="50" cy="50" r="30" fill="#889"/>', 100);

const models = Object.entries(modelColours).flatMap(([model, colours]) =>
  colours.map((colour): [string, () => Drawing] => [
    modelKey(model, colour),
    () => square(HOME_PICTURE, drawDevice(model, colour).svg),
  ]),
);

/** Drawn only when asked for: some take seconds. */
export const drawings: Record<string, () => Drawing> = {
  ...Object.fromEntries(drawnKeys.map((key) => [key, first])),
  ...Object.fromEntries(models),
};
