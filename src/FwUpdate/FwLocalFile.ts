import {
  documentPath,
  getMd5,
  mkdir,
  removeFileIfExist,
  removeFilesByPrefix,
} from '../Logics/AppService/fileUtils';
import { phone } from '../Native/phone';
import { logDebugError, logDebugYellowBox } from '../Utils/log';

const FOLDER = 'fw_files';

const prefixOf = (modelName: string) => `${modelName.toLowerCase()}_`;

/** One stored update file. Editions of a version share a name: the digest tells them apart. */
export class FwLocalFile {
  readonly path: string;

  constructor(
    modelName: string,
    version: string,
    private readonly md5: string,
    isSecondary = false,
  ) {
    const name = `${prefixOf(modelName)}${version}${isSecondary ? '_slave' : ''}.bin`;
    this.path = documentPath(FOLDER, name);
  }

  static mkFwDir = (): Promise<void> => mkdir(documentPath(FOLDER)).catch(logDebugError);

  static async removeAll(modelName: string): Promise<void> {
    await FwLocalFile.mkFwDir();
    await removeFilesByPrefix(documentPath(FOLDER), prefixOf(modelName));
  }

  /** With the expected digest. */
  async exists(): Promise<boolean> {
    if (!this.md5 || !(await phone().files.exists(this.path))) return false;
    return (await getMd5(this.path)) === this.md5;
  }

  remove(): Promise<void> {
    return removeFileIfExist(this.path).catch(() => logDebugYellowBox('Failed to remove file'));
  }
}
