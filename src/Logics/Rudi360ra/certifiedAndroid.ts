/** A certified Android phone measures the ears itself, and keeps the profile. */
import { phone } from '../../Native/phone';
import { isAndroid } from '../../Utils/Platform';

export type OptimizationResult = 'SUCCESS' | 'CANCELED_OR_FAILED';

const native = isAndroid() ? phone().module('Rudi360raModule') : undefined;

export const IS_360RA_CERTIFIED_ANDROID = native?.isCertifiedAndroid ?? false;

export const is360raAndroidOptimized = async (): Promise<boolean> => native?.isOptimized() ?? false;

export async function request360raProcessForCertifiedAndroid(): Promise<OptimizationResult> {
  if (!native) throw new Error('request360raProcessForCertifiedAndroid: Not supported');
  return (await native.request360raProcess()) ? 'SUCCESS' : 'CANCELED_OR_FAILED';
}
