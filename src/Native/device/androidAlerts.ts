import { Alert } from 'react-native';
import type { Alerts } from '../facilities/Alerts';

/**
 * Android has room for one alert. The next one takes its place, and whoever waits for the answer to the
 * first would wait for ever: so the first comes back when the next has closed.
 */
export function androidAlerts(): Alerts {
  /** Each shows its alert anew; the last one is on the screen. */
  const open: Array<() => void> = [];

  return {
    alert(title, message, buttons = [{ text: 'OK' }], options) {
      const close = (answer?: () => void) => {
        const wasInFront = open.at(-1) === show;
        open.splice(open.indexOf(show), 1);
        const next = open.at(-1);
        answer?.();
        // Unless the answer has brought an alert of its own.
        if (wasInFront && open.at(-1) === next) next?.();
      };
      const show = () =>
        Alert.alert(
          title,
          message,
          buttons.map((button) => ({ ...button, onPress: () => close(button.onPress) })),
          {
            ...options,
            onDismiss: () => {
              if (open.at(-1) === show) close(options?.onDismiss);
            },
          },
        );
      open.push(show);
      show();
    },
  };
}
