/** The maker's service with firmware and sounds. By default no host that a stranger could come to own. */
export const APP_SERVICE = process.env.EXPO_PUBLIC_APP_SERVICE ?? 'https://apps.norvek.example';

/** Has the trial versions, which the developer switches ask for. */
export const APP_SERVICE_STAGING =
  process.env.EXPO_PUBLIC_APP_SERVICE_STAGING ?? 'https://apps-staging.norvek.example';
