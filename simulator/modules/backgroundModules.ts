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
    let open = new Set<string>();
    const report = (connectionId: string, isConnected: boolean) =>
      phone.emit('GattOverEdrModule', 'GattOverEdrConnectionEvent', { isConnected, connectionId });
    const follow = () => {
      const linked = new Set(
        phone.linkedDevices().flatMap((device) => device.gattOverEdrId() ?? []),
      );
      for (const id of open.difference(linked)) report(id, false);
      open = open.intersection(linked);
      return linked;
    };
    return {
      start: () => {
        open = follow();
        phone.onChange(() => {
          if (follow().isSubsetOf(open)) return;
          phone.later(() => {
            for (const id of follow().difference(open)) {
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
    let waiting = new Set<string>();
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
        waiting = waiting.union(new Set(connectionIds));
        complete();
      },
      cancelAllConnection: () => waiting.clear(),
    };
  }),
};
