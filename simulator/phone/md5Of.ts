import { md5 } from '@noble/hashes/legacy.js';

/** Nobody changes the bytes of a file in place, so that each digest is computed once. */
const digests = new WeakMap<Uint8Array, string>();

export function md5Of(bytes: Uint8Array): string {
  const digest =
    digests.get(bytes) ??
    Array.from(md5(bytes), (byte) => byte.toString(16).padStart(2, '0')).join('');
  digests.set(bytes, digest);
  return digest;
}
