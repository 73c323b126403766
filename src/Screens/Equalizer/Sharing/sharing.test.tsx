import { screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { answer, bankOf, press } from '../../../../simulator/testing/areas/equalizer';
import { alertMessages, FAILED } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { getCurrentScreenName } from '../../../Utils/navigation';
import { checkCameraFeature } from '../../../Utils/Platform';
import { encodeQrParam } from './qrPayload';

const NO_SETTING = 'The correct equalizer information could not be obtained from the 2D code.';
const PARAM = {
  bandNum: 5,
  gains: [4.6, -2, 1.2, -3, 3.4],
  freq: [55, 247, 1000, 3520, 10000],
  q: [0.7, 1, 1.4, 2.9, 0.6],
  globalGain: -4,
};
const CODE = encodeQrParam({ name: 'Night Drive', param: PARAM }, 15, 'PEQ');
const OWN = { name: 'Own', gains: [1, 1, 1, 1, 1], freq: [82, 247, 1000, 4000, 12500] };

const { files, pictures, shown, faults } = phone.facilities;

async function openImport(permission: 'allow' | 'deny' = 'allow') {
  pictures.showCode(undefined);
  faults.storage = false;
  const others = Object.entries(phone.state.permissions).filter(([name]) => !/CAMERA/.test(name));
  phone.set({ permissionAnswer: permission, permissions: Object.fromEntries(others) });
  void checkCameraFeature();
  const { device } = await openScreen('EqualizerImport', 'OPA1', { eq: { banks: { 5: OWN } } });
  await after(() => {});
  return device;
}

async function importPhoto(photo: string | undefined) {
  await press('Import Image');
  await after(() => pictures.sheet?.close(photo));
}

test('an exported picture is imported to the same curve, also without the camera', async () => {
  const eq = { banks: { 5: { ...PARAM, name: 'Night Drive' } } };
  const { app } = await openScreen('EqualizerExport', 'OPA1', { eq });
  await after(() => {});
  await press('Share 2D Code');
  await press('Share 2D Code');
  expect(pictures.shared).toEqual([expect.objectContaining({ type: 'image/jpeg' })]);
  await after(() => pictures.sheet?.close());
  await app.unmount();

  const device = await openImport('deny');
  screen.getByText(/allow the app permission to use the camera/);
  shown.alerts = [];
  await importPhoto(undefined);
  const filesBefore = files.uris();
  await importPhoto(pictures.photos.at(-1));
  expect(files.uris()).toEqual(filesBefore);
  await press('Apply Now');
  const { bandNum, gains, freq, globalGain } = PARAM;
  expect(bankOf(device)).toMatchObject({ name: 'Night Drive', bandNum, gains, freq, globalGain });
  expect(getCurrentScreenName()).toBe('Splash');
});

test('a code that would be louder than any of our editors is taken with their loudness', async () => {
  const device = await openImport();
  const loud = encodeQrParam({ name: 'Best Bass', param: { ...PARAM, globalGain: 12 } }, 15, 'PEQ');
  await after(() => pictures.showCode(loud));
  await press('Apply Now');
  expect(bankOf(device)).toMatchObject({ name: 'Best Bass', gains: PARAM.gains, globalGain: -4 });
});

test('a code that stays in sight is stored once, and the device keeps its own', async () => {
  const device = await openImport();
  const stored = () =>
    phone.storage.get(`PEQDATA:${device.state.address}`)?.split('Night').length ?? 1;
  const before = stored();
  await after(() => pictures.showCode(CODE), 3000);
  await press('Add to My Setting');
  expect(screen.queryByText('Apply Now')).toBeNull();
  await after(() => {});
  expect(stored()).toBe(before + 1);
  expect(bankOf(device)).toMatchObject(OWN);
  expect(getCurrentScreenName()).toBe('Splash');
});

test.each(['https://www.example.com/', CODE.slice(0, -12), ''])(
  'the code "%s" changes nothing, by camera or by picture',
  async (text) => {
    const device = await openImport();
    await after(() => pictures.showCode(text), 3000);
    expect(alertMessages()).toEqual([NO_SETTING]);
    await after(() => pictures.showCode(undefined));
    await answer('Close');

    await importPhoto(pictures.addPhoto(text));
    expect(alertMessages()).toEqual([NO_SETTING]);
    expect(shown.analytics.events.map(({ name }) => name)).toEqual(['EqualizerImportError']);
    expect(bankOf(device)).toMatchObject(OWN);
  },
);

test.each([
  { storage: true, refuse: [], message: 'No more My Settings can be saved.' },
  { storage: false, refuse: ['setEqParams'], message: FAILED },
])('"$message" does not pass for success', async ({ storage, refuse, message }) => {
  const device = await openImport();
  await after(() => pictures.showCode(CODE));
  faults.storage = storage;
  device.fault({ refuse });
  await press('Apply Now');
  expect(alertMessages()).toEqual([message]);
  expect(shown.loading).toBe(false);
  await answer('Close');
  screen.getByText('Apply Now');
});
