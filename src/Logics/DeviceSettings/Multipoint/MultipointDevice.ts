import { BtProfile } from '../../../Models/DeviceSettingTypes';

/** A phone, laptop or other player that the device is paired with. */
export interface MultipointDevice {
  connectionType: 'BrEdr' | 'LeAudio';
  /** May be empty. */
  name: string;
  address: string;
  isConnected: boolean;
  /** The device plays what this source sends. */
  isActive: boolean;
  /** Sources on LE Audio have no profiles. */
  connectedProfile?: BtProfile;
  supportedProfile?: BtProfile;
}

export const isBtProfile = (value: unknown): value is BtProfile =>
  Object.values<unknown>(BtProfile).includes(value);

export const hasProfile = (profiles: BtProfile | undefined, profile: BtProfile): boolean =>
  ((profiles ?? BtProfile.None) & profile) !== 0;
