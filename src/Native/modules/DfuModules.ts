/**
 * The chip makers' update libraries. They take a file by its plain path, not by a URI. Once a transfer
 * has started, its failures come as events.
 */

export interface GaiaV3DfuModule {
  initialize(): void;
  /** The second argument is always 31. */
  startUpgrade(filePath: string, option: number): void;
  /** "END" with ABORTED follows. */
  abortUpgrade(): void;
  dispose(): void;
}

export type GaiaV3UpdateState =
  | 'INITIALISATION'
  | 'UPLOAD'
  | 'VALIDATION'
  | 'REBOOT'
  | 'VERIFICATION'
  | 'COMPLETE'
  | 'END'
  | 'RECONNECTING'
  | 'ABORTING'
  | 'ABORTED';

export type GaiaV3EndType =
  'SILENT_COMMIT' | 'COMPLETE' | 'UPGRADE_IN_PROGRESS_WITH_DIFFERENT_ID' | 'ABORTED';

export interface GaiaV3DfuModuleEvents {
  /** Percent, with a fraction. */
  UPLOAD_PROGRESS: { progress: number };
  STATE: { state: GaiaV3UpdateState };
  /** The module answers it by itself. */
  CONFIRMATION: { confirmation: string };
  /** "END" with ABORTED should follow. */
  ERROR: { message: string };
  END: { type: GaiaV3EndType };
}

export interface AirohaDfuModule {
  startUpgrade(filePath: string): void;
  abortUpgrade(): void;
  /** Lets the device restart into the firmware that it has received. */
  commitUpgrade(): void;
}

export type AirohaUpdateState =
  | 'STATUS_SUCCEED'
  | 'STATUS_FAILED'
  | 'STATUS_CANCELED'
  | 'STATUS_UNKNOWN'
  | 'STATUS_STARTED'
  | 'STATUS_REBOOT'
  | 'STATUS_AUTO_REBOOT'
  | 'STATUS_READY_TO_UPDATE_FILESYSTEM';

export interface AirohaDfuModuleEvents {
  UPLOAD_PROGRESS: { progress: number };
  STATE: { state: AirohaUpdateState };
  ERROR: { message: string };
}

/** The whole firmware, or its voice prompts alone. */
export type RtkWorkMode = 'NORMAL' | 'VPOTA';

/** The part of `RtkDfuModule` that transfers. */
export interface RtkOta {
  getActiveBank(): Promise<number>;
  /** Rejects when the transfer cannot start. */
  startOta(options: {
    filePath: string;
    /** The connection id. */
    targetAddr: string;
    versionCheckEnabled: boolean;
    mode: RtkWorkMode;
    vpId: number;
  }): Promise<void>;
  abortOta(): void;
}

export interface RtkDfuModuleEvents {
  /** Percent of the image that is being sent: a pair goes from 0 to 100 twice. */
  rtkOtaProgress: { progress: number };
  rtkOtaPreparingSecondBud: undefined;
  /** In place of "rtkOtaComplete", from a device that waits to be restarted. */
  rtkOtaPendingReboot: undefined;
  rtkOtaComplete: undefined;
  rtkOtaError: { errorCode: number };
}

/** The part of `GaiaV2Module` that updates. It brings the command link back after a restart. */
export interface GaiaV2Upgrade {
  /** The flags on iOS only: Android decides both by itself. */
  startUpgrading(filePath: string, keepUpdateMode?: boolean, useRwcp?: boolean): void;
  /** iOS only. */
  setRwcpMaxLength(length: number): void;
  cancelUpgrading(): void;
  sendUpdateConfirmation(confirmationType: number, accept: boolean): void;
}

/** Payloads may be missing or incomplete. */
export interface GaiaV2UpgradeEvents {
  upgradeProgress: { progress?: number } | undefined;
  upgradeFailed: { errorCode?: number; errorMessage?: string } | undefined;
  upgradeConfirmation: { confirmationType: number } | undefined;
  upgradeCompleted: undefined;
}
