/** The native modules that tell how strong a device's signal is at the phone. */
import type { NativeModules } from '../../src/Native/modules';
import { meets, type SimulatedDevice } from '../devices/SimulatedDevice';
import type { SimulatedPhone } from '../phone/SimulatedPhone';

const LINK_MS = 200;

/** A device makes a reading fail by its method's name, as `refuse: ['getRssi']`. */
const refuses = (device: SimulatedDevice, method: string) => meets(device.faults.refuse, method);

function bleRssi(phone: SimulatedPhone): NativeModules['BleRssi'] {
  const { radio } = phone.facilities;
  return {
    getRssi: () =>
      phone.answer(() => {
        const device = phone
          .linkedDevices()
          .find(({ state }) => state.address === radio.signalScan);
        if (device && refuses(device, 'getRssi')) throw new Error('The scan failed');
        return device?.state.signal.primary ?? 0;
      }),
    startScan: (address) => {
      radio.signalScan = address;
    },
    stopScan: () => {
      radio.signalScan = undefined;
    },
  };
}

function bleConnectionManager(phone: SimulatedPhone): NativeModules['BleConnectionManagerModule'] {
  const { signalLinks: links } = phone.facilities.radio;
  const wanted = new Set<string>();
  /** Only the bud that advertises keeps a link. */
  const deviceOf = (uuid: string) =>
    phone.linkedDevices().find((device) => device.advertisement()?.connectionId === uuid);
  const dropLost = () => {
    for (const uuid of [...links].filter((id) => !deviceOf(id))) {
      links.delete(uuid);
      phone.emit('BleConnectionManagerModule', 'BluetoothManagerPeripheralDisconnected', { uuid });
    }
  };
  return {
    initBluetooth: () => void phone.onChange(dropLost),
    connect: (uuid) => {
      wanted.add(uuid);
      return phone.work(() => {
        if (!wanted.has(uuid) || !deviceOf(uuid)) return null;
        links.add(uuid);
        return uuid;
      }, LINK_MS);
    },
    cancelConnection: (uuid) => {
      wanted.delete(uuid);
      links.delete(uuid);
    },
    readRssi: (uuid) =>
      phone.answer(() => {
        const device = links.has(uuid) ? deviceOf(uuid) : undefined;
        return device && !refuses(device, 'readRssi') ? device.state.signal.primary : null;
      }),
  };
}

export const signalModules = {
  BleRssi: (phone: SimulatedPhone) => (phone.os === 'android' ? bleRssi(phone) : undefined),
  BleConnectionManagerModule: (phone: SimulatedPhone) =>
    phone.os === 'ios' ? bleConnectionManager(phone) : undefined,
};
