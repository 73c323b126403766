/** The native modules that speak for the phone itself, not for a device. */

import type { NativeModules } from '../../src/Native/modules';
import type { BluetoothDeviceInfo } from '../../src/Native/modules/BluetoothManagerModule';
import { mayUseBluetooth } from '../phone/bluetoothRight';
import { ANDROID_TOP_VOLUME } from '../phone/PhoneState';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { backgroundModules } from './backgroundModules';
import { deepLinkModule } from './deepLinkModule';
import { rudi360raModule } from './rudi360raModule';
import { signalModules } from './signalModules';

/**
 * Every key is optional, so a module that has no factory is no type error.
 */
type Factories = {
  [N in keyof NativeModules]?: (phone: SimulatedPhone) => NativeModules[N] | undefined;
};

const LOCATION = 'android.permission.ACCESS_COARSE_LOCATION';
const BACKGROUND_LOCATION = 'android.permission.ACCESS_BACKGROUND_LOCATION';

/**
 * Entries below the two spreads win: a name that also stands in backgroundModules or signalModules
 * would be replaced without a warning.
 */
export const phoneModules: Factories = {
  ...backgroundModules,
  ...signalModules,

  AudioPlayerModule: (phone) => phone.facilities.player.module(),

  BackgroundTimerModule: (phone) =>
    phone.os === 'android'
      ? {
          // The wait is handed to emit as the delay of the event. The timerId comes back
          // unchanged, so several timers can run side by side.
          setTimeout: (timerId, ms) =>
            phone.emit('BackgroundTimerModule', 'onBackgroundTimerTimeout', { timerId }, ms),
        }
      : undefined,

  BluetoothManagerModule: (phone) =>
    phone.os === 'android' ? androidBluetooth(phone) : iosBluetooth(phone),

  CommonModule: (phone) => {
    const { facilities, state } = phone;
    const fact = (value: boolean) => () => phone.answer(() => value);
    return {
      ...(phone.os === 'ios' && { IOS_MODEL_CODE: 'iPhone14,2' }),
      showLoading: () => facilities.setLoading(true),
      dismissLoading: () => facilities.setLoading(false),
      getFileSize: () => phone.answer(() => null),
      getCurrentTimeZone: () => phone.answer(() => state.timeZone),
      // Judged by the linked devices alone: one that plays is enough, and with none linked the
      // answer is false.
      getMusicState: () =>
        phone.answer(() => phone.linkedDevices().some((device) => device.state.media.playing)),
      hasGpsFeature: fact(true),
      hasCameraFeature: fact(true),
      hasMicFeature: fact(true),
      isGPSEnabled: () => phone.answer(() => state.location),
      openGPSSettings: () => facilities.open('settings: Location'),
      openSettingApp: () => facilities.open('settings'),
      encodeUrl: (text) => phone.answer(() => encodeURIComponent(text)),
      callInAppReview: () =>
        phone.answer(() => {
          facilities.shown.reviewRequests += 1;
        }),
      isScreenOn: () => phone.answer(() => state.screenOn),
      isFlavorChina: () => phone.answer(() => state.chinaBuild),
    };
  },

  DeepLinkModule: deepLinkModule,

  HapticFeedbackModule: (phone) => (phone.os === 'android' ? { trigger: () => {} } : undefined),

  MusicController: (phone) => ({
    ...(phone.os === 'ios' && { initalize: () => {} }),
    getMusicMaxVolume: () => phone.answer(() => ANDROID_TOP_VOLUME),
    getMusicVolume: () => phone.answer(() => phone.state.mediaVolume),
    setMusicVolume: (level) => phone.setMediaVolume(level),
  }),

  NkDeviceLeScanner: (phone) => {
    // The handle of the interval, and at the same time the mark that a scan is running; undefined
    // means that there is none.
    let scanning: number | undefined;
    let found = new Set<string>();
    const report = () => {
      if (!phone.state.bluetooth) return;
      // A device whose advertisement() gives nothing drops out here, and if none is left no event
      // is sent.
      const devices = phone.devicesNear().flatMap((device) => device.advertisement() ?? []);
      for (const { connectionId } of devices) found.add(connectionId);
      const list = devices.filter(({ connectionId }) => found.has(connectionId));
      if (list.length > 0) phone.emit('NkDeviceLeScanner', 'NkDeviceFoundEvent', list);
    };
    return {
      startScan: () => {
        // A second interval would overwrite the handle of the first, which stopScan could then no
        // longer clear.
        if (scanning !== undefined) return;
        phone.facilities.radio.isScanning = true;
        // The first report comes after 150 ms instead of a whole second. The mark is tested when
        // the time is up, so a scan that was stopped by then reports nothing.
        phone.later(() => scanning !== undefined && report(), 150);
        scanning = phone.clock.setInterval(report, 1000);
      },
      stopScan: () => {
        phone.clock.clearInterval(scanning);
        scanning = undefined;
        phone.facilities.radio.isScanning = false;
      },
      clearNkDevices: () =>
        phone.answer(() => {
          found = new Set();
        }),
    };
  },

  // The phone's list of calls is all that there is to see of it.
  RecordingModule: () => ({
    getAudioFocus: () => {},
    startRecorderAudio: () => {},
    stopRecorderAudio: () => {},
  }),

  Rudi360raModule: rudi360raModule,

  SoundPoolModule: ({ facilities: { pictures } }) => ({
    initializeSoundPool: () => {},
    playShutter: () => pictures.sound('shutter'),
    playComplete: () => pictures.sound('complete'),
    releaseSoundPool: () => {},
  }),

  PermissionsModule: (phone) => {
    if (phone.os !== 'android') return undefined;
    // These three are called apart from facilities, so they must not depend on this.
    const { ask, permissionStatus, open } = phone.facilities;
    const granted = (permission: string) => permissionStatus(permission) === 'granted';
    // Gives a function that asks only when it is called. It takes the short name and adds the
    // prefix itself, whereas granted wants the full name.
    const request = (permission: string) => async () =>
      (await ask(`android.permission.${permission}`)) === 'granted';
    return {
      checkPermission: (permission) => phone.answer(() => granted(permission)),
      shouldShowAndroidPermissionDialog: (permission) =>
        phone.answer(() => {
          // Location in the background needs explaining from the start, others after a refusal.
          const undecided = permission === BACKGROUND_LOCATION && granted(LOCATION);
          // A stored decision goes first. With none stored, background location counts as denied
          // once coarse location is granted, and gives true; an undecided camera permission leaves
          // false here, which is not 'denied', and gives false.
          return (phone.state.permissions[permission] ?? (undecided && 'denied')) === 'denied';
        }),
      requestForegroundLocationPermission: async () => (await ask(LOCATION)) === 'granted',
      // Resolves without the user's answer, which checkPermission tells afterwards.
      requestBackgroundLocationPermission: async () => void (await ask(BACKGROUND_LOCATION)),
      requestCameraPermission: request('CAMERA'),
      requestRecordAudioPermission: request('RECORD_AUDIO'),
      requestBluetoothPermission: request('BLUETOOTH_CONNECT'),
      requestReadStoragePermission: request('READ_EXTERNAL_STORAGE'),
      openAppPermissionsSetting: () => open('settings: Permissions of Norvek'),
    };
  },
};

