/** The place of the bars for firmware updates, quick hear-through and talk-through. */
export const DeviceHomeNotificationContents = () => null;
