import { type FwDownloadInfo, ServerIfController } from '../Logics/AppService/ServerIfController';
import type { NkDevice } from '../Logics/ConnectedDevice/NkDevice';
import { logDebug, logDebugError } from '../Utils/log';
import { FwLocalFile } from './FwLocalFile';
import { FwInfoType, type LatestFwInfo } from './LatestFwInfo';

/** Firmware goes first: it takes the one slot from whatever is being downloaded. */
export async function freeDownloadSlot(): Promise<void> {
  await FwLocalFile.mkFwDir();
  if (!ServerIfController.isDownloadable()) await ServerIfController.cancelDownloadFile();
}

export async function downloadFwFile(info: FwDownloadInfo, { path }: FwLocalFile): Promise<void> {
  const { success } = await ServerIfController.downloadFile(info, path);
  if (!success) throw new Error('Failed to download FW update file');
  logDebug(`Download complete: ${path}`);
}

/** Knows which files of a fetched record are stored, and gets the others. */
export class FwFileDownloader {
  readonly downloadedFile: FwLocalFile;
  readonly slaveDownloadedFile: FwLocalFile | undefined;

  constructor(
    { modelInfo: { modelName } }: NkDevice,
    private readonly latest: LatestFwInfo,
  ) {
    const { versionString, downloadInfo, slaveVersionString = '', slaveDownloadInfo } = latest;
    this.downloadedFile = new FwLocalFile(modelName, versionString, downloadInfo?.checksum ?? '');
    if (latest.type === FwInfoType.MULTI_FILE_TW && slaveDownloadInfo) {
      const { checksum } = slaveDownloadInfo;
      this.slaveDownloadedFile = new FwLocalFile(modelName, slaveVersionString, checksum, true);
    }
  }

  /** Bytes. */
  async getDownloadSize(): Promise<number> {
    return (await this.missing()).reduce((sum, { info }) => sum + info.size, 0);
  }

  async needDownload(): Promise<boolean> {
    return (await this.missing()).length > 0;
  }

  async download(): Promise<void> {
    await freeDownloadSlot();
    for (const { info, file } of await this.missing()) await downloadFwFile(info, file);
  }

  /** The path is that of one of these files, and it still has the server's digest. */
  async isIntact(path: string): Promise<boolean> {
    const files = [this.downloadedFile, this.slaveDownloadedFile];
    return (await files.find((file) => file?.path === path)?.exists()) ?? false;
  }

  private async missing() {
    const { type, downloadInfo, slaveDownloadInfo } = this.latest;
    const secondary = type === FwInfoType.MULTI_FILE_TW ? slaveDownloadInfo : undefined;
    const missing: Array<{ info: FwDownloadInfo; file: FwLocalFile }> = [];
    for (const { info, file } of [
      { info: downloadInfo, file: this.downloadedFile },
      { info: secondary, file: this.slaveDownloadedFile },
    ]) {
      if (info && file && !(await file.exists().catch(logDebugError))) missing.push({ info, file });
    }
    return missing;
  }
}
