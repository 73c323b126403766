import { getDefaultStore } from 'jotai';
import { NoSecondaryBudError } from '../../Models/errors';
import type { ServiceType } from '../../Models/ServiceType';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { BudsInfoState } from '../DeviceSettings/BudsInfo/BudsInfoState';
import { needSlaveForSetting } from './DeviceUtils';

export const BudsInfoUtils = {
  /** Operations call it before they change a cell or the device, so there is nothing to undo. */
  throwNoSecondaryErrorIfNeed(device: NkDevice | null | undefined, service: ServiceType): void {
    if (!needSlaveForSetting(device, service)) return;
    if (getDefaultStore().get(BudsInfoState).isSecondaryConnected) return;
    throw new NoSecondaryBudError('Invalid state: Secondary is disconnected');
  },
};
