import type { Recorder } from '../../src/Native/facilities/Recorder';
import type { PhoneCore } from './PhoneCore';

/** A voice that swells and fades twice a second. */
const levelAt = (ms: number) => Math.round(-35 + 15 * Math.sin((ms / 500) * 2 * Math.PI));

/** The phone's recorder, on the phone's clock and without a real microphone. */
export function createRecorder(phone: PhoneCore, isBroken: () => boolean) {
  const { clock } = phone;
  /** What it is doing, and the length of the recording that its file holds. */
  const state = {
    doing: undefined as 'recording' | 'playing' | undefined,
    fileMs: undefined as number | undefined,
  };
  let reports: number | undefined;

  function begin(doing: 'recording' | 'playing', intervalMs: number, report: (ms: number) => void) {
    clock.clearInterval(reports);
    const start = clock.now();
    state.doing = doing;
    reports = clock.setInterval(() => report(clock.now() - start), intervalMs);
  }

  const end = (doing: 'recording' | 'playing') => () =>
    phone.answer(() => {
      if (state.doing !== doing) return;
      clock.clearInterval(reports);
      state.doing = undefined;
    });

  const port: Recorder = {
    startRecording: (intervalMs, onReport) =>
      phone.answer(() => {
        const permission =
          phone.os === 'ios' ? 'ios.permission.MICROPHONE' : 'android.permission.RECORD_AUDIO';
        state.fileMs = undefined;
        if (phone.state.permissions[permission] !== 'granted' || isBroken())
          throw new Error('No microphone');
        state.fileMs = 0;
        begin('recording', intervalMs, (positionMs) => {
          if (isBroken()) return onReport({ positionMs: -1 });
          state.fileMs = positionMs;
          onReport({ positionMs, levelDb: levelAt(positionMs) });
        });
      }),
    stopRecording: end('recording'),
    startPlaying: (intervalMs, onReport) =>
      phone.answer(() => {
        const { fileMs } = state;
        if (fileMs === undefined) throw new Error('There is no recording');
        begin('playing', intervalMs, (ms) =>
          onReport({ positionMs: Math.min(ms, fileMs), hasEnded: ms >= fileMs }),
        );
      }),
    stopPlaying: end('playing'),
    discard: () =>
      phone.answer(() => {
        state.fileMs = undefined;
      }),
  };

  return { port, state };
}
