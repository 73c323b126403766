/**
 * The native modules by name, with their events. A feature that brings a module adds its line here.
 *
 * For whoever writes one:
 * - A method is called with exactly the arguments of its contract. Android refuses any other number, so no
 *   method can be overloaded.
 * - A callback may be called once; a second call ends the process.
 * - `readonly` members are constants, which the app reads as it starts.
 * - On Android the events of all modules share one space of names.
 * - A connection id is the device's address on Android, such as "00:1B:66:0A:5C:F2", and its peripheral's id
 *   on iOS. Bytes are numbers from 0 to 255.
 */

import type { AirohaEqModule, AirohaModule, AirohaModuleEvents } from './modules/AirohaModule';
import type { AudioPlayerModule, AudioPlayerModuleEvents } from './modules/AudioPlayerModule';
import type {
  BackgroundBleConnection,
  BackgroundBleConnectionEvents,
  CompanionDeviceManagerModule,
  GattOverEdrModule,
  GattOverEdrModuleEvents,
  MainForegroundService,
  MainForegroundServiceEvents,
  WillTerminateNotificationModule,
} from './modules/BackgroundModules';
import type {
  BackgroundTimerModule,
  BackgroundTimerModuleEvents,
} from './modules/BackgroundTimerModule';
import type {
  BluetoothManagerModule,
  BluetoothManagerModuleEvents,
} from './modules/BluetoothManagerModule';
import type {
  CommonModule,
  CommonModuleEvents,
  HapticFeedbackModule,
  MusicController,
  MusicControllerEvents,
} from './modules/CommonModule';
import type { DeepLinkModule } from './modules/DeepLinkModule';
import type {
  AirohaDfuModule,
  AirohaDfuModuleEvents,
  GaiaV3DfuModule,
  GaiaV3DfuModuleEvents,
  RtkDfuModuleEvents,
} from './modules/DfuModules';
import type { GaiaV2Module, GaiaV2ModuleEvents } from './modules/GaiaV2Module';
import type { GaiaV3Module, GaiaV3ModuleEvents } from './modules/GaiaV3Module';
import type { NkDeviceLeScanner, NkDeviceLeScannerEvents } from './modules/NkDeviceLeScanner';
import type { PermissionsModule } from './modules/PermissionsModule';
import type { RecordingModule } from './modules/RecordingModule';
import type { RtkDfuModule, RtkEqModule, RtkModule, RtkModuleEvents } from './modules/RtkModule';
import type { Rudi360raModule } from './modules/Rudi360raModule';
import type {
  BleConnectionManagerModule,
  BleConnectionManagerModuleEvents,
  BleRssi,
  BleRssiEvents,
} from './modules/SignalModules';
import type { SoundPoolModule } from './modules/SoundPoolModule';

export interface NativeModules {
  BackgroundBleConnection: BackgroundBleConnection;
  BleConnectionManagerModule: BleConnectionManagerModule;
  BleRssi: BleRssi;
  CompanionDeviceManagerModule: CompanionDeviceManagerModule;
  GattOverEdrModule: GattOverEdrModule;
  MainForegroundService: MainForegroundService;
  WillTerminateNotificationModule: WillTerminateNotificationModule;
  AirohaDfuModule: AirohaDfuModule;
  AirohaEqModule: AirohaEqModule;
  AirohaModule: AirohaModule;
  AudioPlayerModule: AudioPlayerModule;
  BackgroundTimerModule: BackgroundTimerModule;
  BluetoothManagerModule: BluetoothManagerModule;
  CommonModule: CommonModule;
  DeepLinkModule: DeepLinkModule;
  GaiaV2Module: GaiaV2Module;
  GaiaV3DfuModule: GaiaV3DfuModule;
  GaiaV3Module: GaiaV3Module;
  HapticFeedbackModule: HapticFeedbackModule;
  MusicController: MusicController;
  NkDeviceLeScanner: NkDeviceLeScanner;
  PermissionsModule: PermissionsModule;
  RecordingModule: RecordingModule;
  RtkDfuModule: RtkDfuModule;
  RtkEqModule: RtkEqModule;
  RtkModule: RtkModule;
  Rudi360raModule: Rudi360raModule;
  SoundPoolModule: SoundPoolModule;
}

export interface NativeEventsOf {
  BackgroundBleConnection: BackgroundBleConnectionEvents;
  BleConnectionManagerModule: BleConnectionManagerModuleEvents;
  BleRssi: BleRssiEvents;
  GattOverEdrModule: GattOverEdrModuleEvents;
  MainForegroundService: MainForegroundServiceEvents;
  AirohaDfuModule: AirohaDfuModuleEvents;
  AirohaModule: AirohaModuleEvents;
  AudioPlayerModule: AudioPlayerModuleEvents;
  BackgroundTimerModule: BackgroundTimerModuleEvents;
  BluetoothManagerModule: BluetoothManagerModuleEvents;
  CommonModule: CommonModuleEvents;
  GaiaV2Module: GaiaV2ModuleEvents;
  GaiaV3DfuModule: GaiaV3DfuModuleEvents;
  GaiaV3Module: GaiaV3ModuleEvents;
  MusicController: MusicControllerEvents;
  NkDeviceLeScanner: NkDeviceLeScannerEvents;
  RtkDfuModule: RtkDfuModuleEvents;
  RtkModule: RtkModuleEvents;
}
