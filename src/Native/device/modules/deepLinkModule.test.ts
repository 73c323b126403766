import { getApplicationIconAsync } from 'expo-intent-launcher';
import app from '../../../../app.json';
import { deepLinkModule } from './deepLinkModule';

jest.mock('expo-intent-launcher', () => ({ getApplicationIconAsync: jest.fn() }));

const KEPT_NAMES = '-keepnames class * extends expo.modules.kotlin.exception.CodedException';

/** As a release throws it: the code is made of what the obfuscation has left of the class's name. */
function expoError(className: string) {
  const name = JSON.stringify(app.expo.plugins).includes(KEPT_NAMES) ? className : 'a';
  const words = name.replace(/Exception$/, '').replace(/(.)([A-Z])/g, '$1_$2');
  return Object.assign(new Error(className), { code: `ERR_${words.toUpperCase()}` });
}

test('an Android package is missing only when the system says so', async () => {
  const isInstalled = () => deepLinkModule().isInstalledApp('com.amazon.dee.app');
  jest
    .mocked(getApplicationIconAsync)
    // An icon of a kind that the library cannot draw.
    .mockResolvedValueOnce('')
    .mockRejectedValueOnce(expoError('PackageNotFoundException'))
    .mockRejectedValueOnce(expoError('UnexpectedException'));
  expect([await isInstalled(), await isInstalled()]).toEqual([true, false]);
  await expect(isInstalled()).rejects.toThrow('UnexpectedException');
});
