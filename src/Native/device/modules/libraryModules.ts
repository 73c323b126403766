/** Modules that the port builds over libraries, for native projects that bring none of that name. */

import type { NativeEventsOf, NativeModules } from '../../modules';
import { recordingModule } from '../recorder';
import { audioPlayerModule } from './audioPlayerModule';
import { commonModule } from './commonModule';
import { deepLinkModule } from './deepLinkModule';
import type { Emit } from './Emit';
import { hapticFeedbackModule } from './hapticFeedbackModule';
import { musicController } from './musicController';
import { permissionsModule } from './permissionsModule';
import { soundPoolModule } from './soundPoolModule';

type EmitOf<N> = N extends keyof NativeEventsOf ? Emit<NativeEventsOf[N]> : never;

/** Each is made on first use; one that this platform does not have stays absent. */
export const libraryModules: {
  [N in keyof NativeModules]?: (emit: EmitOf<N>) => NativeModules[N] | undefined;
} = {
  AudioPlayerModule: audioPlayerModule,
  CommonModule: commonModule,
  DeepLinkModule: deepLinkModule,
  HapticFeedbackModule: hapticFeedbackModule,
  MusicController: musicController,
  PermissionsModule: permissionsModule,
  RecordingModule: recordingModule,
  SoundPoolModule: soundPoolModule,

  // No library does these. Without them the app works as long as it is in front.
  MainForegroundService: () => ({ start: () => {}, stop: () => {}, isRunning: async () => false }),
  WillTerminateNotificationModule: () => ({
    setNotificationMessage: () => {},
    clearNotificationMessage: () => {},
  }),
};
