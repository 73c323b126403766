/** Simulated earbuds on a real phone, for development builds without the maker's Bluetooth modules. */
import type { PermissionsModule } from '../src/Native/modules/PermissionsModule';
import type { Phone } from '../src/Native/phone';
import { phoneModules } from './modules/phoneModules';
import { SimulatedPhone } from './phone/SimulatedPhone';

/** This phone has real permissions, which the app also looks up past this module. */
function permissionsModule({ check, request, openSettings }: Phone['permissions']) {
  const blocked = new Set<string>();
  const ask = (name: string) => async () => {
    const permission = `android.permission.${name}`;
    const status = await request(permission);
    if (status === 'blocked') blocked.add(permission);
    return status === 'granted';
  };
  return {
    checkPermission: async (permission) => (await check(permission)) === 'granted',
    shouldShowAndroidPermissionDialog: async (permission) =>
      !blocked.has(permission) && (await check(permission)) === 'denied',
    requestForegroundLocationPermission: ask('ACCESS_COARSE_LOCATION'),
    requestBackgroundLocationPermission: async () =>
      void (await ask('ACCESS_BACKGROUND_LOCATION')()),
    requestCameraPermission: ask('CAMERA'),
    requestRecordAudioPermission: ask('RECORD_AUDIO'),
    requestBluetoothPermission: ask('BLUETOOTH_CONNECT'),
    requestReadStoragePermission: ask('READ_EXTERNAL_STORAGE'),
    openAppPermissionsSetting: openSettings,
  } satisfies PermissionsModule;
}

export function simulatedModules(real: Phone): Phone {
  const phone = new SimulatedPhone({
    clock: real.timers,
    state: {
      os: real.os,
      osVersion: real.osVersion,
      // The system has no question to ask, which the app would wait for.
      permissions: { 'ios.permission.BLUETOOTH': 'granted' },
    },
  });
  phone.provide({
    ...phoneModules,
    ...(real.os === 'android' && { PermissionsModule: () => permissionsModule(real.permissions) }),
  });
  // Devices read the model catalogue, which asks for the installed phone while it loads.
  const devices = () => require('./devices') as typeof import('./devices');
  phone.provideDevices((owner, code) => devices().makeDevice(owner, code));
  phone.provideLazily(() => devices().protocolModules);
  phone.later(() => phone.link('ORB6'), 3000);
  return {
    ...real,
    module: (name) => real.module(name) ?? phone.port.module(name),
    addListener: (module, event, listener) =>
      real.module(module)
        ? real.addListener(module, event, listener)
        : phone.port.addListener(module, event, listener),
  };
}
