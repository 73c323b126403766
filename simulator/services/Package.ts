import type { PhoneCore } from '../phone/PhoneCore';

/** The latest version of something that the app service publishes. */
export interface Package {
  version: string;
  /** By name, in the order of the list. The same bytes should come as the same array, which saves digests. */
  files: Record<string, string | Uint8Array>;
  /** Pictures as SVG. The app shows them straight from their address, so that holds them whole. */
  drawings?: Record<string, string>;
}

/** Gives nothing for an app code that is not its own. `isTrial`: the staging host was asked. */
export type Publisher = (
  phone: PhoneCore,
  appCode: string,
  isTrial: boolean,
) => Package | undefined;
