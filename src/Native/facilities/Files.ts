export interface FolderEntry {
  name: string;
  uri: string;
  isFile: boolean;
}

export interface DownloadOptions {
  headers?: Record<string, string>;
  /** The first call tells that the download has begun. iOS makes none in the background. */
  onProgress?: (bytesWritten: number, totalBytes: number) => void;
}

export interface DownloadJob {
  /** Only a status from 200 to 299 brings a file. Rejects when the transfer breaks or is stopped. */
  result: Promise<{ statusCode: number; bytesWritten: number }>;
  stop(): void;
}

export interface UploadJob {
  /** With whatever status the server answers. Rejects when the transfer breaks or is stopped. */
  result: Promise<{ statusCode: number }>;
  stop(): void;
}

/** Files by URI, such as "file:///…/photo.jpg". Whatever makes a file needs its folder to be there. */
export interface Files {
  /** The app's own folders; each URI ends in "/". The system may empty the cache. */
  readonly documents: string;
  readonly cache: string;
  /** Of a file or a folder. */
  exists(uri: string): Promise<boolean>;
  /** A folder goes with all that is in it. Rejects when there is no such thing. */
  remove(uri: string): Promise<void>;
  /** With the folders on the way to it; one that is there stays as it is. */
  makeFolder(uri: string): Promise<void>;
  /** Rejects when there is no such folder. */
  list(folder: string): Promise<FolderEntry[]>;
  /** Replaces a file that is at the destination. */
  move(from: string, to: string): Promise<void>;
  read(uri: string, encoding?: 'base64'): Promise<string>;
  write(uri: string, content: string, encoding?: 'base64'): Promise<void>;
  /** 32 lower-case hexadecimal digits. */
  md5(uri: string): Promise<string>;
  /** Goes on in the background. One that breaks may leave a part of the file behind. */
  download(url: string, uri: string, options?: DownloadOptions): DownloadJob;
  /** A PUT whose body is the file's bytes. */
  upload(url: string, uri: string, headers: Record<string, string>): UploadJob;
}

export interface PickedDocument {
  /** As the user knows it. It may hold any sign: never make a path of it. */
  name: string;
  /** Of the app's own copy, in the cache. */
  uri: string;
}
