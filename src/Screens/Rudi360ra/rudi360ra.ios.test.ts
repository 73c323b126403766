import '../../../simulator/testing/iosPhone';
import { screen } from '@testing-library/react-native';
import { openEntry, testRudi360ra } from '../../../simulator/suites/bothPhones/testRudi360ra';
import { after } from '../../../simulator/testing/after';
import { photographBothEars } from '../../../simulator/testing/areas/earPhotos';
import { phone } from '../../../simulator/testing/phone';
import { pass, tap } from '../../../simulator/testing/user';

testRudi360ra();

test.each([
  { when: 'past the limit', minutes: 6, isCutOff: false },
  { when: 'during a query', minutes: 1, isCutOff: true },
])('ears are measured although the app has slept $when', async ({ minutes, isCutOff }) => {
  const { faults, requests, network } = phone.facilities.internet;
  await openEntry();
  await photographBothEars();
  phone.set({ hrtfCalculation: 'endless' });
  await tap('Calibration Start', 20_000);
  if (isCutOff) faults.set('/status', 'silent');
  await after(() => phone.background(), minutes * 60_000);
  faults.clear();
  // The simulated service counts questions, not minutes.
  phone.set({ hrtfCalculation: 'completes' });
  const last = requests.findLast(({ url }) => url.endsWith('/status'));
  const ask = () => last && void network.fetch(last.url, { headers: last.headers });
  for (let count = 0; count < 3; count += 1) await after(ask);
  await after(() => phone.foreground());
  await pass(10_000);
  screen.getByText('Measurement complete.');
});
