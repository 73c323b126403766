/** The native modules that work while the app is in the background. */
import type { NativeModules } from '../../src/Native/modules';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

type Factories = {
  [N in keyof NativeModules]?: (phone: SimulatedPhone) => NativeModules[N] | undefined;
};

const only = <T>(os: SimulatedPhone['os'], make: (phone: SimulatedPhone) => T) => {
  return (phone: SimulatedPhone) => (phone.os === os ? make(phone) : undefined);
};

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
    let running = false;
    return {
      start: () => {
        running = true;
      },
      stop: () => {
        running = false;
      },
      isRunning: () => phone.answer(() => running),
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
    const associated = new Set<string>();
    const observed = new Set<string>();
    return {
      isAssociated: (address) => phone.answer(() => associated.has(address)),
      associate: (address) =>
        phone.answer(() => {
          associated.add(address);
          return true;
        }),
      startObserving: (address) => phone.answer(() => void observed.add(address)),
      stopObserving: (address) => phone.answer(() => void observed.delete(address)),
    };
  }),

  GattOverEdrModule: only('ios', (phone) => {
    const open = new Set<string>();
    const report = (connectionId: string, isConnected: boolean) =>
      phone.emit('GattOverEdrModule', 'GattOverEdrConnectionEvent', { isConnected, connectionId });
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
        for (const id of follow()) open.add(id);
        phone.onChange(() => {
          if (follow().length === 0) return;
          phone.later(() => {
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
    const waiting = new Set<string>();
    const complete = () => {
      for (const uuid of idsNear(phone)) {
        if (!waiting.delete(uuid)) continue;
        phone.emit('BackgroundBleConnection', 'BackgroundBleConnectionEvent', {
          isConnected: true,
          uuid,
        });
      }
    };
    return {
      initBluetooth: () => void phone.onChange(complete),
      startConnection: (connectionIds) => {
        for (const id of connectionIds) waiting.add(id);
        complete();
      },
      cancelAllConnection: () => waiting.clear(),
    };
  }),
};
