import { ByteReader, type Reading } from '../fields';

/** The data of a reply; `failure` is the error of one that is too short. */
export class Reply extends ByteReader {
  constructor(
    data: number[],
    private readonly failure: string,
  ) {
    super(data);
  }

  override malformed(): Error {
    return new Error(this.failure);
  }
}

/** Devices repeat what was set; nobody needs it, but a reply without it is broken. */
export const echo = (length = 1): Reading<void> => ({
  read: (bytes) => {
    bytes.take(length);
  },
});
