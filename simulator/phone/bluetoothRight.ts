import type { PhoneCore } from './PhoneCore';

/** Up to the version before this one, every Android app sees the phone's links. */
const ANDROID_ASKS_FROM = 31;

/** The user has let the app use Bluetooth, or was never asked. */
export const mayUseBluetooth = ({ os, port, state }: PhoneCore): boolean =>
  os === 'ios'
    ? state.permissions['ios.permission.BLUETOOTH'] === 'granted'
    : port.osVersion < ANDROID_ASKS_FROM ||
      state.permissions['android.permission.BLUETOOTH_CONNECT'] === 'granted';
