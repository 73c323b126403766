import { existsSync, statSync } from 'node:fs';
import { resolve } from 'node:path';
import { sharedPictures, tableKeys } from '../../tools/pictures/keys';
import { keyedModels } from '../Content/ContentTable';
import { range } from './Converters';
import { LocalImages, ScreenImages } from './LocalImages';

// What a picture turns into under Jest: its path, seen from the folder of the test kit.
const KIT = resolve('node_modules/react-native/jest');
const fileOf = (picture: unknown) => resolve(KIT, (picture as { testUri: string }).testUri);

const files = Object.values(LocalImages).map(fileOf);

test('every key gives a picture file', () => {
  const missing = tableKeys.filter(
    (key) => !LocalImages[key] || !existsSync(fileOf(LocalImages[key])),
  );
  // The pictures of a new model or scene are made by tools/pictures/build.ts.
  expect(missing).toEqual([]);
  expect(Object.keys(LocalImages).sort()).toEqual([...tableKeys].sort());
  for (const picture of Object.values(ScreenImages)) expect(existsSync(fileOf(picture))).toBe(true);
});

test('every model has a picture in each of its colours', () => {
  const missing = keyedModels().flatMap(([key, model]) => {
    const { numOfColorOptions = 1, gfpsColors = {}, colorIds = Object.values(gfpsColors) } = model;
    // A limited colour is the last choice, and has the id -1.
    const chosen = range(numOfColorOptions).map((colour) =>
      model.hasLimitedColor && colour === numOfColorOptions - 1 ? -1 : colour,
    );
    return (model.supportColorOptions ? chosen : [0, ...colorIds])
      .map((colour) => (colour === 0 ? key : `${key}_${colour}`))
      .filter((picture) => !LocalImages[picture]);
  });
  expect(missing).toEqual([]);
});

test('only the guides that reuse a key picture share a file', () => {
  expect(new Set(files).size).toBe(files.length - Object.keys(sharedPictures).length);
  expect(LocalImages.lun6_guide_rch_dark).toBe(LocalImages.keyAssign_LUN6_R_dark);
});

// Resource names on Android keep only small letters, digits and underscores.
test('no two pictures have the same name as Android resources', () => {
  const names = new Set(files);
  const resources = [...names].map((name) => name.toLowerCase().replace(/[^a-z0-9_]/g, ''));
  expect(new Set(resources).size).toBe(names.size);
});

test('unknown and empty keys give nothing', () => {
  const keys: string[] = ['', 'voice_recognition', 'NKP_NEK2_2'];
  expect(keys.map((key) => LocalImages[key])).toEqual([undefined, undefined, undefined]);
});

test('all pictures together stay small', () => {
  const bytes = [...new Set(files)].reduce((sum, file) => sum + statSync(file).size, 0);
  expect(bytes).toBeLessThan(4_000_000);
});
