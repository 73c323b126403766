import { isIOS } from '../../Utils/Platform';
import { KnownDevices } from '../ConnectionManager/KnownDevices';
import { init as initDebugFlags } from '../DeveloperSettings/DebugFlags';
import { DeviceColor } from '../DeviceSettings/DeviceColor/DeviceColor';
import { IosLastChangedName } from '../DeviceSettings/DeviceName/IosLastChangedName';
import { AppSetup } from './AppSetup';
import { runSteps, type StartStep } from './startSteps';

const stores = (): StartStep[] => [
  // First, since it also switches the log on.
  { name: 'debug settings', run: initDebugFlags },
  { name: 'set-up record', run: AppSetup.load },
  { name: 'known devices', run: KnownDevices.load },
  { name: 'device colours', run: DeviceColor.load },
  ...(isIOS() ? [{ name: 'last device names', run: IosLastChangedName.load }] : []),
];

let isLoaded = false;

/** Reads what the app remembers from earlier runs, once. */
export async function initialzieStorage(): Promise<void> {
  if (isLoaded) return;
  isLoaded = true;
  await runSteps(stores());
}
