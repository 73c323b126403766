/**
 * The one excuse for a wrong cell: the device refused the question about the song that plays, or gave no
 * answer in time. The app asks again only when the next one begins.
 */
import { getConnectedDevice } from '../../../src/Logics/ConnectedDevice/ConnectedDevice';
import type { CommandTransport } from '../../../src/Transports/CommandTransport';

type Factory = typeof import('../../../src/Transports/createCommandTransport');

/** In the order in which the app asks: a failure keeps it from the rest. */
const TRACK_READS = [
  'getPlayingMediaState',
  'getPlayingMediaTitle',
  'getPlayingMediaAlbum',
  'getPlayingMediaArtist',
] as const;

const unanswered = new WeakSet<CommandTransport>();

function watched(transport: CommandTransport): CommandTransport {
  for (const name of TRACK_READS) {
    const read = transport[name]?.bind(transport);
    if (!read) continue;
    Reflect.set(transport, name, async () => {
      try {
        const reply = await read();
        if (name === 'getPlayingMediaArtist') unanswered.delete(transport);
        return reply;
      } catch (error) {
        unanswered.add(transport);
        throw error;
      }
    });
  }
  return transport;
}

/** Before the app connects. */
export function watchTrack(): void {
  const factory: Factory = require('../../../src/Transports/createCommandTransport');
  const create = factory.createCommandTransport;
  factory.createCommandTransport = (protocol) => watched(create(protocol));
}

export function isTrackUnanswered(): boolean {
  const transport = getConnectedDevice()?.transport;
  return transport !== undefined && unanswered.has(transport);
}
