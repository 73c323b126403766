import type { Phone } from '../src/Native/phone';
import { phoneModules } from './modules/phoneModules';
import { SimulatedPhone } from './phone/SimulatedPhone';

export function simulatedModules(real: Phone): Phone {
  const phone = new SimulatedPhone({
    clock: real.timers,
    state: {
      os: real.os,
      osVersion: real.osVersion,
      // The real phone asks its user. This one has no question to show, for which the app would wait.
      permissions: {
        'ios.permission.BLUETOOTH': 'granted',
        'android.permission.BLUETOOTH_CONNECT': 'granted',
      },
    },
  });
  phone.provide(phoneModules);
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
