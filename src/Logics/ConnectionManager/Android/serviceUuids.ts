/** Which protocol a device speaks, by the services that it offers. */
const SERIAL_PORT = '00001101-0000-1000-8000-00805f9b34fb';

/** Some phones report a UUID with its bytes in reverse order. */
const oneOf =
  (end: string, reversedStart: string) =>
  (uuids: readonly string[]): boolean =>
    uuids.some((uuid) => uuid.endsWith(end) || uuid.startsWith(reversedStart));

export const includeSppUuid = (uuids: readonly string[]): boolean => uuids.includes(SERIAL_PORT);

export const includeGaiaUuid = oneOf(
  '-d102-11e1-9b23-00025b00a5a5',
  'a5a5005b-0200-239b-e111-02d1',
);

export const includeAirohaUuid = oneOf(
  '-2950-4142-ad46-07a9889584d9',
  'd9849588-a907-46ad-4241-5029',
);

export const hasAppUuids = (uuids: readonly string[]): boolean =>
  includeSppUuid(uuids) || includeAirohaUuid(uuids) || includeGaiaUuid(uuids);
