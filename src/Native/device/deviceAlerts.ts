import { Alert, AppState, Platform } from 'react-native';
import type { Alerts } from '../facilities/Alerts';

/** Both systems drop an alert that comes while the app is away, and whoever asked would wait for ever. */
function patientAlerts(): Alerts {
  const waiting: Array<() => void> = [];
  AppState.addEventListener('change', (state) => {
    if (state === 'active') for (const show of waiting.splice(0)) show();
  });
  return {
    alert(...args) {
      if (AppState.currentState === 'background') waiting.push(() => Alert.alert(...args));
      else Alert.alert(...args);
    },
  };
}

/**
 * Android has room for one alert. The next one takes its place, and whoever waits for the answer to the
 * first would wait for ever: so the first comes back when the next has closed.
 */
function withFormerOnes(alerts: Alerts): Alerts {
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
        alerts.alert(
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

export const deviceAlerts = (): Alerts =>
  Platform.OS === 'ios' ? patientAlerts() : withFormerOnes(patientAlerts());
