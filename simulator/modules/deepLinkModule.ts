/*
 * Opens links in other apps: the call fails if the fault for links is set or no app takes the url,
 * otherwise the url comes to the front.
 */
import type { DeepLinkModule } from '../../src/Native/modules/DeepLinkModule';
import { appFor } from '../phone/otherApps';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

export const deepLinkModule = (phone: SimulatedPhone): DeepLinkModule => ({
  openDeepLink: (url) =>
    phone.answer(() => {
      if (phone.facilities.faults.links || !appFor(phone.state, url)) {
        throw new Error(`No app opens "${url}"`);
      }
      phone.facilities.bringToFront(url);
    }),
  isInstalledApp: (id) => phone.answer(() => phone.state.installedApps.includes(id)),
});
