/** Modules that the port builds over libraries, for native projects that bring none of that name. */

import { audioPlayerModule } from './libraries/audioPlayerModule';
import { commonModule } from './libraries/commonModule';
import { deepLinkModule } from './libraries/deepLinkModule';
import type { Emit } from './libraries/Emit';
import { hapticFeedbackModule } from './libraries/hapticFeedbackModule';
import { musicController } from './libraries/musicController';
import { permissionsModule } from './libraries/permissionsModule';
import { recordingModule } from './libraries/recorder';
import { soundPoolModule } from './libraries/soundPoolModule';
import type { NativeEventsOf, NativeModules } from './modules';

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
