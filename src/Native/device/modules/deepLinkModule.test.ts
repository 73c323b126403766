import { getApplicationIconAsync } from 'expo-intent-launcher';
import { deepLinkModule } from './deepLinkModule';

jest.mock('expo-intent-launcher', () => ({ getApplicationIconAsync: jest.fn() }));

const failure = (code: string) => Object.assign(new Error(code), { code });

test('an Android package is missing only when the system says so', async () => {
  const isInstalled = () => deepLinkModule().isInstalledApp('com.amazon.dee.app');
  jest
    .mocked(getApplicationIconAsync)
    // An icon of a kind that the library cannot draw.
    .mockResolvedValueOnce('')
    .mockRejectedValueOnce(failure('ERR_PACKAGE_NOT_FOUND'))
    .mockRejectedValueOnce(failure('ERR_UNEXPECTED'));
  expect([await isInstalled(), await isInstalled()]).toEqual([true, false]);
  await expect(isInstalled()).rejects.toThrow('ERR_UNEXPECTED');
});
