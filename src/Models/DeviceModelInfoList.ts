import { isSupportEnded } from './endOfSupport';
import { CUB2_MODEL_INFO } from './records/CUB2';
import { DAR1_MODEL_INFO } from './records/DAR1';
import { DAR6_MODEL_INFO } from './records/DAR6';
import { DAR9_MODEL_INFO } from './records/DAR9';
import { FLT3_MODEL_INFO } from './records/FLT3';
import { LUN1_MODEL_INFO } from './records/LUN1';
import { LUN3_MODEL_INFO } from './records/LUN3';
import { LUN3PLUS_MODEL_INFO } from './records/LUN3plus';
import { LUN6_MODEL_INFO } from './records/LUN6';
import { LUN7_MODEL_INFO } from './records/LUN7';
import { MEL2_MODEL_INFO } from './records/MEL2';
import { NEK1_MODEL_INFO } from './records/NEK1';
import { NEK2_MODEL_INFO } from './records/NEK2';
import { OPA1_MODEL_INFO } from './records/OPA1';
import { ORB6_MODEL_INFO } from './records/ORB6';
import { ORB8_MODEL_INFO } from './records/ORB8';
import { QEN2_MODEL_INFO } from './records/QEN2';
import { QEN4_MODEL_INFO } from './records/QEN4';
import { QEN8_MODEL_INFO } from './records/QEN8';
import { SPK4_MODEL_INFO } from './records/SPK4';
import { SPK6_MODEL_INFO } from './records/SPK6';
import { STV1_MODEL_INFO } from './records/STV1';
import { STV2_MODEL_INFO } from './records/STV2';
import { WDN1_MODEL_INFO } from './records/WDN1';

/** The order of every list of models, and of the match by name when a device tells no product id. */
const records = [
  NEK2_MODEL_INFO,
  LUN7_MODEL_INFO,
  LUN3PLUS_MODEL_INFO,
  ORB6_MODEL_INFO,
  CUB2_MODEL_INFO,
  WDN1_MODEL_INFO,
  LUN3_MODEL_INFO,
  NEK1_MODEL_INFO,
  ORB8_MODEL_INFO,
  OPA1_MODEL_INFO,
  LUN6_MODEL_INFO,
  STV2_MODEL_INFO,
  DAR6_MODEL_INFO,
  QEN2_MODEL_INFO,
  QEN4_MODEL_INFO,
  DAR9_MODEL_INFO,
  LUN1_MODEL_INFO,
  QEN8_MODEL_INFO,
  DAR1_MODEL_INFO,
  STV1_MODEL_INFO,
  FLT3_MODEL_INFO,
  MEL2_MODEL_INFO,
  SPK4_MODEL_INFO,
  SPK6_MODEL_INFO,
];

const isForUtility = (model: (typeof records)[number]) =>
  !model.diabledUtility && !model.disableDetection?.() && !isSupportEnded(model.modelName);

export const DEVICE_MODEL_INFO_LIST = {
  /** Takes the plain product id; an advertised one still carries the bud's side. */
  get: (productId: number) => records.find((model) => model.productId === productId),

  getAll: (): readonly (typeof records)[number][] => records,

  getProductIdList: (forUtility = false) =>
    records.filter((model) => !forUtility || isForUtility(model)).map(({ productId }) => productId),
};
