import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../Logics/ConnectedDevice/DeviceAppSettings';

/** The two ways to assign the keys of LUN6. The app remembers it; the device knows no difference. */
export const KeyAssignMethod = { FULL_CUSTOM: 0, PATTERN: 1 } as const;
export type KeyAssignMethod = (typeof KeyAssignMethod)[keyof typeof KeyAssignMethod];

export const storedMethod = (): KeyAssignMethod =>
  getDeviceAppSetting('lun6KeyAssignMode')?.mode === KeyAssignMethod.PATTERN
    ? KeyAssignMethod.PATTERN
    : KeyAssignMethod.FULL_CUSTOM;

export const needsFirstGuide = () =>
  getDeviceAppSetting('lun6KeyAssignMode')?.needFirstGuide !== false;

export const storeMethod = (mode: KeyAssignMethod) =>
  saveDeviceAppSetting('lun6KeyAssignMode', { mode, needFirstGuide: false });
