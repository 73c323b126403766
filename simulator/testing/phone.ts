/**
 * The simulated phone of a test. Its clock is also the test's: `setTimeout`, `Date` and animation
 * frames of every library follow it, and nothing ever waits for real.
 */
import { installPhone } from '../../src/Native/phone';
import { manualClock } from '../clock';
import { phoneModules } from '../modules/phoneModules';
import { type PhoneOptions, SimulatedPhone } from '../phone/SimulatedPhone';

export const clock = manualClock();
export let phone: SimulatedPhone;

/** Puts another phone under the app. Only before the test imports app code, which asks at load. */
export function startPhone(options: Omit<PhoneOptions, 'clock'> = {}): SimulatedPhone {
  phone = new SimulatedPhone({ ...options, state: { trackSeconds: 0.1, ...options.state }, clock });
  phone.provide(phoneModules);
  // Devices read the model catalogue, which asks the installed phone for its platform.
  const devices = (): typeof import('../devices') => require('../devices');
  phone.provideDevices((owner, code) => devices().makeDevice(owner, code));
  phone.provideLazily(() => devices().protocolModules);
  const services = (): typeof import('../services') => require('../services');
  phone.facilities.internet.provide(async () => services().services);
  installPhone(phone.port);
  return phone;
}

/** Lets `ms` of simulated time pass, with everything that falls due in it. */
export const wait = (ms: number) => clock.advance(ms);

/** The simulation's own error goes before whatever the app made of it. */
export function throwCallError(): void {
  const [error] = phone.callErrors.splice(0);
  if (error) throw error;
}

export function followClock(): void {
  const { now } = clock;
  const RealDate = Date;
  class SimulatedDate extends RealDate {
    constructor(...args: unknown[]) {
      // @ts-expect-error: Date's overloads cannot be named as one list
      super(...(args.length > 0 ? args : [now()]));
    }
    static override now = now;
  }
  Object.assign(globalThis, {
    Date: SimulatedDate,
    setTimeout: (callback: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) =>
      clock.setTimeout(() => callback(...args), ms),
    clearTimeout: clock.clearTimeout,
    setInterval: (callback: (...args: unknown[]) => void, ms = 0, ...args: unknown[]) =>
      clock.setInterval(() => callback(...args), ms),
    clearInterval: clock.clearInterval,
    requestAnimationFrame: (callback: (at: number) => void) =>
      clock.setTimeout(() => callback(now()), 16),
    cancelAnimationFrame: clock.clearTimeout,
  });
}
