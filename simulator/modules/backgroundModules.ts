/** The native modules that work while the app is in the background. */
import type { NativeModules } from '../../src/Native/modules';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

/**
 * A factory answers undefined where the phone has no such module, be it for its system or for its
 * version.
 */
type Factories = {
  [N in keyof NativeModules]?: (phone: SimulatedPhone) => NativeModules[N] | undefined;
};

/**
 * Builds a factory that calls make on one system and gives undefined on the other, so make need
 * not check the system itself.
 */
const only = <T>(os: SimulatedPhone['os'], make: (phone: SimulatedPhone) => T) => {
  return (phone: SimulatedPhone) => (phone.os === os ? make(phone) : undefined);
};

/** Android 13. */
const FIRST_WITH_COMPANIONS = 33;

/** The audio link comes first. */
const GATT_AFTER_AUDIO_MS = 400;

/** Devices in reach, by the ids under which iOS knows them. */
const idsNear = (phone: SimulatedPhone) =>
  phone.linkedDevices().flatMap((device) => device.advertisement()?.connectionId ?? []);

/** By hand: the script engine of the phones, where this runs too, may lack the methods of newer sets. */
const without = (ids: ReadonlySet<string>, others: ReadonlySet<string>) =>
  [...ids].filter((id) => !others.has(id));

export const backgroundModules: Factories = {
  MainForegroundService: only('android', (phone) => {
    const { shown, faults } = phone.facilities;
    const show = (text: string | undefined) => {
      shown.foregroundService = text;
      phone.changed();
    };
    // The refusal comes as an event and not as an exception from start, and the text shown before
    // stays as it was.
    const refuse = () =>
      phone.emit('MainForegroundService', 'onMainForegroundServiceError', {
        error: 'ForegroundServiceStartNotAllowedException',
      });
    return {
      start: (text) => (faults.foregroundService ? refuse() : show(text)),
      stop: () => show(undefined),
      isRunning: () => phone.answer(() => shown.foregroundService !== undefined),
    };
  }),

  WillTerminateNotificationModule: only('ios', (phone) => {
    const { shown } = phone.facilities;
    return {
      setNotificationMessage: (text) => {
        shown.willTerminateMessage = text;
      },
      clearNotificationMessage: () => {
        shown.willTerminateMessage = undefined;
      },
    };
  }),

  CompanionDeviceManagerModule: only('android', (phone) => {
    if (phone.state.osVersion < FIRST_WITH_COMPANIONS) return undefined;
    // Being a key is what counts: the value false stands for a device that is associated but not
    // observed.
    const isAssociated = (address: string) => address in phone.state.companions;
    const keep = (address: string, isObserved: boolean) =>
      phone.set({ companions: { ...phone.state.companions, [address]: isObserved } });
    const observe = (isObserved: boolean) => (address: string) =>
      phone.answer(() => {
        // Without this check, keep would add the address and so associate it by the way.
        if (!isAssociated(address)) throw new Error(`${address} is not associated`);
        keep(address, isObserved);
      });
    return {
      isAssociated: (address) => phone.answer(() => isAssociated(address)),
      associate: (address) =>
        phone.answer(() => {
          // With the fault set nothing is stored, and the answer tells what held before: false for
          // a new address, true for one that was associated already.
          if (!phone.facilities.faults.association) keep(address, false);
          return isAssociated(address);
        }),
      startObserving: observe(true),
      stopObserving: observe(false),
    };
  }),

  GattOverEdrModule: only('ios', (phone) => {
    const open = new Set<string>();
    const report = (connectionId: string, isConnected: boolean) =>
      phone.emit('GattOverEdrModule', 'GattOverEdrConnectionEvent', { isConnected, connectionId });
    // Closes and reports what is no longer linked, and returns what is linked but not yet open.
    // With A and B open and B and C linked, A is reported as gone and C is returned. Opening is
    // left to the caller, who decides when and whether to report it.
    const follow = () => {
      const linked = new Set(
        phone.linkedDevices().flatMap((device) => device.gattOverEdrId() ?? []),
      );
      for (const id of without(open, linked)) {
        open.delete(id);
        report(id, false);
      }
      return without(linked, open);
    };
    return {
      start: () => {
        // What is linked at the start is opened without an event; getConnectedUuid tells of it.
        for (const id of follow()) open.add(id);
        phone.onChange(() => {
          if (follow().length === 0) return;
          phone.later(() => {
            // Asked again after the wait: a device that left meanwhile is not reported, and one
            // that an earlier wait has opened is not reported twice.
            for (const id of follow()) {
              open.add(id);
              report(id, true);
            }
          }, GATT_AFTER_AUDIO_MS);
        });
      },
      getConnectedUuid: () => phone.answer(() => [...open]),
    };
  }),

  BackgroundBleConnection: only('ios', (phone) => {
    const waiting = phone.facilities.radio.pending;
    const complete = () => {
      for (const uuid of idsNear(phone)) {
        // delete tells whether the id was waited for, so each request is answered once and a later
        // link needs a new startConnection.
        if (!waiting.delete(uuid)) continue;
        phone.emit('BackgroundBleConnection', 'BackgroundBleConnectionEvent', {
          isConnected: true,
          uuid,
        });
      }
    };
    return {
      // Devices that link after startConnection are noticed only through this subscription.
      initBluetooth: () => void phone.onChange(complete),
      startConnection: (connectionIds) => {
        for (const id of connectionIds) waiting.add(id);
        // A device that is linked already may bring no further change, so it is looked for at
        // once.
        complete();
      },
      cancelAllConnection: () => waiting.clear(),
    };
  }),
};
