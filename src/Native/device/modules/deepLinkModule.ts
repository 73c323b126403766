import { getApplicationIconAsync } from 'expo-intent-launcher';
import { Linking, Platform } from 'react-native';
import type { DeepLinkModule } from '../../modules/DeepLinkModule';

/** The icon is the one thing that the library asks of a package without starting it. */
async function hasPackage(id: string): Promise<boolean> {
  try {
    await getApplicationIconAsync(id);
    return true;
  } catch (error) {
    if (error instanceof Error && 'code' in error && error.code === 'ERR_PACKAGE_NOT_FOUND') {
      return false;
    }
    throw error;
  }
}

export const deepLinkModule = (): DeepLinkModule => ({
  openDeepLink: async (url) => void (await Linking.openURL(url)),
  isInstalledApp: (id) => (Platform.OS === 'ios' ? Linking.canOpenURL(id) : hasPackage(id)),
});
