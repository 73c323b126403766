import '../../../../simulator/testing/certifiedPhone';
import { screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { click, sees } from '../../../../simulator/testing/user';

function lastStart() {
  const button = screen.getAllByRole('button', { name: 'START' }).at(-1);
  if (!button) throw new Error('No panel is shown');
  return button;
}

test.each([
  { profiles: 0, result: 'CANCELED_OR_FAILED', isOptimized: false },
  { profiles: 1, result: 'SUCCESS', isOptimized: true },
])('the panel of a certified phone tells $result', async ({ profiles, result, isOptimized }) => {
  phone.set({ hearingProfiles: 0 });
  await openScreen('Rudi360raHooksSample', 'LUN6');
  await click(lastStart());
  expect(lastStart()).toBeDisabled();

  phone.set({ hearingProfiles: profiles });
  await after(() => phone.foreground());

  expect([sees(result), sees(`isOptimized=${isOptimized}`)]).toEqual([true, true]);
  expect(lastStart()).toBeEnabled();
});
