/** Where the simulated phone's photos are made and edited. */
import type { ImageSource, Region, Size } from '../../src/Native/facilities/Pictures';
import { fitInto, wholePixels } from '../../src/Native/pictureGeometry';
import { CACHE, toBytes } from '../phone/fileSystem';
import type { PhoneCore } from '../phone/PhoneCore';
import { type Pose, type Shape, scene } from './head';

/** Each gives a PNG of the size. */
export interface Darkroom {
  /** The shapes are those of a mirror, the picture is not. */
  paint(shapes: Shape[], size: Size): Promise<Uint8Array>;
  copy(picture: Uint8Array, region: Region, size: Size): Promise<Uint8Array>;
}

/** What of the phone it takes to make a photo. */
export interface Studio {
  phone: PhoneCore;
  contentOf(uri: string): Uint8Array;
  loadDarkroom(): Promise<Darkroom | undefined>;
  soundShutter(): void;
}

const PHOTO: Size = { width: 720, height: 960 };
/** Pixels of a photo for each unit of the preview. */
const DENSITY = 1.5;
const WORK_MS = 80;

const PNG_START = [0x89, ...toBytes('PNG\r\n\x1a\n'), 0, 0, 0, 13, ...toBytes('IHDR')];

function sizeOf(png: Uint8Array): Size {
  if (PNG_START.some((byte, at) => png[at] !== byte)) throw new Error('The file is no PNG');
  const header = new DataView(png.buffer, png.byteOffset + PNG_START.length);
  return { width: header.getUint32(0), height: header.getUint32(4) };
}

function described({ width, height }: Size, content: Uint8Array): Uint8Array {
  const sides = [width, height].flatMap((side) => [0, 0, side >> 8, side & 0xff]);
  return Uint8Array.from([...PNG_START, ...sides, ...content]);
}

/** Where nothing is painted, a picture is the start of a PNG and a text that says what it shows. */
const withoutPixels: Darkroom = {
  paint: async (shapes, size) => described(size, toBytes(JSON.stringify(shapes))),
  copy: async (picture, region, size) =>
    described(size, Uint8Array.from([...toBytes(JSON.stringify(region)), ...picture])),
};

/** Does one job, which is listed among the phone's calls, and puts its picture into the cache. */
async function develop(
  { phone, loadDarkroom }: Studio,
  method: 'takePhoto' | 'resize' | 'crop',
  args: unknown[],
  job: (darkroom: Darkroom) => Promise<Uint8Array>,
): Promise<ImageSource> {
  const { faults, files } = phone.facilities;
  const number = phone.calls.push({ module: 'Pictures', method, args });
  await phone.work(() => {
    if (faults[method]) throw new Error(`${method} failed`);
  }, WORK_MS);
  const png = await job((await loadDarkroom()) ?? withoutPixels);
  const uri = `${CACHE}${method}-${phone.clock.now().toFixed()}-${number}.png`;
  files.add(uri, png);
  return { uri, ...sizeOf(png) };
}

export const takePhoto = (studio: Studio, pose: Pose | undefined) =>
  develop(studio, 'takePhoto', [], (darkroom) =>
    darkroom.paint(scene(PHOTO, pose && { ...pose, width: pose.width * DENSITY }), PHOTO),
  );

export const resize = (studio: Studio, uri: string, box: Size) =>
  develop(studio, 'resize', [uri, box], (darkroom) => {
    const picture = studio.contentOf(uri);
    const size = sizeOf(picture);
    return darkroom.copy(picture, { x: 0, y: 0, ...size }, fitInto(box, size));
  });

export const crop = (studio: Studio, uri: string, wanted: Region) =>
  develop(studio, 'crop', [uri, wanted], (darkroom) => {
    const picture = studio.contentOf(uri);
    const region = wholePixels(wanted, sizeOf(picture));
    return darkroom.copy(picture, region, region);
  });
