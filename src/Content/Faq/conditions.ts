/**
 * What a text may ask about a model. The FAQ is the same on every phone, so what a record answers by
 * platform or by a developer's switch is asked by the model's name instead.
 */
import type {
  DeviceModelInfo,
  FlagByFirmware,
  SupportFeatures,
} from '../../Models/DeviceModelInfo';
import { isOffered } from '../../Models/isOffered';

export type Condition = (model: DeviceModelInfo) => boolean;
type Capability = (features: SupportFeatures) => FlagByFirmware | undefined;

export const LATEST_FIRMWARE = 0xffff;

/** By the part of the name after its hyphen. */
export const is =
  (...codes: string[]): Condition =>
  ({ modelName }) =>
    codes.some((code) => modelName.endsWith(`-${code}`));

export const not =
  (condition: Condition): Condition =>
  (model) =>
    !condition(model);

export const all =
  (...conditions: Condition[]): Condition =>
  (model) =>
    conditions.every((condition) => condition(model));

export const any =
  (...conditions: Condition[]): Condition =>
  (model) =>
    conditions.some((condition) => condition(model));

/** With the latest firmware. */
export const has =
  (capability: Capability): Condition =>
  ({ supportFeatures }) =>
    isOffered(capability(supportFeatures), LATEST_FIRMWARE);

/** The first firmware with a capability; 0 where every firmware has it, or none. */
export const firstWith =
  (capability: Capability) =>
  ({ supportFeatures }: DeviceModelInfo): number => {
    const offered = capability(supportFeatures);
    if (!isOffered(offered, LATEST_FIRMWARE)) return 0;
    let firmware = 0;
    while (!isOffered(offered, firmware)) firmware++;
    return firmware;
  };

export const earbuds: Condition = ({ isTw }) => isTw;
export const speaker = is('SPK4', 'SPK6');
export const corded = is('DAR9');
export const inEar = any(earbuds, corded);
export const headphones = not(any(inEar, speaker));
/** One function button and the volume keys, on a cup or on a remote. */
export const worn = any(headphones, corded);

export const ldac = is('DAR9', 'STV2', 'OPA1');
