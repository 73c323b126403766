import { phone, wait } from '../../../simulator/testing/phone';
import { addImageCachePath, removeListedImageCache } from './ImageCache';

const KEY = 'imageCacheKey';
const cache = 'file:///data/norvek/cache/';
const listed = () => JSON.parse(phone.storage.get(KEY) ?? 'null');
const { files, faults } = phone.facilities;

async function done(...changes: Array<Promise<void>>) {
  await wait(100);
  await Promise.all(changes);
}

test('photos taken in quick succession are all deleted at the next start', async () => {
  phone.storage.set(KEY, 'damaged');
  const names = ['left.jpg', 'right.jpg', 'crop.jpg'];
  for (const name of names) files.add(cache + name);
  await done(...names.map((name) => addImageCachePath(cache + name)), addImageCachePath(''));
  expect(listed()).toEqual(names.map((name) => cache + name));

  faults.files = true;
  await done(removeListedImageCache());
  expect(listed()).toHaveLength(3);
  faults.files = false;
  await done(removeListedImageCache());
  expect([listed(), files.uris()]).toEqual([[], []]);
});

test("only the app's own files are deleted, and missing ones are forgotten", async () => {
  const outside = [
    'file:///sdcard/holiday.jpg',
    `${cache}../../holiday.jpg`,
    `${cache}%2e%2e/a.jpg`,
  ];
  const own = '/data/norvek/cache/ear.jpg';
  for (const path of [...outside, `file://${own}`]) files.add(path);
  phone.storage.set(KEY, JSON.stringify([...outside, own, `${cache}gone.jpg`]));
  await done(removeListedImageCache());
  expect(files.uris()).toEqual(outside);
  expect(listed()).toEqual([]);
});

test('photos are found again after an update of the app on an iPhone', async () => {
  const cacheOf = (id: string) =>
    `file:///var/mobile/Containers/Data/Application/${id}/Library/Caches/`;
  jest.replaceProperty(phone.port.files, 'cache', cacheOf('NEW-1'));
  files.add(`${cacheOf('NEW-1')}left.png`);
  phone.storage.set(KEY, JSON.stringify([`${cacheOf('OLD-1')}left.png`]));
  await done(removeListedImageCache());
  expect(files.uris()).not.toContain(`${cacheOf('NEW-1')}left.png`);
});
