/**
 * How users reach the maker, as the legal texts of every language state it. The street and post code
 * are still to come from the maker; the app stores ask for them.
 */
export const maker = {
  name: 'Norvek',
  postalAddress: 'Tokyo, Japan',
  supportSite: 'https://www.norvek.co.jp/support/',
};
