import { renderHook } from '@testing-library/react-native';
import { phone } from '../../../simulator/testing/phone';
import { useLoadingOverlay, useLoadingOverlayWhile } from './useLoadingOverlay';

const { shown } = phone.facilities;

test('the overlay ends with its screen, whose late calls touch no other one', async () => {
  const first = await renderHook(useLoadingOverlay);
  const late = first.result.current;
  late(true);
  expect(shown.loading).toBe(true);
  await first.unmount();
  late(true);
  expect(shown.loading).toBe(false);

  const second = await renderHook(useLoadingOverlayWhile, { initialProps: true });
  late(false);
  await (await renderHook(useLoadingOverlay)).unmount();
  expect(shown.loading).toBe(true);
  await second.rerender(false);
  expect(shown.loading).toBe(false);
});
