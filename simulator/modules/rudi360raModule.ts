import type { Rudi360raModule } from '../../src/Native/modules/Rudi360raModule';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

/** The page on which a certified phone measures the ears itself. */
export const HEARING_PROFILE_PAGE = 'hearing-profile';

export function rudi360raModule(phone: SimulatedPhone): Rudi360raModule | undefined {
  if (phone.os !== 'android') return undefined;
  const { state } = phone;
  return {
    isCertifiedAndroid: state.certified360ra,
    isOptimized: () => phone.answer(() => state.certified360ra && state.hearingProfiles > 0),
    request360raProcess: () =>
      new Promise((resolve) => {
        const before = state.hearingProfiles;
        const changes = phone.port.app.addListener((appState) => {
          if (appState !== 'active') return;
          changes.remove();
          phone.later(() => resolve(state.hearingProfiles > before));
        });
        phone.facilities.bringToFront(HEARING_PROFILE_PAGE);
      }),
  };
}