const androidBluetooth = (phone: SimulatedPhone): NativeModules['BluetoothManagerModule'] => {
  // Looks at the linked devices anew on each call and keeps those whose info passes the test.
  const linked = (test: (info: BluetoothDeviceInfo) => boolean) =>
    phone
      .linkedDevices()
      .map((device) => device.bluetoothInfo())
      .filter(test);
  /** What tells of devices fails without the right to it; the adapter's own state needs none. */
  const ofDevices = <T>(value: () => T) =>
    phone.answer(() => {
      if (!mayUseBluetooth(phone)) throw new Error('Need android.permission.BLUETOOTH_CONNECT');
      return value();
    });
  return {
    isOn: () => phone.answer(() => phone.state.bluetooth),
    // The call returns before Bluetooth is on; the change follows 300 ms later.
    turnOn: () => phone.later(() => phone.setBluetooth(true), 300),
    openBluetoothSettings: () => phone.facilities.open('settings: Bluetooth'),
    // The type splits the linked devices: 2 belongs to the list below and everything else to this
    // one.
    getA2dpConnectedDevices: () => ofDevices(() => linked(({ type }) => type !== 2)),
    getLeaConnectedDevices: () => ofDevices(() => linked(({ type }) => type === 2)),
    getLeaSameCigAddress: (address) =>
      ofDevices(() => {
        // Found by the LE address, not the classic one. An unknown address and a device without
        // its second bud fail alike, since neither has a partner to name.
        const device = phone.linkedDevices().find(({ state }) => state.leAddress === address);
        if (!device?.state.buds.secondary) throw new Error('No other device in the group');
        // The partner's address differs in the last two characters only: one that ends in 01 gives
        // the same with 02.
        return `${address.slice(0, -2)}02`;
      }),
    // Answers through the callback and not a promise, with null if no linked device has the
    // address. The devices are looked at after the 50 ms, so one that has left by then is not
    // found.
    getCompleteNameFromGatt: (address, done) =>
      phone.later(() => done(linked((info) => info.address === address)[0]?.name ?? null), 50),
  };
};

/**
 * The iOS side has no turnOn and no list of LE audio devices; in their place it tells of the
 * authorization and of names by connection id.
 */
const iosBluetooth = (phone: SimulatedPhone): NativeModules['BluetoothManagerModule'] => ({
  // False can mean that Bluetooth is off or that the right to it is missing; authorization tells
  // the two apart.
  isOn: () => phone.answer(() => phone.state.bluetooth && mayUseBluetooth(phone)),
  // Told by the audio session, for which nobody is asked.
  getA2dpConnectedDevices: () =>
    phone.answer(() => phone.linkedDevices().map((device) => device.audioRoute())),
  // The first use of Bluetooth makes iOS ask.
  initBluetooth: async () => void (await phone.facilities.ask('ios.permission.BLUETOOTH')),
  authorization: () =>
    phone.answer(() => {
      const status = phone.state.permissions['ios.permission.BLUETOOTH'];
      // No entry means that the user has not decided yet, which must not be told as a refusal. Any
      // stored status other than 'granted' is.
      if (status === undefined) return 'notDetermined';
      return status === 'granted' ? 'allowedAlways' : 'denied';
    }),
  // Gives null both when no linked device answers to the id and when the one that does has no
  // advertisement.
  getConnectedBlePeripheralNameById: (id) =>
    phone.answer(
      () =>
        phone
          .linkedDevices()
          .find((device) => device.hasConnectionId(id))
          ?.advertisement()?.name ?? null,
    ),
});
