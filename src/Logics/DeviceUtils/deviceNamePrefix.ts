/** Left and right buds put their side in front of the name while they are linked alone. */
export const removeLrPrefixIfNeed = (name: string): string => name.replace(/^[LR]_/, '');

/** Takes off what devices put in front of the name that they advertise over Bluetooth LE. */
export function removePrefix(name: string | null | undefined, keepLr = false): string {
  const bare = (name ?? '').trim().replace(/^BLE_/, '').replace(/^LE_/, '');
  return keepLr ? bare : removeLrPrefixIfNeed(bare);
}
