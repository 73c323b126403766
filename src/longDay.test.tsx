import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../simulator/testing/after';
import { launchApp } from '../simulator/testing/app';
import { clock, phone } from '../simulator/testing/phone';
import { getCurrentScreenName } from './Utils/navigation';

async function visit(code: string, isEvening: boolean): Promise<void> {
  await after(() => phone.link(code), 20_000);
  if (getCurrentScreenName() === 'Onboarding')
    await after(() => fireEvent.press(screen.getByText('Later')));
  expect(getCurrentScreenName()).toBe('DeviceHome');
  await after(() => phone.setDark(isEvening), 100);
  await after(() => phone.setLanguages(isEvening ? 'de-DE' : 'en-GB'), 100);
  await after(() => phone.background(), 5000);
  await after(() => phone.foreground(), 5000);
  await after(() => phone.unlink(code), 40_000);
  expect(getCurrentScreenName()).toBe('NoA2dpConnection');
}

const held = () => ({
  listeners: phone.listenerCount(),
  timers: clock.pending(),
  stored: phone.storage.keys().length,
  alerts: phone.facilities.shown.alerts.length,
});

test('devices come and go all day, and leave nothing behind', async () => {
  await launchApp();

  const spendHours = async (isEvening: boolean) => {
    for (const code of ['LUN6', 'LUN7', 'DAR6']) await visit(code, isEvening);
  };
  await spendHours(false);
  const first = held();
  await spendHours(true);
  await spendHours(false);
  expect(held()).toEqual(first);
});
