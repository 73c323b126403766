import { act, renderHook } from '@testing-library/react-native';
import { after } from '../../../simulator/testing/after';
import { phone } from '../../../simulator/testing/phone';
import { useReadValue } from './useReadValue';

test.each([
  { chosen: undefined, shown: ['first', 'stored'] },
  { chosen: 'chosen', shown: ['chosen', 'chosen'] },
])('shows what is stored, unless the user has chosen first: $chosen', async ({ chosen, shown }) => {
  const read = () => phone.work(() => 'stored', 300);
  const { result } = await renderHook(() => useReadValue(read, 'first'));
  await act(() => void (chosen && result.current[1](chosen)));
  const before = result.current[0];
  await after(() => {});
  expect([before, result.current[0]]).toEqual(shown);
});
