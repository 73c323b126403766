import { joinSentences } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { EarSide } from '../../../Logics/Rudi360ra/EarSide';
import type { Face } from '../../../Native/facilities/Camera';
import { isIOS } from '../../../Utils/Platform';

const YAW_LIMIT = 10;
const ROLL_LIMIT = 5;
const MIN_WIDTH = 220;
const MAX_WIDTH = 315;

/** The left ear comes into view when the head turns to the right. */
export const directionOf = (side: EarSide) =>
  side === EarSide.LEFT ? messages.RA_21_03 : messages.RA_21_02;

/** What the user should do to get the first face of the list into place. */
export function checkIsFront([face]: readonly Face[], side: EarSide): string {
  if (!face) return messages.RA_22_01;
  const width = Math.round(face.bounds.width);
  // The platforms' detectors count both angles in opposite directions.
  const sign = isIOS() ? -1 : 1;
  const yaw = sign * face.yawAngle;
  const roll = sign * face.rollAngle;

  if (Math.abs(yaw) > YAW_LIMIT && Math.abs(roll) > ROLL_LIMIT) return messages.RA_22_01;
  if (width < MIN_WIDTH) return messages.RA_22_02;
  if (width > MAX_WIDTH) return messages.RA_22_03;
  if (yaw < -YAW_LIMIT) return messages.RA_22_04;
  if (yaw > YAW_LIMIT) return messages.RA_22_05;
  if (roll < -ROLL_LIMIT) return messages.RA_22_06;
  if (roll > ROLL_LIMIT) return messages.RA_22_07;
  return joinSentences(messages.RA_21_01, directionOf(side));
}
