import { atom } from 'jotai';

/** An enum for its way back from the value to the name, which the log shows. */
export enum FwUpdateServiceStatus {
  /** Nothing known: not checked yet, the last query failed, or the service has stopped. */
  IDLE = 0,
  VERSION_CHECKING = 1,
  DOWNLOADABLE = 2,
  DOWNLOADING = 3,
  /** The file is at hand. */
  UPDATABLE = 4,
  UPDATING = 5,
  NO_NEED_UPDATE = 6,
}

export const FwUpdateServiceStatusState = atom<FwUpdateServiceStatus>(FwUpdateServiceStatus.IDLE);
