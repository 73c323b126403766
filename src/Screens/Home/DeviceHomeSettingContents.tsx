/** The place of the setting cards. */
export const DeviceHomeSettingContents = () => null;
