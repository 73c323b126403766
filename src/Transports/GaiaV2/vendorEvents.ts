import { byteArray2Hex } from '../../Utils/Converters';
import { emitEvent } from '../../Utils/events';
import { logDebugYellowBox } from '../../Utils/log';
import { address } from '../deviceFields';
import { ByteReader, type Reading, record, uint8 } from '../fields';
import { NkCommandIds } from './NkCommandIds';

const event = <Data>(id: number, data: Reading<Data>) => ({ id, data });

/** The two oldest frames have a byte without meaning before their value. */
const secondByte = <Data>(data: Reading<Data>): Reading<Data> => ({
  read: (bytes) => {
    bytes.take(1);
    return data.read(bytes);
  },
});

/** Frames that devices send by themselves, by their name on the event bus. */
const vendorEvents = {
  gaiaV2SendAmbienceMode: event(
    NkCommandIds.SEND_AMBIENCE_MODE,
    secondByte(record<{ mode: number }>({ mode: uint8 })),
  ),
  gaiaV2SendQuickHearThroughState: event(
    NkCommandIds.SEND_QUICK_HEAR_THROUGH_STATE,
    secondByte(record<{ state: number }>({ state: uint8 })),
  ),
  gaiaV2SendSlaveState: event(
    NkCommandIds.SEND_SLAVE_STATE,
    record<{ state: number }>({ state: uint8 }),
  ),
  gaiaV2SendVolumeLevel: event(
    NkCommandIds.SEND_VOLUME_LEVEL,
    record<{ level: number }>({ level: uint8 }),
  ),
  gaiaV2SendEarDetectionMode: event(
    NkCommandIds.SEND_EAR_DETECTION_MODE,
    record<{ mode: number }>({ mode: uint8 }),
  ),
  gaiaV2SendPlayingMediaState: event(
    NkCommandIds.SEND_PLAYING_MEDIA_STATE,
    record<{ trackChange: number; playStatus: number }>({ trackChange: uint8, playStatus: uint8 }),
  ),
  gaiaV2NotificationOfDeviceConnectionState: event(
    NkCommandIds.NOTIFICATION_OF_DEVICE_CONNECTION_STATE,
    record<{ address: string; state: number; profile: number }>({
      address,
      state: uint8,
      profile: uint8,
    }),
  ),
  gaiaV2NotificationOfActiveDevice: event(
    NkCommandIds.NOTIFICATION_OF_ACTIVE_DEVICE,
    record<{ address: string }>({ address }),
  ),
  gaiaV2NotificationOfRemovedPairedDevice: event(
    NkCommandIds.NOTIFICATION_OF_REMOVED_PAIRED_DEVICE,
    record<{ address: string }>({ address }),
  ),
  gaiaV2NotificationOfCallState: event(
    NkCommandIds.NOTIFICATION_OF_CALL_STATE,
    record<{ state: number }>({ state: uint8 }),
  ),
};

type DataOf<Event> = Event extends { data: Reading<infer Data> } ? Data : never;
export type VendorEvents = {
  [Name in keyof typeof vendorEvents]: DataOf<(typeof vendorEvents)[Name]>;
};

function readOrDrop(data: Reading<object>, bytes: number[]): object | undefined {
  try {
    return data.read(new ByteReader(bytes));
  } catch {
    return undefined; // A short frame has no value to tell.
  }
}

export function parseEventCommandAndEmit(payload: number[]): void {
  const [status, id, ...bytes] = payload;
  const known = Object.entries(vendorEvents).find(([, row]) => status === 0 && row.id === id);
  if (!known) {
    logDebugYellowBox(`parseEventCommand: unknown command ${byteArray2Hex(payload)}`);
    return;
  }
  const [name, { data }] = known;
  const event = readOrDrop(data, bytes);
  if (event) emitEvent(name, event);
}
