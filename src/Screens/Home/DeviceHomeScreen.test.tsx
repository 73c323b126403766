import { fireEvent, screen } from '@testing-library/react-native';
import type { DeviceRecord, Patch } from '../../../simulator/devices/DeviceRecord';
import { after } from '../../../simulator/testing/after';
import { phone } from '../../../simulator/testing/phone';
import { openScreen } from '../../../simulator/testing/screen';
import { DeviceLoadingFunc } from '../../Logics/DeivceLoading/DeviceLoadingFunc';
import { goBack, navigate } from '../../Utils/navigation';

const openHome = (code: string, patch?: Patch<DeviceRecord>) =>
  openScreen('DeviceHome', code, patch);

const batteries = () =>
  screen.getAllByText(/%$|•••|^L$|^R$|^L\/R$/).map((text) => text.children.join(''));

test('shows the name, and the battery of each bud as it changes', async () => {
  const { device } = await openHome('ORB6', { battery: { primary: 82, secondary: 64 } });
  screen.getByText('NKP-ORB6');
  expect(batteries()).toEqual(['L', '65%', 'R', '85%']);
  await after(() => device.change({ battery: { primary: 9 } }));
  expect(batteries()).toEqual(['L', '65%', 'R', '10%']);
  await after(() => device.change({ buds: { secondary: false } }));
  expect(batteries()).toEqual(['L', '•••', 'R', '10%']);
});

const both = { primary: 80, secondary: 60, case: 0 };

test.each([
  ['ORB8, with its case', 'ORB8', { battery: both }, ['L', '60%', 'R', '80%', '0%']],
  ['DAR6', 'DAR6', { battery: both }, ['L', '60%', 'R', '80%']],
  ['LUN7, one level for both buds', 'LUN7', { battery: both }, ['L/R', '60%']],
  ['LUN7, one bud away', 'LUN7', { battery: both, buds: { secondary: false } }, ['R', '80%']],
  ['WDN1, without buds', 'WDN1', { battery: { primary: 3 } }, ['10%']],
])('battery layout of %s', async (_, code, patch, expected) => {
  await openHome(code, patch);
  expect(batteries()).toEqual(expected);
});

test('asks an old device for its codec, but only while music plays', async () => {
  const { device } = await openHome('DAR6', { codec: { streaming: 1 } });
  screen.getByText('SBC');
  await after(() => device.change({ codec: { streaming: 2 } }), 6000);
  screen.getByText('SBC');
  await after(() => device.change({ media: { playing: true } }), 6000);
  screen.getByText('AAC');
});

test('the busy flag never leaves its overlay behind, and brings it to the screen in front', async () => {
  const { app } = await openHome('ORB6');
  const { shown } = phone.facilities;
  const setIsLoading = (on: boolean) => () => DeviceLoadingFunc.setIsLoading(on);

  await after(setIsLoading(true));
  expect(shown.loading).toBe(true);
  await after(() => navigate('GpsOffAlert'));
  await after(setIsLoading(false));
  expect(shown.loading).toBe(false);

  await after(setIsLoading(true));
  expect(shown.loading).toBe(false);
  await after(goBack);
  expect(shown.loading).toBe(true);
  await app.unmount();
  expect(shown.loading).toBe(false);
  DeviceLoadingFunc.setIsLoading(false);
});

test('the end of support is announced until the user wants no more of it', async () => {
  const announcement = /^Support of the NKP-MEL2 in the Quellin ended in 3\/2025\./;
  const first = await openHome('MEL2');
  screen.getByText(announcement);
  await after(() => fireEvent.press(screen.getByText('Close')));
  expect(screen.queryByText(announcement)).toBeNull();
  await first.app.unmount();

  const second = await openHome('MEL2');
  await after(() => fireEvent.press(screen.getByText('Do Not Show Again')));
  await after(() => fireEvent.press(screen.getByText('Close')));
  await second.app.unmount();

  await openHome('MEL2');
  expect(screen.queryByText(announcement)).toBeNull();
});
