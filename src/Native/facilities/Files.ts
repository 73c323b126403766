/** Files by URI, such as "file:///…/photo.jpg". */
export interface Files {
  /** The app's own cache and document folders; each URI ends in "/". */
  folders(): string[];
  exists(uri: string): Promise<boolean>;
  /** Rejects when there is no such file. */
  remove(uri: string): Promise<void>;
}
