/** The device cannot do what it is asked for, such as naming a source that it does not know. */
export class RefusedRequest extends Error {
  override readonly name = 'RefusedRequest';
}
