/** What 360 Reality Audio does alike on both kinds of phone. */
import { screen, within } from '@testing-library/react-native';
import { HRTF_FILE_PATH } from '../../../src/Logics/Rudi360ra/locations';
import { Rudi360raInfo } from '../../../src/Logics/Rudi360ra/Rudi360raInfo';
import { getCurrentScreenName } from '../../../src/Utils/navigation';
import { initialPhoneState } from '../../phone/PhoneState';
import { after } from '../../testing/after';
import { measureEars, openCamera } from '../../testing/areas/earPhotos';
import { methodsCalled } from '../../testing/observed';
import { phone } from '../../testing/phone';
import { openScreen } from '../../testing/screen';
import { click, pass, sees, tap } from '../../testing/user';

export const photoFiles = () => phone.facilities.files.uris().filter((uri) => uri.endsWith('.png'));

export const optimizeButtonOf = (app: string) =>
  within(screen.getByLabelText(app)).getByRole('button');

export async function resetRudi360ra(): Promise<void> {
  const { files, faults, internet } = phone.facilities;
  const { face, country, installedApps, hrtfCalculation, network } = initialPhoneState(phone.os);
  phone.set({ face, country, installedApps, hrtfCalculation, network });
  phone.setPermissions('allow');
  phone.foreground();
  Object.assign(faults, { takePhoto: false, resize: false, crop: false, links: false });
  internet.faults.clear();
  internet.requests.length = 0;
  for (const uri of files.uris()) files.delete(uri);
  await after(() => void Rudi360raInfo.instance.clearData());
}

export async function openEntry(code = 'LUN6'): Promise<void> {
  await openScreen('Rudi360raIndex', code, {}, { isDeviceGuide: false });
  await pass(2000);
}

export function testRudi360ra(): void {
  beforeEach(resetRudi360ra);

  test('two photos become a profile, which a music app finds at the address in its link', async () => {
    await openEntry();
    screen.getByRole('button', { name: /Optimize Supported Services/, disabled: true });
    await measureEars();
    expect([getCurrentScreenName(), photoFiles()]).toEqual(['Rudi360raServiceList', []]);
    const sounds = [
      'initializeSoundPool',
      ...Array(5).fill('playShutter'),
      'playComplete',
      'releaseSoundPool',
    ];
    expect(methodsCalled('SoundPoolModule')).toEqual(
      phone.os === 'ios' ? [] : [...sounds, ...sounds],
    );
    expect(sees('Tonara Music')).toBe(phone.os === 'android');

    await click(optimizeButtonOf('Stagelink'));
    await tap('Open app and optimize', 2000);
    const { shown, internet, files } = phone.facilities;
    const { hrtf = '', ...rest } = Object.fromEntries(new URL(shown.inFront ?? '').searchParams);
    expect(rest).toEqual({
      cp: 'https://360ra.norvek.example/deviceparameter/nkp-lun6/aes_eq_coef.ba',
      app: 'Norvek | Quellin',
      dev: phone.device('LUN6').state.name,
      devtype: 'active_a2dp',
      vendor: 'jp.co.norvek',
    });
    const fetched = internet.exchange({ method: 'GET', url: hrtf, headers: {} });
    await after(() => phone.foreground());
    expect(await fetched).toMatchObject({ status: 200, bytes: files.get(HRTF_FILE_PATH) });
    for (const { url, headers } of internet.requests) {
      expect([url, 'x-api-key' in headers]).toEqual([url, url.includes('/api/')]);
    }

    await pass(1000);
    expect(optimizeButtonOf('Stagelink')).toHaveTextContent('Re-optimize');
    await tap('Back', 2000);
    expect([sees('Configured'), sees(/measurement data : 1$/)]).toEqual([true, true]);
  });

  test('the guidance follows the face, and only its absence keeps the button off', async () => {
    const [left, right] = phone.os === 'android' ? ['left', 'right'] : ['right', 'left'];
    const READY = 'Touch “Begin capturing” to begin. Move your head to the right.';
    await openEntry();
    await tap(/Measure Your Ear Shape/);
    await openCamera('Left ear');
    for (const [width, yaw, roll, guidance] of [
      [219.5, 10, -5, READY],
      [315.4, -10, 5, READY],
      [219.4, 20, 0, 'Move closer.'],
      [315.5, 0, 9, 'Move farther away.'],
      [100, 11, -6, 'Face the camera.'],
      [260, -12, 0, `Move a little more to the ${left}.`],
      [260, 12, 0, `Move a little more to the ${right}.`],
      [260, 0, -6, `Tilt your head a little more to the ${left}.`],
      [260, 0, 6, `Tilt your head a little more to the ${right}.`],
    ] as const) {
      await after(() => phone.set({ face: { width, yaw, roll } }));
      screen.getByText(guidance);
      screen.getByRole('button', { name: 'Begin capturing', disabled: false });
    }
    await after(() => phone.set({ face: null }));
    screen.getByText('Face the camera.');
    screen.getByRole('button', { name: 'Begin capturing', disabled: true });
  });
}
