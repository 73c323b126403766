/**
 * The one excuse for a wrong cell: the last time that the app asked for its value, the device
 * refused, or gave no answer in time. The app does not ask a second time of its own accord.
 * A name goes to the device in several commands, so there a failed write counts as well.
 */
import type { CommandTransport } from '../../../src/Transports/CommandTransport';

type Factory = typeof import('../../../src/Transports/createCommandTransport');

/** What a cell is read with. Any other is read only when the device connects, which must not fail. */
const READS: Readonly<Record<string, RegExp>> = {
  name: /DeviceName/,
  'other bud': /SecondaryState/,
  playing: /PlayingMediaState/,
  track: /PlayingMedia(Title|Album|Artist)/,
  'streaming codec': /StreamingCodec/,
  codec: /CodecMode/,
  'low latency': /LowLatencyMode/,
  'TWS plus': /TwsPlusMode/,
  'volume steps': /VolumeStep/,
  volume: /VolumeLevel/,
  balance: /VolumeBalance/,
  'background music': /BgmMode/,
  equalizer: /getEq/,
  'equalizer bank': /getEq/,
  'equalizer gains': /getEq/,
  'easy equalizer': /getEq/,
  // Its reading begins with the question whether talk-through is on.
  ambience: /AmbienceMode(V2)? |TalkThroughState/,
  'hear-through level': /AmbienceMode(V2)? |HearThroughLevel|TalkThroughState/,
  'ambience cycle': /AmbienceModeCycle/,
  personalized: /NcPersonalizationState/,
  'quick hear-through type': /QhtMode/,
  'music in quick hear-through': /QhtStreamingMode/,
  'talk-through': /TalkThroughState/,
  'music in talk-through': /TtStreamingLevel/,
  'talk-through type': /TtEqIndex/,
  'voice prompts': /VpType/,
  'prompt language': /VpLanguage/,
  'prompt image': /VpId/,
  'voice assistant': /VoiceAssistant/,
  'assistant key': /AssistantKeySetting/,
  sidetone: /SidetoneSetting/,
  'call noise cancelling': /CallNoiseCancelling/,
  'call microphone': /CallPreset/,
  keys: /KeyAssignSettings/,
  'key pattern': /KeyAssignMode/,
  'touch sensor': /TouchSensitivity/,
  'operation lock': /OperationLock/,
  'tap interval': /MultiTouchInterval/,
  'click interval': /MultiClickInterval/,
  'ear detection': /EarDetectionMode/,
  'pause when taken off': /AutoPlayPauseMode/,
  'off when taken off': /EarDetectionPowerOffTimer/,
  'joined buds': /BudsAttachSetting/,
  'off without a source': /AutoPowerOffTimer/,
  'off when idle': /AutoPowerOffOnIdle/,
  multipoint: /MultipointState/,
  sources: /PairedDevice/,
  'LE Audio': /LeaMode|LeaBondedDevice/,
  broadcast: /LeaBroadcastState/,
  timers: /BudsTimerParameters/,
};

/** No protocol numbers its replies: so long after a time-out, one may belong to the earlier request. */
const LATE_MS = 3000;

/** By the name of the operation with its arguments, when a read has failed. */
const failures = new WeakMap<CommandTransport, Map<string, number>>();

/** Whether a device may have been left with a part of its new name, or with two names. */
export let wasRenamingCut = false;

function watchRenaming(transport: CommandTransport): void {
  const rename = transport.setDeviceName?.bind(transport);
  if (!rename) return;
  transport.setDeviceName = (name) =>
    rename(name).catch((error: unknown) => {
      wasRenamingCut = true;
      throw error;
    });
}

function watched(transport: CommandTransport): CommandTransport {
  watchRenaming(transport);
  const failedAt = new Map<string, number>();
  failures.set(transport, failedAt);
  for (const name of readsOf(transport)) {
    const read = Reflect.get(transport, name);
    Reflect.set(transport, name, async (...values: unknown[]) => {
      const request = `${name} ${values}`;
      const begun = Date.now();
      try {
        const reply = await read.apply(transport, values);
        if (begun > (failedAt.get(request) ?? 0) + LATE_MS) failedAt.delete(request);
        return reply;
      } catch (error) {
        failedAt.set(request, Date.now());
        // The texts are asked for only after the state.
        if (name === 'getPlayingMediaState') failedAt.set('getPlayingMediaTitle ', Date.now());
        throw error;
      }
    });
  }
  return transport;
}

function readsOf(transport: object | null): string[] {
  if (!transport) return [];
  const own = Object.getOwnPropertyNames(transport).filter((name) =>
    Object.values(READS).some((reads) => name.startsWith('get') && reads.test(`${name} `)),
  );
  return [...new Set([...own, ...readsOf(Object.getPrototypeOf(transport))])];
}

/** Before the app connects. */
export function watchReads(): void {
  const factory: Factory = require('../../../src/Transports/createCommandTransport');
  const create = factory.createCommandTransport;
  factory.createCommandTransport = (protocol) => watched(create(protocol));
}

export const isUnanswered = (cell: string, transport: CommandTransport): boolean =>
  (cell === 'name' && wasRenamingCut) ||
  [...(failures.get(transport)?.keys() ?? [])].some((request) => READS[cell]?.test(request));
