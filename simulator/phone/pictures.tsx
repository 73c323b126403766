/** The simulated phone's camera, its photos and its share sheet. */
import { Children, isValidElement, lazy, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';
import type { Camera } from '../../src/Native/facilities/Camera';
import type { Pictures, SharedFile } from '../../src/Native/facilities/Pictures';
import type { Darkroom, Studio } from '../camera/darkroom';
import { CACHE, toBytes, toText } from './fileSystem';
import type { WebRequest } from './internet';
import type { PhoneCore } from './PhoneCore';

/** How a view becomes a picture, and a picture gives up its codes. */
export interface Optics {
  capture(view: object): Promise<Uint8Array>;
  readCodes(picture: Uint8Array): Promise<string[]>;
}

const codesAmong = (children: ReactNode): string[] =>
  Children.toArray(children).flatMap((child) => {
    if (!isValidElement<{ ecl?: string; value: string; children?: ReactNode }>(child)) return [];
    return child.props.ecl ? child.props.value : codesAmong(child.props.children);
  });

/** Where nothing is painted, a picture is the texts of its codes, one on each line. */
const withoutPixels: Optics = {
  capture: async (view: { props?: { children?: ReactNode } }) =>
    toBytes(codesAmong(view.props?.children).join('\n')),
  readCodes: async (picture) => toText(picture).split('\n').filter(Boolean),
};

export type CameraSound = 'shutter' | 'complete';

const Viewfinder = lazy(() => import('./Viewfinder'));
const FrontCamera = lazy(() => import('../camera/FrontCamera'));
const Picture = lazy(() => import('../camera/Picture'));
const darkroom = () => import('../camera/darkroom');

export function createPictures(
  phone: PhoneCore,
  exchange: (request: WebRequest) => Promise<{ bytes: Uint8Array }>,
) {
  let loadOptics = async () => withoutPixels;
  let lastNumber = 0;

  function store(content: string | Uint8Array): string {
    lastNumber += 1;
    const uri = `${CACHE}picture-${lastNumber}.jpg`;
    phone.facilities.files.add(uri, content);
    return uri;
  }

  /** For the hand that holds the phone. */
  const pictures = {
    /** The text of the QR code in front of the camera. */
    codeInSight: undefined as string | undefined,
    /** The photo library, oldest first. A picture that the app shares is kept there. */
    photos: [] as string[],
    shared: [] as SharedFile[],
    /** The sheet of the system that lies over the app, until it is closed: the picker with a photo or none. */
    sheet: undefined as { file?: SharedFile; close(photo?: string): void } | undefined,

    /** A browser puts its canvas and its speaker in the place of these two. */
    loadDarkroom: async (): Promise<Darkroom | undefined> => undefined,
    sound: (_name: CameraSound) => {},

    showCode(text: string | undefined): void {
      pictures.codeInSight = text;
      phone.changed();
    },
    addPhoto(content: string | Uint8Array): string {
      const uri = store(content);
      pictures.photos.push(uri);
      return uri;
    },
    provideOptics(load: () => Promise<Optics>): void {
      loadOptics = load;
    },
  };

  const openSheet = (file?: SharedFile) =>
    new Promise<string | undefined>((resolve) => {
      pictures.sheet = {
        file,
        close(photo) {
          pictures.sheet = undefined;
          phone.changed();
          phone.later(() => resolve(photo));
        },
      };
      phone.changed();
    });

  function contentOf(uri: string): Uint8Array {
    const bytes = phone.facilities.files.get(uri);
    if (!bytes) throw new Error(`No such file: ${uri}`);
    return bytes;
  }

  const bytesAt = async (url: string) =>
    url.startsWith('file:')
      ? phone.facilities.files.get(url)
      : (await exchange({ method: 'GET', url, headers: {} })).bytes;

  const studio: Studio = {
    phone,
    contentOf,
    loadDarkroom: () => pictures.loadDarkroom(),
    soundShutter: () => pictures.sound('shutter'),
  };

  // biome-ignore-start lint/correctness/noComponentHookFactories: made once, with the phone
  const camera: Camera = {
    CodeScanner: (props) => (
      <Viewfinder phone={phone} codeInSight={() => pictures.codeInSight} {...props} />
    ),
    FaceCamera: (props) => <FrontCamera studio={studio} {...props} />,
  };

  const port: Pictures = {
    async pick() {
      const photo = await openSheet();
      return photo ? store(contentOf(photo)) : null;
    },
    readCodes: async (uri) => (await loadOptics()).readCodes(contentOf(uri)),
    capture: async (view) => store(await (await loadOptics()).capture(view)),
    resize: async (uri, box) => (await darkroom()).resize(studio, uri, box),
    crop: async (uri, region) => (await darkroom()).crop(studio, uri, region),
    Picture: (props) => (
      <Suspense fallback={<View style={props.style} />}>
        <Picture bytesAt={bytesAt} {...props} />
      </Suspense>
    ),
  };
  // biome-ignore-end lint/correctness/noComponentHookFactories: as above

  async function share(file: SharedFile): Promise<void> {
    if (phone.facilities.faults.share) throw new Error('The share sheet failed');
    const content = contentOf(file.url);
    pictures.shared.push(file);
    if (file.type.startsWith('image/')) pictures.addPhoto(content);
    await openSheet(file);
  }

  return { pictures, port: { camera, pictures: port, share } };
}
