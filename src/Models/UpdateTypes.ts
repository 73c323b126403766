/** Boot mode of a device around an older-style update; `UNSPECIFIED` when it cannot be read. */
export const BootMode = { UNSPECIFIED: 0, NORMAL_MODE: 1, UPDATE_MODE: 2 } as const;
export type BootMode = (typeof BootMode)[keyof typeof BootMode];

/** How the firmware file that carries the voice prompts is chosen from the server's list. */
export const VpUpdateType = { ALLIMAGES: 'ALLIMAGES', DIFFERENTIAL: 'DIFFERENTIAL' } as const;
export type VpUpdateType = (typeof VpUpdateType)[keyof typeof VpUpdateType];

/** The longest time of an update that users are told where the record names none. */
export const USUAL_UPDATE_MINUTES = '60';
