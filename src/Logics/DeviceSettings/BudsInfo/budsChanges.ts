/** What must be read anew when the secondary bud comes or goes, or the buds swap their roles. */
import { getDefaultStore } from 'jotai';
import { ProtocolType } from '../../../Models/ProductIds';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { FwUpdateServiceStatusFunc } from '../../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusFunc';
import { FwUpdateServiceStatus } from '../../FwUpdate/FwUpdateServiceStatus/FwUpdateServiceStatusState';
import { BatteryInfoFunc } from '../BatteryInfo/BatteryInfoFunc';
import { BatteryInfoState } from '../BatteryInfo/BatteryInfoState';
import { BuildNumberFunc } from '../BuildNumber/BuildNumberFunc';
import { setAsTold } from '../deviceCells';
import { EqFunc } from '../Equalizer/EqFunc';
import { FirmwareVersionFunc } from '../FirmwareVersion/FirmwareVersionFunc';
import { queryTalkThroughIsOn } from '../TalkThrough/talkThroughQuery';
import { askOn } from '../untilAnswered';
import { BudsInfoState } from './BudsInfoState';
import { queryPrimaryBud, querySecondaryState } from './budsQueries';

type Query = () => Promise<void>;

const SETTLE_MS = 1000;
const SIDE_READS = 5;
const REPORT_MS = 3000;

const primaryBud = () => getDefaultStore().get(BudsInfoState).primaryBud;

/** One that fails does not keep back the others. */
async function readEach(...queries: Query[]): Promise<void> {
  for (const query of queries) await askOn(query);
}

export async function onSecondaryConnected(): Promise<void> {
  await sleep_promise(SETTLE_MS);
  await readEach(FirmwareVersionFunc.querySecondary, BatteryInfoFunc.query, BuildNumberFunc.query);
  if (getConnectedDevice()?.modelInfo.protocolType !== ProtocolType.RTK)
    await readEach(EqFunc.query);
}

export const onSecondaryGone = () =>
  setAsTold(BatteryInfoState, (levels) => ({ ...levels, secondaryLevel: -1 }));

/** A device may have reported the levels before it told of the swap. */
async function readUnreportedLevels(): Promise<void> {
  await sleep_promise(REPORT_MS);
  if (BatteryInfoFunc.getRefBatteryInfo().primaryLevel < 0) await askOn(BatteryInfoFunc.query);
}

function onHandOverRtk(primary: number | undefined): void {
  const side = primary ? ('L' as const) : ('R' as const);
  if (primary === undefined || side === primaryBud()) return;
  logDebug('onHandover');
  if (isIOS()) return;
  setAsTold(BatteryInfoState, (levels) => ({ ...levels, primaryLevel: -1, secondaryLevel: -1 }));
  setAsTold(BudsInfoState, (buds) => ({ ...buds, primaryBud: side }));
  void readUnreportedLevels();
}

/** These devices announce the swap before it is done, and do not name the new side. */
async function readOnceSwapped(...queries: Query[]): Promise<void> {
  const before = primaryBud();
  for (let reads = 0; reads < SIDE_READS && getConnectedDevice(); reads += 1) {
    await queryPrimaryBud().catch(logDebugError);
    if (primaryBud() !== before) return readEach(...queries);
    await sleep_promise(SETTLE_MS);
  }
}

async function onHandOverGaiaV3(): Promise<void> {
  logDebug('onHandover');
  if (!isIOS()) await readOnceSwapped(BatteryInfoFunc.query, querySecondaryState);
}

async function onHandOverAiroha(): Promise<void> {
  logDebug('onHandover');
  await readOnceSwapped(BatteryInfoFunc.query, querySecondaryState, queryTalkThroughIsOn);
}

export function onHandOver(primary?: number): void {
  const model = getConnectedDevice()?.modelInfo;
  if (!model?.isTw || FwUpdateServiceStatusFunc.getRef() === FwUpdateServiceStatus.UPDATING) return;
  if (model.protocolType === ProtocolType.RTK) onHandOverRtk(primary);
  else if (model.protocolType === ProtocolType.AIROHA) onHandOverAiroha().catch(logDebugError);
  else onHandOverGaiaV3().catch(logDebugError);
}
