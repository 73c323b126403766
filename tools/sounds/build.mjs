/** Makes the two sounds of the ear camera in assets/sounds: `npx node tools/sounds/build.mjs`. */
import { writeFileSync } from 'node:fs';

const RATE = 22050;

/** A tone that begins at `start` seconds and dies away. */
const strike = (start, hertz, decay) => (time) =>
  time < start
    ? 0
    : Math.sin(2 * Math.PI * hertz * (time - start)) * Math.exp((start - time) / decay);

/** Partials that share no pitch sound like metal. */
const click = (start) => [1870, 2930, 4310, 6170].map((hertz) => strike(start, hertz, 0.008));

const SOUNDS = {
  shutter: { seconds: 0.18, level: 0.2, voices: [...click(0), ...click(0.075)] },
  complete: { seconds: 0.8, level: 0.35, voices: [strike(0, 784, 0.11), strike(0.14, 1175, 0.11)] },
};

function wave({ seconds, level, voices }) {
  const count = Math.round(seconds * RATE);
  const file = Buffer.alloc(44 + 2 * count);
  file.write('RIFF');
  file.writeUInt32LE(file.length - 8, 4);
  file.write('WAVEfmt ', 8);
  // The format's length; PCM and one channel; samples and bytes a second; two bytes of 16 bits.
  [16, 0x10001, RATE, 2 * RATE, 0x100002].forEach((field, at) => {
    file.writeUInt32LE(field, 16 + 4 * at);
  });
  file.write('data', 36);
  file.writeUInt32LE(2 * count, 40);
  for (let at = 0; at < count; at += 1) {
    const sample = voices.reduce((sum, voice) => sum + voice(at / RATE), 0);
    file.writeInt16LE(Math.round(sample * level * 0x7fff), 44 + 2 * at);
  }
  return file;
}

for (const [name, sound] of Object.entries(SOUNDS)) {
  writeFileSync(new URL(`../../assets/sounds/${name}.wav`, import.meta.url), wave(sound));
}
