/** What the page's address asks of the simulated phone; everything is optional. */
export interface PageParameters {
  os?: 'android' | 'ios';
  /** A model code, such as "LUN6". */
  device?: string;
  linked: boolean;
  permissions?: 'allow' | 'deny' | 'ask';
  locale?: string;
  dark?: boolean;
  speed: number;
  panel: boolean;
  fresh: boolean;
  /** The sheet with every widget and icon of the kit in place of the app. */
  kit: boolean;
}

const oneOf = <T extends string>(text: string | null, ...values: T[]) =>
  values.find((value) => value === text);

/** Undefined for a text that is no language tag, with which no phone could start. */
function languageTag(text: string | null): string | undefined {
  try {
    return Intl.getCanonicalLocales(text ?? [])[0];
  } catch {
    return undefined;
  }
}

export function pageParameters(search: string): PageParameters {
  const query = new URLSearchParams(search);
  const is = (name: string) => query.get(name) === '1';
  const os = oneOf(query.get('os'), 'android', 'ios');
  const permissions = oneOf(query.get('permissions'), 'allow', 'deny', 'ask');
  const device = query.get('device');
  const locale = languageTag(query.get('locale'));
  const speed = Number(query.get('speed'));
  return {
    ...(os && { os }),
    ...(device && { device }),
    linked: is('linked'),
    ...(permissions && { permissions }),
    ...(locale && { locale }),
    ...(query.has('dark') && { dark: is('dark') }),
    speed: speed > 0 ? speed : 1,
    panel: query.get('panel') !== '0',
    fresh: is('fresh'),
    kit: is('kit'),
  };
}
