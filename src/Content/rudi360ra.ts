/** The hosts of 360 Reality Audio. By default none that a stranger could come to own: photos go there. */
export const RUDI_360RA_SERVICE =
  process.env.EXPO_PUBLIC_360RA_SERVICE ?? 'https://360ra.norvek.example';

/**
 * Where the service publishes its files: at present on its own host.
 * @alias
 */
export const BUCKET_BASE_URL = RUDI_360RA_SERVICE;

/** Follows the scheme in the link of a music app that came with the phone. */
export const OPTIMIZATION_HOST =
  process.env.EXPO_PUBLIC_360RA_OPTIMIZATION_HOST ?? 'optimize.rudi.example';

const INFORMATION_SITE = process.env.EXPO_PUBLIC_360RA_SITE ?? 'https://www.rudi.example';

export const INFORMATION_PAGE = `${INFORMATION_SITE}/360RA`;
export const MUSIC_SERVICES_PAGE = `${INFORMATION_PAGE}/#anc2`;
