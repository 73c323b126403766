import { Alert } from 'react-native';
import { androidAlerts } from './androidAlerts';

type Arguments = Parameters<typeof Alert.alert>;

let shown: Arguments | undefined;
const dismiss = ([, , , options]: Arguments) => options?.onDismiss?.();
const press = () => {
  const [, , buttons] = shown ?? [];
  shown = undefined;
  buttons?.[0]?.onPress?.();
};

test('an alert that another one pushed aside comes back and can be answered', () => {
  jest.spyOn(Alert, 'alert').mockImplementation((...alert) => {
    const former = shown;
    shown = alert;
    if (former) dismiss(former);
  });
  const log: string[] = [];
  const { alert } = androidAlerts();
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
