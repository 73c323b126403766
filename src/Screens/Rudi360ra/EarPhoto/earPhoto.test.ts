import { act, screen } from '@testing-library/react-native';
import {
  openEntry,
  photoFiles,
  resetRudi360ra,
} from '../../../../simulator/suites/bothPhones/testRudi360ra';
import { after } from '../../../../simulator/testing/after';
import {
  CAPTURE_MS,
  cropGlass,
  dragGuide,
  openCamera,
} from '../../../../simulator/testing/areas/earPhotos';
import { finger } from '../../../../simulator/testing/finger';
import { alertMessages, methodsCalled } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { answer, choose, isChosen, pass, sees, tap } from '../../../../simulator/testing/user';
import { getCurrentScreenName, popToTop } from '../../../Utils/navigation';

const { faults, files, shown } = phone.facilities;
const photosTaken = () => methodsCalled('Pictures').filter((call) => call === 'takePhoto').length;
const back = () => after(() => phone.back());

beforeEach(async () => {
  await resetRudi360ra();
  await openEntry();
  await tap(/Measure Your Ear Shape/);
});

test('without the permission the camera stays closed, and the screen usable', async () => {
  phone.set({
    permissions: { ...phone.state.permissions, 'android.permission.CAMERA': 'blocked' },
  });
  await tap('Left ear', 3000);
  expect([getCurrentScreenName(), shown.loading]).toEqual(['Rudi360raHrtf', false]);
});

describe('the camera', () => {
  beforeEach(() => openCamera('Right ear'));

  test('takes five different photos after its countdown, with back blocked meanwhile', async () => {
    await tap('Begin capturing', 4500);
    expect([sees('1'), photosTaken()]).toEqual([true, 0]);
    await pass(2000);
    await back();
    screen.getByText('Now capturing. Move your head to the left.');
    expect(shown.keptAwake).toBe(true);
    expect(screen.queryByRole('button', { name: 'Back' })).toBeNull();
    await pass(6000);
    expect([screen.getAllByRole('radio').length, shown.keptAwake]).toEqual([5, false]);
    expect(new Set(photoFiles().map((uri) => String(files.get(uri)))).size).toBe(5);
  });

  test.each([
    ['countdown', 2500, 0],
    ['run', 6500, 2],
  ])('begins anew after the background in its %s', async (_, ms, taken) => {
    await tap('Begin capturing', ms);
    await after(() => phone.background(), 0);
    await after(() => phone.foreground(), 0);
    await tap('Begin capturing', 4500);
    expect([sees('1'), photosTaken()]).toEqual([true, taken]);
    await pass(9000);
    expect([screen.getAllByRole('radio').length, photosTaken()]).toEqual([5, taken + 5]);
  });

  test.each([
    ['back in the countdown', 2000, () => phone.back(), 0],
    ['a lost screen in the run', 6500, popToTop, 2],
  ])('ends with %s', async (_, ms, leave, taken) => {
    await tap('Begin capturing', ms);
    await after(leave, 0);
    await pass(CAPTURE_MS);
    expect(photosTaken()).toBeLessThanOrEqual(taken + 1);
    expect([methodsCalled('SoundPoolModule').at(-1), alertMessages()]).toEqual([
      'releaseSoundPool',
      [],
    ]);
    expect(methodsCalled('SoundPoolModule')).not.toContain('playComplete');
  });

  test('tells of a failing shutter, and frees the way back', async () => {
    faults.takePhoto = true;
    await tap('Begin capturing', CAPTURE_MS);
    expect([alertMessages(), sees('Begin capturing')]).toEqual([['Error'], true]);
    await answer('Close');
    await back();
    expect(getCurrentScreenName()).toBe('Rudi360raHrtf');
  });

  test('hands on a photo that could not be converted, and lists it like the others', async () => {
    faults.resize = true;
    await tap('Begin capturing', 5500);
    faults.resize = false;
    await pass(8000);
    expect([alertMessages(), screen.getAllByRole('radio').length]).toEqual([['Error'], 5]);
    expect(JSON.parse(phone.storage.get('imageCacheKey') ?? '')).toEqual(
      expect.arrayContaining(photoFiles()),
    );
  });
});

describe('the crop', () => {
  /** Pixels of the 720 by 960 photo for each point of the 524 at which it is shown. */
  const RATIO = 960 / 524;
  const canCrop = () => screen.queryByRole('button', { name: 'Crop', disabled: false }) !== null;
  const lastCrop = () => phone.calls.findLast(({ method }) => method === 'crop')?.args;

  async function pinch(from: number, to: number): Promise<void> {
    const { onResponderMove, ...props } = cropGlass().props;
    const spreads = [from, to];
    const spread = (event: object) => {
      const touches = [0, spreads.shift()].map((pageX) => ({ pageX, pageY: 0 }));
      onResponderMove({ ...event, nativeEvent: { touches } });
    };
    const hand = finger({ props: { ...props, onResponderMove: spread } });
    await hand.down();
    await hand.move(0, 0, 2);
    await hand.move(0, 0, 2);
    await act(hand.up);
  }

  beforeEach(async () => {
    await openCamera('Left ear');
    await tap('Begin capturing', CAPTURE_MS);
    await choose('Captured photo 4');
    await tap('Crop selected photo');
  });

  test('cuts what lies under the guide out of the chosen photo, whose file is not mirrored', async () => {
    await dragGuide(30, -50);
    await dragGuide(10, 20);
    const touch = finger(cropGlass());
    await touch.down();
    await touch.up();
    await pinch(100, 300);
    await pinch(100, 150);
    await tap('Crop');
    expect(lastCrop()).toEqual([
      photoFiles()[3],
      {
        x: expect.closeTo(360 - RATIO * (40 + 75)),
        y: expect.closeTo(480 - RATIO * (30 + 75)),
        width: expect.closeTo(RATIO * 150),
        height: expect.closeTo(RATIO * 150),
      },
    ]);
  });

  test('is offered once the guide was moved, and while it lies inside the photo', async () => {
    expect(canCrop()).toBe(false);
    for (const [dx, dy, isInside] of [
      [0, 211, true],
      [0, 1, false],
      [-146, -212, true],
      [-1, 0, false],
    ] as const) {
      await dragGuide(dx, dy);
      expect([dx, dy, canCrop()]).toEqual([dx, dy, isInside]);
    }
  });

  test('may fail and be tried again; each step back that loses something asks', async () => {
    await dragGuide(5, 5);
    faults.crop = true;
    await tap('Crop');
    expect([canCrop(), shown.loading]).toEqual([true, false]);
    faults.crop = false;
    await tap('Crop');
    screen.getByText('Start over');
    await back();
    expect([canCrop(), alertMessages()]).toEqual([true, []]);
    await back();
    await answer('Discard and go back');
    expect(isChosen('Captured photo 1')).toBe(true);
    await tap('Re-capture');
    await answer('Discard and go back');
    screen.getByText('Begin capturing');
  });
});
