/*
 * Imitates the system's settings with three pages: Bluetooth with its devices, the location
 * switch, and the app's permissions. The end of the page's name picks one, and a name that fits
 * neither of the first two gets the permissions. The pages keep no state of their own: they read
 * the phone's state, and each switch or button changes it through the phone.
 */
import type { PermissionStatus } from '../../src/Native/facilities/Permissions';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { Switch } from './Switch';
import { useSimulatedPhone } from './useSimulatedPhone';

interface Props {
  phone: SimulatedPhone;
  page: string;
  /** The one that the visitor has in hand. */
  device: string;
}

/** What the app sends its user to: the few settings of the system that matter to it. */
export default function SettingsPage({ phone, page, device }: Props) {
  useSimulatedPhone(phone);
  // LocationPage is a const from further down. It can be used here because this runs at render,
  // after the whole module has been evaluated.
  const Page = page.endsWith('Bluetooth')
    ? BluetoothPage
    : page.endsWith('Location')
      ? LocationPage
      : AppPage;
  return (
    <div className="settings" role="dialog" aria-label="System settings">
      <button type="button" className="return" onClick={() => phone.foreground()}>
        ‹ Norvek
      </button>
      <Page phone={phone} device={device} />
    </div>
  );
}

function BluetoothPage({ phone, device }: Omit<Props, 'page'>) {
  const { bluetooth, links } = phone.state;
  // The Set drops repeats but keeps first places, and the codes must be unique as they serve as
  // React keys. With LUN6 in hand and DAR6 linked, the list is LUN6, DAR6, ORB6, LUN7.
  const near = [...new Set([device, ...links, 'ORB6', 'LUN6', 'LUN7', 'DAR6'])];
  return (
    <>
      <h1>Bluetooth</h1>
      <Switch label="Bluetooth" on={bluetooth} set={(on) => phone.setBluetooth(on)} />
      {bluetooth && <h2>Devices nearby</h2>}
      {bluetooth &&
        near.map((code) => (
          <button
            type="button"
            className="field"
            key={code}
            onClick={() => (links.includes(code) ? phone.unlink(code) : phone.link(code))}
          >
            {phone.device(code).bluetoothInfo().name}
            <small>{links.includes(code) ? 'Connected' : 'Not connected'}</small>
          </button>
        ))}
    </>
  );
}

const LocationPage = ({ phone }: Omit<Props, 'page'>) => (
  <>
    <h1>Location</h1>
    <Switch label="Use location" on={phone.state.location} set={(on) => phone.setLocation(on)} />
  </>
);

/**
 * For each system, the label that the page shows and the name under which the phone's state keeps
 * that permission.
 */
const PERMISSIONS = {
  android: {
    'Nearby devices': 'android.permission.BLUETOOTH_CONNECT',
    Location: 'android.permission.ACCESS_COARSE_LOCATION',
    'Location all the time': 'android.permission.ACCESS_BACKGROUND_LOCATION',
    Camera: 'android.permission.CAMERA',
    Microphone: 'android.permission.RECORD_AUDIO',
    Notifications: 'notifications',
  },
  ios: {
    Bluetooth: 'ios.permission.BLUETOOTH',
    'Location while in use': 'ios.permission.LOCATION_WHEN_IN_USE',
    'Location always': 'ios.permission.LOCATION_ALWAYS',
    Camera: 'ios.permission.CAMERA',
    Microphone: 'ios.permission.MICROPHONE',
    Notifications: 'notifications',
  },
};

function AppPage({ phone }: Omit<Props, 'page'>) {
  const { permissions } = phone.state;
  // Copies the map with one entry replaced, so the other permissions stay as they are. Switching
  // off stores 'blocked' instead of removing the entry; a switch shows as on for 'granted' alone.
  const decide = (name: string, status: PermissionStatus) =>
    phone.set({ permissions: { ...permissions, [name]: status } });
  return (
    <>
      <h1>Permissions of Norvek</h1>
      {Object.entries(PERMISSIONS[phone.os]).map(([label, name]) => (
        <Switch
          key={name}
          label={label}
          on={permissions[name] === 'granted'}
          set={(on) => decide(name, on ? 'granted' : 'blocked')}
        />
      ))}
    </>
  );
}
