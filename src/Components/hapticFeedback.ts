import { phone } from '../Native/phone';
import { isIOS } from '../Utils/Platform';

/** A short tick under the finger; `kind` is Android's. */
export function hapticFeedback(kind = 5): void {
  if (isIOS()) phone().selectionFeedback();
  else phone().module('HapticFeedbackModule')?.trigger(kind);
}
