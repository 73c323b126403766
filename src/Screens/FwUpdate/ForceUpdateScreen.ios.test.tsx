import '../../../simulator/testing/iosPhone';
import { fireEvent, screen } from '@testing-library/react-native';
import { takeOut } from '../../../simulator/devices/update/singleBuds';
import { after } from '../../../simulator/testing/after';
import { openApp, untilConnected } from '../../../simulator/testing/areas/update/app';
import { follow } from '../../../simulator/testing/areas/update/user';
import { callsOf } from '../../../simulator/testing/observed';
import { phone } from '../../../simulator/testing/phone';

const update = () => after(() => fireEvent.press(screen.getByRole('button', { name: 'Update' })));

test('an old LUN1 reaches its home only through the update, also after a network error', async () => {
  phone.setNetwork(false);
  const old = { firmware: { primary: 0x1000, secondary: 0x1000 } };
  const device = await openApp('LUN1', old, 'ForceFwUpdate');
  screen.getByText(/Check your network environment/);

  phone.setNetwork(true);
  await update();
  expect(screen.queryByText(/Check your network environment/)).toBeNull();
  await follow(device);
  expect(callsOf('setRwcpMaxLength')).toEqual([[50], [50]]);
  expect(callsOf('startUpgrading')[0]).toEqual([expect.stringContaining('lun1_1001'), false, true]);

  await after(() => takeOut(phone, device, 'both'), 5000);
  await untilConnected('DeviceHome');
  expect(device.state.firmware).toMatchObject({ primary: 0x1001, secondary: 0x1001 });
});
