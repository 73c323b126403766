import { messages } from '../../Localization/messages';
import { BaseError } from '../../Models/errors';
import { removePeriod } from '../../Utils/Converters';

export const Rudi360raErrorCode = {
  /** Through the call's `CancelSource`: its caller ends quietly. */
  CANCELED: 'CANCELED',
  /** A time limit has passed. */
  NETWORK_IS_UNAVAILABLE: 'NETWORK_IS_UNAVAILABLE',
  /** The service answered with an error status. */
  SERVICE_IS_UNAVALABLE: 'SERVICE_IS_UNAVALABLE',
  ERROR: 'ERROR',
} as const;
export type Rudi360raErrorCode = keyof typeof Rudi360raErrorCode;

export class Rudi360raError extends BaseError {
  override readonly name = 'Rudi360raError';

  constructor(
    readonly code: Rudi360raErrorCode,
    message = '',
  ) {
    super(message);
  }
}

export const isCancellation = (error: unknown): boolean =>
  error instanceof Rudi360raError && error.code === Rudi360raErrorCode.CANCELED;

/** Never the whole error: that of a request may hold the key and both photos. */
export function describeError(error: unknown): string {
  if (error instanceof Rudi360raError) return `${error.name} ${error.code}: ${error.message}`;
  return error instanceof Error ? `${error.name}: ${error.message}` : 'unknown error';
}

/** What the dialogs say for every failure. */
export const rudi360raDefaultErrorTitle = () => removePeriod(messages.RA_56_02);
export const rudi360raDefaultErrorMessage = () => `・${messages.RA_56_03}\n・${messages.RA_56_05}`;
