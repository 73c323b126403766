/** The maker's web site, without a slash at the end. A build can name another one. */
export const WEB_SITE = process.env.EXPO_PUBLIC_WEB_SITE ?? 'https://www.norvek.co.jp';

/** Where customers outside Japan find the support of their country. */
export const GLOBAL_SUPPORT_SITE =
  process.env.EXPO_PUBLIC_GLOBAL_SUPPORT_SITE ?? 'https://support.norvek.com';

/** The site spells the plus sign of a model name out. */
export const inAddress = (modelName: string): string => modelName.replaceAll('+', 'plus');
