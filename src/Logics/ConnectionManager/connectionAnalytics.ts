import { phone } from '../../Native/phone';
import { int2Hex } from '../../Utils/Converters';
import { logAnalyticsEvent } from '../Analytics/logAnalyticsEvent';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { BatteryInfoFunc } from '../DeviceSettings/BatteryInfo/BatteryInfoFunc';
import { FirmwareVersionFunc } from '../DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { MultipointFunc } from '../DeviceSettings/Multipoint/MultipointFunc';
import { MisplaceAlertFunc } from '../MisplaceAlert/MisplaceAlertFunc';
import { MisplaceAlertUtils } from '../MisplaceAlert/MisplaceAlertUtils';
import {
  isAuthorizedLocationAlways,
  isAuthorizedLocationPermissionForLocator,
  isAuthorizedNotifications,
} from '../Permissions/Permissions';
import { ProductLocatorFunc } from '../ProductLocator/ProductLocatorFunc';
import { KnownDevices } from './KnownDevices';

async function locationAccess(): Promise<string> {
  const forLocator = await isAuthorizedLocationPermissionForLocator();
  if (await isAuthorizedLocationAlways()) return 'always';
  return forLocator ? 'limited' : 'blocked';
}

/** Reports a fresh connection. Start it before the device joins the known ones. */
export async function setAnalyticsEvents(device: NkDevice): Promise<void> {
  const { connectionId, connectionType, modelInfo } = device;
  const { analytics, app } = phone();
  const isFirst = !KnownDevices.getByConnectionId(connectionId);
  await analytics.setUserProperties({ first_connected_session: `${isFirst}` });
  const location_permission = await locationAccess();
  const notification_permission = `${await isAuthorizedNotifications()}`;
  await analytics.setUserProperties({ location_permission, notification_permission });

  logAnalyticsEvent('Connection', {
    device: modelInfo.modelName,
    remainBattery: BatteryInfoFunc.getRefBatteryInfo().primaryLevel,
    fwVersion: int2Hex(FirmwareVersionFunc.getRefRch(), false),
    isEnabledLocator: ProductLocatorFunc.isEnabled(),
    supportMisplaceAlert: MisplaceAlertUtils.isSupport(device),
    isEnabledMisplaceAlert: MisplaceAlertFunc.isEnabled(),
    connectionType,
    isBackground: app.state === 'background',
  });

  const sources = MultipointFunc.getRefPairedDeviceList();
  const activeDevice = sources.filter(({ isConnected }) => isConnected).length;
  logAnalyticsEvent('DetectMultipointDevices', {
    device: modelInfo.modelName,
    activeDevice,
    knownDevice: sources.length - activeDevice,
  });
}
