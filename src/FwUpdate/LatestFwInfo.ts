import { type FwDownloadInfo, ServerIfController } from '../Logics/AppService/ServerIfController';
import type { NkDevice } from '../Logics/ConnectedDevice/NkDevice';
import {
  enableFwDowngrade,
  isEnabledSkipSlaveUpdate,
} from '../Logics/DeveloperSettings/DebugFlags';
import { DeviceColor } from '../Logics/DeviceSettings/DeviceColor/DeviceColor';
import { FirmwareVersionFunc } from '../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionFunc';
import { GfpsModelIdFunc } from '../Logics/DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import { VpIdFunc } from '../Logics/DeviceSettings/VpId/VpIdFunc';
import { supportFwUpdateV2, supportVpUpdate } from '../Logics/DeviceUtils/DeviceUtils';
import { VpUpdateType } from '../Models/UpdateTypes';
import { int2Hex } from '../Utils/Converters';
import { logDebug } from '../Utils/log';

export enum FwInfoType {
  /** One file, for the connected device or bud alone. */
  SINGLE_FILE = 0,
  /** One file for both buds. */
  SINGLE_FILE_TW = 1,
  /** The secondary bud has a file and a version of its own. */
  MULTI_FILE_TW = 2,
}

const ENDING = '.bin';
const SLAVE_ENDING = '_slave.bin';
const VERSION_DIGITS = 4;
const DEFAULT_VP_ID = '0012';

export const getVpIdFromOtaFileName = (name: string): string | null =>
  /.+_vp(\d{4}).bin/.exec(name)?.[1] ?? null;

function appCodeOf({ modelInfo: { modelName, supportFeatures } }: NkDevice): string {
  const code = supportFeatures.fwUpdateAppCode || modelName;
  return supportFeatures.fwUpdateGfpsAppCode
    ? `${code}-${GfpsModelIdFunc.getRefGfpsModelId()}`
    : code;
}

function byVoicePrompts({ modelInfo }: NkDevice, candidates: FwDownloadInfo[]) {
  const withId = (id: string | null) =>
    candidates.find(({ name }) => getVpIdFromOtaFileName(name) === id);
  const { vpUpdateType } = modelInfo.supportFeatures;
  if (vpUpdateType === VpUpdateType.DIFFERENTIAL) return withId(null);
  if (vpUpdateType === VpUpdateType.ALLIMAGES) {
    return withId(VpIdFunc.getRefVpId()) ?? withId(DEFAULT_VP_ID);
  }
  throw new Error(`_selectDownloadInfo: unknown vpUpdateType ${vpUpdateType}`);
}

function byColour({ deviceId, modelInfo }: NkDevice, candidates: FwDownloadInfo[]) {
  const suffixes = modelInfo.colorIdDeps?.fwUpdateFileSuffix ?? {};
  const own = suffixes[DeviceColor.getColorId(deviceId)];
  return candidates.find(({ name }) => {
    const isOf = (suffix: string) => suffix !== '' && name.endsWith(suffix + ENDING);
    return own ? isOf(own) : !Object.values(suffixes).some(isOf);
  });
}

/** The latest firmware for one device: fetched once, with the files that are meant for this very one. */
export class LatestFwInfo {
  versionString = '';
  version = 0;
  slaveVersionString: string | undefined;
  slaveVersion: number | undefined;
  downloadInfo: FwDownloadInfo | undefined;
  slaveDownloadInfo: FwDownloadInfo | undefined;
  allDownloadInfo: FwDownloadInfo[] = [];
  /** Falls to SINGLE_FILE once the secondary bud is found up to date. */
  type = FwInfoType.SINGLE_FILE;

  private isFetched = false;
  private allowsDowngrade = false;

  constructor(private readonly device: NkDevice) {}

  /** Strict, since the text becomes part of a path. */
  static parseVersionNumber(text: string): number {
    const version = /^[\da-f]{1,4}$/i.test(text) ? Number.parseInt(text, 16) : 0;
    if (version === 0) throw new Error('parse error: invalid version string');
    return version;
  }

  async fetch(): Promise<void> {
    if (this.isFetched) throw new Error('Invalid state: LatestFwInfo has already been fetched.');
    const { success, data } = await ServerIfController.getLatestVersionInfo(appCodeOf(this.device));
    if (success !== true) throw new Error('Failed to get lastes FW version');
    this.version = LatestFwInfo.parseVersionNumber(data?.version ?? '');
    this.versionString = String(data?.version);
    this.allDownloadInfo = data?.files ?? [];
    this.chooseMainFile();
    this.readSecondaryPart();
    this.isFetched = true;
    this.allowsDowngrade = await enableFwDowngrade();
    if (await isEnabledSkipSlaveUpdate()) this.type = FwInfoType.SINGLE_FILE;
  }

  needUpdate(): boolean {
    if (!this.isFetched) throw new Error('Invalid state');
    const primary = FirmwareVersionFunc.getRefPrimary();
    logDebug(`needUpdate: current=${int2Hex(primary, false)} latest=${this.versionString}`);
    if (this.allowsDowngrade) return true;
    // Before the primary's test, since it may lower the type.
    const isSecondaryOld =
      !!this.device.modelInfo.isRoleSwap &&
      this.needSlaveUpdate(FirmwareVersionFunc.getRefSecondary());
    return isSecondaryOld || primary < this.version;
  }

  needSlaveUpdate(secondaryVersion: number): boolean {
    if (!this.isFetched) throw new Error('Invalid state');
    if (this.type === FwInfoType.SINGLE_FILE) return false;
    if (secondaryVersion === 0) throw new Error('Invalid state: slave fw version');
    if (this.allowsDowngrade || secondaryVersion < (this.slaveVersion ?? this.version)) return true;
    this.type = FwInfoType.SINGLE_FILE;
    return false;
  }

  private chooseMainFile(): void {
    const candidates = this.allDownloadInfo.filter(
      ({ name }) => name.endsWith(ENDING) && !name.endsWith(SLAVE_ENDING),
    );
    const choose = supportVpUpdate(this.device) ? byVoicePrompts : byColour;
    this.downloadInfo = choose(this.device, candidates);
    if (!this.downloadInfo) throw new Error('parse error: Invalid versin info');
  }

  private readSecondaryPart(): void {
    const { isRoleSwap, supportFeatures } = this.device.modelInfo;
    if (!supportFwUpdateV2(this.device)) {
      if (isRoleSwap) this.type = FwInfoType.SINGLE_FILE_TW;
      return;
    }
    const slave = this.allDownloadInfo.find(({ name }) => name.endsWith(SLAVE_ENDING));
    if (!slave && !supportFeatures.fwUpdateSameFileLch) return;
    const text = slave?.name.slice(0, -SLAVE_ENDING.length).slice(-VERSION_DIGITS);
    this.slaveVersion = LatestFwInfo.parseVersionNumber(text ?? this.versionString);
    this.slaveVersionString = text ?? this.versionString;
    this.slaveDownloadInfo = slave;
    this.type = slave ? FwInfoType.MULTI_FILE_TW : FwInfoType.SINGLE_FILE_TW;
  }
}
