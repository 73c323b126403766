/** Lets the visitor hear what the wearer would: the phone's player, and the alarm of a device. */
import { useEffect } from 'react';
import { modelByCode } from '../devices/newRecord';
import { topLevel } from '../devices/volume';
import { ANDROID_TOP_VOLUME } from '../phone/PhoneState';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { SAMPLE_RATE } from '../services/soundscapes/wav';
import { alarmTone } from './alarmTones';

/** Seconds: sound that begins or ends at once would click. */
const FADE = 0.03;

let made: AudioContext | undefined;

/** On first use, when the visitor has pressed something. At the tracks' own rate, their loops stay whole. */
function audio(): AudioContext {
  made ??= new AudioContext({ sampleRate: SAMPLE_RATE });
  return made;
}

/** Loops one sound at a time, on the browser's own clock. Call it with what is to be heard now. */
function channel<Sound>(render: (sound: Sound) => Promise<AudioBuffer>) {
  let heard: { sound: Sound; source: AudioBufferSourceNode; volume: GainNode } | undefined;

  function begin(sound: Sound) {
    const source = new AudioBufferSourceNode(audio(), { loop: true });
    const volume = new GainNode(audio(), { gain: 0 });
    source.connect(volume).connect(audio().destination);
    render(sound).then((buffer) => {
      if (heard?.source !== source) return;
      source.buffer = buffer;
      source.start();
    }, console.warn);
    void audio().resume();
    return { sound, source, volume };
  }

  return (sound: Sound | undefined, loudness: number) => {
    if (heard && heard.sound !== sound) {
      heard.volume.gain.setTargetAtTime(0, audio().currentTime, FADE);
      if (heard.source.buffer) heard.source.stop(audio().currentTime + 6 * FADE);
      heard = undefined;
    }
    if (sound === undefined) return;
    heard ??= begin(sound);
    heard.volume.gain.setTargetAtTime(loudness, audio().currentTime, FADE);
  };
}

const music = channel((bytes: Uint8Array) => audio().decodeAudioData(bytes.slice().buffer));

const alarm = channel(async (sound: number) => {
  const samples = alarmTone(sound);
  const buffer = new AudioBuffer({ length: samples.length, sampleRate: SAMPLE_RATE });
  buffer.copyToChannel(samples, 0);
  return buffer;
});

/** The phone's volume, and on top of it that of a device which has its own. */
function loudnessOf(phone: SimulatedPhone): number {
  const own = phone.state.mediaVolume / (phone.os === 'ios' ? 1 : ANDROID_TOP_VOLUME);
  const device = phone.linkedDevices().at(-1);
  if (!device || !modelByCode(device.code).supportFeatures.volumeLevel) return own;
  const { level, steps } = device.state.volume;
  return (Math.sqrt(own) * level) / topLevel(steps);
}

function follow(phone: SimulatedPhone): void {
  const { file, isPlaying } = phone.facilities.player.state;
  music(isPlaying ? file?.bytes : undefined, loudnessOf(phone));
  const [ringing] = phone
    .linkedDevices()
    .flatMap(
      ({ state }) =>
        state.timers.find((timer) => timer.state === 'ringing')?.sound ?? state.timerPreview ?? [],
    );
  alarm(ringing, 1);
}

export default function Loudspeaker({ phone }: { phone: SimulatedPhone }) {
  useEffect(() => {
    const subscription = phone.onChange(() => follow(phone));
    return () => subscription.remove();
  }, [phone]);
  return null;
}
