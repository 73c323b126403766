/** Callers tell these errors apart with `instanceof`; the message is for the log. */
export class BaseError extends Error {
  // Written out in every class: in the minified release, constructor.name is a single letter.
  override readonly name: string = 'BaseError';
}

/** Another app already holds a connection to the device. */
export class ConnectionLimitError extends BaseError {
  override readonly name = 'ConnectionLimitError';
}

/** The device's classic Bluetooth link belongs to another phone. */
export class EdrBleNotMatchedError extends BaseError {
  override readonly name = 'EdrBleNotMatchedError';
}

/** The setting needs both earbuds and one is away. */
export class NoSecondaryBudError extends BaseError {
  override readonly name = 'NoSecondaryBudError';
}

/** The device reported a colour that its model does not come in. */
export class UnsupportedColorIdError extends BaseError {
  override readonly name = 'UnsupportedColorIdError';
}

/** The connected device's transport lacks an operation. */
export class NotImplementedError extends BaseError {
  override readonly name = 'NotImplementedError';

  constructor(operation: string) {
    super(`${operation}: This method is not implemented`);
  }
}
