/** Starts the whole app without a device and opens its side menu. */
import { fireEvent, screen } from '@testing-library/react-native';
import { setPresetTestId } from '../../../src/Components/testId';
import { after } from '../after';
import { launchApp } from '../app';
import { phone } from '../phone';

export const { shown } = phone.facilities;

// The navigation kit warns of models in a route's parameters, in case somebody stored these.
beforeEach(() => void jest.spyOn(console, 'warn').mockImplementation(() => {}));

export const tap = (name: string | RegExp, role = 'button') =>
  after(() => fireEvent.press(screen.getByRole(role, { name })));

export async function tapId(id: string): Promise<void> {
  await after(() => fireEvent.press(screen.getByTestId(setPresetTestId(id))));
  // A screen that closes has only now been taken down.
  await after(() => {});
}

export async function openMenu(): Promise<void> {
  await launchApp();
  await tapId('Menu');
  shown.opened.length = 0;
  Object.assign(shown.analytics, { enabled: true, events: [] });
}
