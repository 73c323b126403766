/** The way through the locator's list, for tests on either phone. */
import { fireEvent, screen } from '@testing-library/react-native';
import { ProductLocatorData } from '../../../src/Logics/ProductLocator/ProductLocatorData';
import type { PhoneState } from '../../phone/PhoneState';
import { after } from '../after';
import { mountScreens } from '../mountScreens';
import { done } from '../operations';
import { clock, phone } from '../phone';
import { startAfresh } from './locator';

const HERE = { latitude: 52.5, longitude: 13.4 };

/** Of a device whose sides were both seen here just now. */
export function record(code: string, fields: object = {}) {
  const { address, productId, name } = phone.device(code).state;
  return {
    deviceId: address,
    modelType: productId,
    name,
    rightPosition: HERE,
    rightTimestamp: clock.now(),
    leftPosition: HERE,
    leftTimestamp: clock.now(),
    ...fields,
  };
}

export async function openList(records: object[], state: Partial<PhoneState> = {}): Promise<void> {
  await startAfresh();
  phone.set({ googleMapsKey: true, chinaBuild: false, timeZone: 'Europe/Berlin', ...state });
  phone.storage.set('ProductLocatorData', JSON.stringify(records));
  await done(ProductLocatorData.load());
  await mountScreens('LocatorList');
}

/** As a finger does: some buttons answer the touch, others its end. */
export async function press(name: string | RegExp): Promise<void> {
  const button = screen.getByRole('button', { name });
  await after(async () => {
    await fireEvent(button, 'pressIn');
    await fireEvent.press(button);
  });
}

export async function openFirstRecord(): Promise<void> {
  await press(ProductLocatorData.getAllSorted()[0]?.name ?? '');
  await after(() => {});
  const map = screen.queryByTestId('TownMap');
  const layout = { width: 390, height: 700 };
  if (map) await after(() => map.props.onLayout({ nativeEvent: { layout } }));
}

export const markers = (): string[] =>
  screen
    .getAllByRole('img', { name: /Left|Right|Product Location/ })
    .map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);
