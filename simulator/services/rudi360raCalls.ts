/** The addresses of the 360 Reality Audio service's calls, for faults that meet one call alone. */
export const RUDI_360RA_CALLS = {
  'Country query': /\/api\/country$/,
  'Sending photos': /\/api\/hrtf$/,
  'Status query': /\/api\/hrtf\/.*\/status$/,
  'Profile download': /\/api\/hrtf\/[^/]+$/,
  'Profile upload': /\/api\/files\/hrtf\//,
  'Country table': /\/sp_country\.csv$/,
  'App list': /\/sp_infos\.yaml$/,
};
