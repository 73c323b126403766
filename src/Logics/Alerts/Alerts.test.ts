import { phone, wait } from '../../../simulator/testing/phone';
import {
  alertConfirm,
  alertResetYesNo,
  setAppScreen,
  showErrorPopup,
  showLeaModeFwUpdateError,
  showLoading,
  showLoadingWithTimeout,
  showSecondaryStateError,
  showSettingErrorPopup,
} from './Alerts';

const texts = () =>
  phone.facilities.shown.alerts.map(({ title, message }) => [title, message] as const);
const press = () => phone.facilities.shown.alerts.at(-1)?.press();

afterEach(() => {
  while (phone.facilities.shown.alerts.length > 0) press();
});

test('each kind shows once at a time, kinds stand over one another', () => {
  showErrorPopup();
  showSettingErrorPopup();
  showSecondaryStateError();
  showSecondaryStateError();
  expect(texts()).toEqual([
    ['Error', 'Failed'],
    ['The settings cannot be changed', 'The L and R side of the product must be connected.'],
  ]);
  phone.back(); // does not close them
  expect(texts()).toHaveLength(2);

  press();
  press();
  showSettingErrorPopup();
  expect(texts()).toEqual([['Error', 'Failed to change settings.']]);
});

test('an alert that had no screen to show on does not keep back the next one', () => {
  phone.facilities.shown.appOpen = false;
  showErrorPopup('lost');
  phone.facilities.shown.appOpen = true;
  showErrorPopup('');
  expect(texts()).toEqual([['Error', '']]);
});

test('an alert that went away with its screens does not keep back the next one', () => {
  showErrorPopup('former');
  phone.facilities.shown.alerts = [];
  setAppScreen({});
  showErrorPopup('new');
  expect(texts()).toEqual([['Error', 'new']]);
});

test('Android shows the LE Audio notice as a message', () => {
  showLeaModeFwUpdateError();
  expect(texts()).toEqual([['', 'Turn off LE Audio to start the firmware update.']]);
});

test.each(['NULL', '', undefined])('a confirmation with the button text %p says OK', (text) => {
  const confirmed = jest.fn();
  alertConfirm('Done', text, confirmed);
  phone.facilities.shown.alerts[0]?.press('OK');
  expect(confirmed).toHaveBeenCalledTimes(1);
});

test('a question stays until one of its buttons answers it', () => {
  const answer = jest.fn();
  alertResetYesNo('Reset?', 'Yes', 'No', answer);
  phone.back();
  phone.facilities.shown.alerts[0]?.press('No');
  alertResetYesNo('Reset?', 'Yes', 'No', answer);
  phone.facilities.shown.alerts[0]?.press('Yes');
  expect(answer.mock.calls).toEqual([[false], [true]]);
});

test('the loading overlay does not count', async () => {
  showLoading(true);
  showLoading(true);
  showLoading(false);
  expect(phone.facilities.shown.loading).toBe(false);

  showLoadingWithTimeout(300);
  await wait(299);
  expect(phone.facilities.shown.loading).toBe(true);
  await wait(1);
  expect(phone.facilities.shown.loading).toBe(false);
});
