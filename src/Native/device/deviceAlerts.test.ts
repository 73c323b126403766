import { Alert, AppState, type AppStateStatus, Platform } from 'react-native';
import { deviceAlerts } from './deviceAlerts';

type Arguments = Parameters<typeof Alert.alert>;

let shown: Arguments | undefined;
const dismiss = ([, , , options]: Arguments) => options?.onDismiss?.();
const press = () => {
  const [, , buttons] = shown ?? [];
  shown = undefined;
  buttons?.[0]?.onPress?.();
};

let changeState: (state: AppStateStatus) => void;

/** With the libraries' ways: one alert on Android, and none while the app is away. */
function alertsOn(os: 'android' | 'ios') {
  Platform.OS = os;
  shown = undefined;
  jest.spyOn(Alert, 'alert').mockImplementation((...alert) => {
    if (AppState.currentState === 'background') return;
    const former = shown;
    shown = alert;
    if (former && os === 'android') dismiss(former);
  });
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    changeState = (state) => {
      AppState.currentState = state;
      (listener as typeof changeState)(state);
    };
    return { remove() {} } as ReturnType<typeof AppState.addEventListener>;
  });
  return deviceAlerts();
}

test('an alert that another one pushed aside comes back and can be answered', () => {
  const log: string[] = [];
  const { alert } = alertsOn('android');
  const ask = (title: string, next?: string) => {
    const onPress = () => {
      log.push(title);
      if (next) ask(next);
    };
    alert(title, '', [{ onPress }], { onDismiss: () => log.push(`${title} dismissed`) });
  };

  ask('first');
  ask('second', 'third');
  press();
  press();
  expect(shown?.[0]).toBe('first');
  if (shown) dismiss(shown);
  expect(log).toEqual(['second', 'third', 'first dismissed']);
});

test.each(['android', 'ios'] as const)('on %s an alert waits until the app is back', (os) => {
  const { alert } = alertsOn(os);
  const answer = jest.fn();
  changeState('background');
  alert('The update has failed', '', [{ onPress: answer }]);
  expect(shown).toBeUndefined();
  changeState('active');
  press();
  changeState('background');
  changeState('active');
  expect(shown).toBeUndefined();
  expect(answer).toHaveBeenCalledTimes(1);
});
