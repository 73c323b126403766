import type { AlertButton, AlertOptions } from '../Native/facilities/Alerts';
import { phone } from '../Native/phone';
import { sceneChanges } from './oneTap';

/** The one way to an alert of the system's: the tap that answers it must not press what lies under it. */
export function showSystemAlert(
  title: string,
  message: string,
  buttons: readonly AlertButton[],
  options?: AlertOptions,
): void {
  const andThen = (answer?: () => void) => () => {
    sceneChanges();
    answer?.();
  };
  const answers = buttons.map((button) => ({ ...button, onPress: andThen(button.onPress) }));
  phone().alerts.alert(
    title,
    message,
    answers,
    options && { ...options, onDismiss: andThen(options.onDismiss) },
  );
}
