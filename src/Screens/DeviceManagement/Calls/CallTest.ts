import { atom, getDefaultStore } from 'jotai';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { CallNoiseCancellingFunc } from '../../../Logics/DeviceSettings/CallNoiseCancelling/CallNoiseCancellingFunc';
import { requestRecordingPermission } from '../../../Logics/Permissions/Permissions';
import type { PlaybackReport, RecordingReport } from '../../../Native/facilities/Recorder';
import { nativeModule, phone } from '../../../Native/phone';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebugError } from '../../../Utils/log';
import { isAndroid, isIOS } from '../../../Utils/Platform';

const store = getDefaultStore();

const LONGEST_MS = 10000;
const REPORT_MS = 200;
/** Until the phone has turned to the device's microphone. */
const WARM_UP_MS = 2500;
/** Makes the decibels, which are 0 at most, positive. */
const LEVEL_OFFSET = 120;

export interface CallTestState {
  phase: 'standby' | 'recording' | 'recorded' | 'playing';
  isWarmingUp: boolean;
  positionMs: number;
  /** Of the last recording; the longest possible while none is known. */
  totalMs: number;
}

const STANDBY: CallTestState = {
  phase: 'standby',
  isWarmingUp: false,
  positionMs: 0,
  totalMs: LONGEST_MS,
};

const audio = () => nativeModule('RecordingModule');
const inTenths = (ms: number) => Math.round(ms / 100);

/** Records a few seconds of the user's voice and plays them back. Nothing of it is kept. */
export class CallTest {
  readonly cell = atom(STANDBY);
  private highestLevel = 0;
  private isAsking = false;
  /** Counts what was begun and ended, so that a wait can tell that it is no longer wanted. */
  private step = 0;
  private isOpen = false;

  private get state(): CallTestState {
    return store.get(this.cell);
  }

  /** While its screen is in front. Returns the function that ends it all. */
  readonly open = (): (() => void) => {
    this.isOpen = true;
    return () => {
      this.isOpen = false;
      const { phase } = this.state;
      if (phase === 'recording') this.cancelPlayback();
      if (phase === 'playing') this.cancelRecording();
      this.drop();
    };
  };

  async record(): Promise<void> {
    if (this.isAsking || this.state.isWarmingUp) return;
    this.isAsking = true;
    const isGranted = await requestRecordingPermission().catch(logDebugError);
    this.isAsking = false;
    if (!isGranted || !this.isOpen) return;

    if (isAndroid()) audio().getAudioFocus();
    audio().startRecorderAudio();
    const step = this.enter({ isWarmingUp: true, totalMs: LONGEST_MS });
    await sleep_promise(WARM_UP_MS);
    if (step !== this.step) return;
    if (phone().app.state === 'background') return this.drop();

    const recording = this.enter({ phase: 'recording', isWarmingUp: false });
    const report = (progress: RecordingReport) =>
      recording === this.step && this.onRecorded(progress);
    await phone()
      .recorder.startRecording(REPORT_MS, report)
      .catch((error) => {
        logDebugError(error);
        report({ positionMs: -1 });
      });
  }

  readonly stopRecording = (): void => {
    if (this.state.phase !== 'recording') return;
    this.cancelRecording();
    this.enter({ phase: 'recorded', totalMs: this.state.positionMs || LONGEST_MS, positionMs: 0 });
  };

  readonly play = (): void => {
    if (this.state.phase !== 'recorded') return;
    audio().getAudioFocus();
    const playing = this.enter({ phase: 'playing' });
    const report = (progress: PlaybackReport) => playing === this.step && this.onPlayed(progress);
    phone()
      .recorder.startPlaying(REPORT_MS, report)
      .catch((error) => {
        logDebugError(error);
        report({ positionMs: 0, hasEnded: true });
      });
  };

  readonly stopPlaying = (): void => {
    if (this.state.phase !== 'playing') return;
    this.cancelPlayback();
    this.enter({ phase: 'recorded', positionMs: 0 });
  };

  /** Ends whatever runs, and deletes the recording. */
  readonly drop = (): void => {
    const { phase, isWarmingUp } = this.state;
    if (isWarmingUp) audio().stopRecorderAudio();
    if (phase === 'recording') this.cancelRecording();
    if (phase === 'playing') this.cancelPlayback();
    this.enter(STANDBY);
    phone().recorder.discard().catch(logDebugError);
  };

  private enter(state: Partial<CallTestState>): number {
    this.change(state);
    this.step += 1;
    return this.step;
  }

  private change(state: Partial<CallTestState>): void {
    store.set(this.cell, (before) => ({ ...before, ...state }));
  }

  private onRecorded({ positionMs, levelDb }: RecordingReport): void {
    if (positionMs < 0) {
      this.stopRecording();
      showErrorPopup();
      return;
    }
    if (positionMs > 0) this.change({ positionMs });
    if (levelDb !== undefined)
      this.highestLevel = Math.max(this.highestLevel, LEVEL_OFFSET + levelDb);
    if (positionMs >= LONGEST_MS) this.stopRecording();
  }

  private onPlayed({ positionMs, hasEnded }: PlaybackReport): void {
    if (positionMs > 0) this.change({ positionMs });
    if (hasEnded || inTenths(positionMs) >= inTenths(this.state.totalMs)) this.stopPlaying();
  }

  private cancelRecording(): void {
    this.report('recording');
    phone().recorder.stopRecording().catch(logDebugError);
    this.highestLevel = 0;
    audio().stopRecorderAudio();
  }

  private cancelPlayback(): void {
    this.report('playing');
    phone().recorder.stopPlaying().catch(logDebugError);
    if (isIOS()) audio().stopRecorderAudio();
  }

  private report(mode: 'recording' | 'playing'): void {
    const device = getConnectedDevice()?.modelInfo.modelName;
    if (!device) return;
    logAnalyticsEvent('UseCallRecorder', {
      device,
      mode,
      time: this.state.positionMs / 1000,
      maxGain: mode === 'recording' ? this.highestLevel : 0,
      callNcState: CallNoiseCancellingFunc.getRefCallNoiseCancelling(),
    });
  }
}
