import { act } from '@testing-library/react-native';
import { wait } from './phone';

/** Lets a change reach the screen, which draws only at the end of an `act`. */
export async function after(change: () => unknown, ms = 1000): Promise<void> {
  await act(async () => {
    await change();
  });
  await act(() => wait(ms));
}
