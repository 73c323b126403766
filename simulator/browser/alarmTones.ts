import { SAMPLE_RATE } from '../services/soundscapes/wav';

const SECONDS = 1.6;
const NOTE_SECONDS = 0.16;

/** In hertz, one tune for each alarm sound; 0 is a rest. */
const TUNES = [
  [880, 0, 880, 0, 880],
  [523, 659, 784, 1047],
  [1175, 988, 0, 1175, 988],
  [659, 659, 880, 0, 740],
  [784, 587, 494, 392],
];

/** One round of an alarm, with the silence before the next. */
export function alarmTone(sound: number): Float32Array<ArrayBuffer> {
  const tune = TUNES[sound % TUNES.length] ?? [];
  return Float32Array.from({ length: SECONDS * SAMPLE_RATE }, (_, at) => {
    const time = at / SAMPLE_RATE;
    const within = time % NOTE_SECONDS;
    const hertz = tune[Math.floor(time / NOTE_SECONDS)] ?? 0;
    const level = Math.min(1, within / 0.005) * (1 - within / NOTE_SECONDS) ** 2;
    return 0.25 * level * Math.sin(2 * Math.PI * hertz * within);
  });
}
