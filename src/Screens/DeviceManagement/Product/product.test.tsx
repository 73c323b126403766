import { act, fireEvent, screen } from '@testing-library/react-native';
import { DeviceEventEmitter } from 'react-native';
import { after } from '../../../../simulator/testing/after';
import { alertTexts } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { requestsSent } from '../../../../simulator/testing/requests';
import { openScreen } from '../../../../simulator/testing/screen';
import { answer, choose, pass, tap } from '../../../../simulator/testing/user';
import { ConnectionStatusFunc } from '../../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { BuildNumberFunc } from '../../../Logics/DeviceSettings/BuildNumber/BuildNumberFunc';
import { DeviceColorUtils } from '../../../Logics/DeviceSettings/ColorId/DeviceColorUtils';
import { DeviceNameFunc } from '../../../Logics/DeviceSettings/DeviceName/DeviceNameFunc';
import { getCurrentScreenName, goBack } from '../../../Utils/navigation';

const FAILED = 'Error: Failed to change settings.';

async function rename(text: string): Promise<void> {
  await fireEvent.changeText(screen.getByDisplayValue(/.*/), text);
  await after(() => fireEvent(screen.getByDisplayValue(/.*/), 'submitEditing'));
}

test('versions stand by right and left, whichever bud is the primary one', async () => {
  await openScreen('ProductInfo', 'DAR6', {
    buds: { primary: 'L' },
    firmware: { primary: 0x1006, secondary: 0x1005, build: [0x1a, 0x1b] },
  });
  screen.getByText(/R 1005\sL 1006/);
  screen.getByText(/R 1B\sL\s+1A/);
  expect(screen.queryByText(/プライマリー|コマンド|Firmware update/)).toBeNull();
  phone.device('DAR6').change({ buds: { primary: 'R' } });
});

test('a build number that is read while the screen is open appears on it', async () => {
  const { device } = await openScreen('ProductInfo', 'LUN6', { firmware: { build: [0x1a, 255] } });
  device.change({ firmware: { build: [0x2b, 255] } });
  await after(() => void BuildNumberFunc.query(), 1000);
  screen.getByText('2B');
});

test('name and reset wait for the second bud', async () => {
  const { device } = await openScreen('ProductInfo', 'ORB6');
  await after(() => device.change({ buds: { secondary: false } }));
  for (const row of [/^Name/, 'Reset Product']) {
    await tap(row);
    expect(alertTexts()).toEqual([expect.stringContaining('L and R')]);
    await answer('Close');
  }
  await after(() => device.change({ buds: { secondary: true } }), 2000);
  await tap(/^Name/);
  expect(getCurrentScreenName()).toBe('ChangeDeviceName');
});

test('the limited colour stands last and is stored as -1', async () => {
  await openScreen('ProductInfo', 'LUN1');
  await tap(/Color 1/);
  await choose('Limited edition color');
  expect(DeviceColorUtils.getConnectedDeviceColorId()).toBe(-1);
  await after(goBack);
  screen.getByRole('button', { name: /Limited edition color/ });
});

describe('a new name', () => {
  test('is checked while typing, and not sent when invalid or blank', async () => {
    await openScreen('ChangeDeviceName', 'LUN7');
    await pass(2000);
    phone.calls.length = 0;
    await fireEvent.changeText(screen.getByDisplayValue('NKP-LUN7'), 'Café');
    expect(screen.getByDisplayValue('Café')).toHaveStyle({ borderColor: '#FF0000' });
    await rename('Café');
    expect(alertTexts()).toEqual(['Error: The input contains invalid characters.']);
    await answer('Cancel');
    await rename('   ');
    expect([alertTexts(), requestsSent()]).toEqual([[], []]);
  });

  test('is typed above the keyboard, which Android lays over the app', async () => {
    await openScreen('ChangeDeviceName', 'LUN7');
    const area = screen.container.queryAll(({ type }) => type === 'RCTScrollView')[0]?.parent;
    if (!area) throw new Error('No list');
    const layout = { x: 0, y: 0, width: 360, height: 560 };
    await fireEvent(area, 'layout', { nativeEvent: { layout }, persist() {} });
    const endCoordinates = { screenX: 0, screenY: 340, width: 360, height: 300 };
    await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates }));
    // An iPhone's list makes room by itself.
    expect(area).toHaveStyle({ paddingBottom: phone.os === 'android' ? 560 + 56 - 340 : 0 });
  });

  test('arrives trimmed, and is there after the restart', async () => {
    const { device } = await openScreen('ChangeDeviceName', 'LUN7');
    device.fault({ refuse: ['112/4'] });
    await rename(' Gym buds ');
    expect(alertTexts()).toEqual([FAILED]);
    await answer('Cancel');

    device.fault({ refuse: [] });
    await rename(' Gym buds ');
    expect(alertTexts()).toEqual([expect.stringContaining('1. Restart the product.')]);
    await answer('Restart', 15_000);
    expect([device.state.name, DeviceNameFunc.getRefDeviceName()]).toEqual([
      'Gym buds',
      'Gym buds',
    ]);
    expect([ConnectionStatusFunc.getRefStatus(), phone.facilities.shown.loading]).toEqual([
      'SYNCHRONIZED',
      false,
    ]);
  });

  test('for a model that the app cannot restart is followed by a guide alone', async () => {
    await openScreen('ChangeDeviceName', 'QEN2');
    await rename('Kitchen');
    expect(alertTexts()).toEqual([expect.stringContaining('charging case')]);
    await answer('Close');
  });
});

test.each([
  { fault: { refuse: ['factoryReset'] }, alert: FAILED, button: 'Cancel', locked: true },
  { fault: { silent: ['factoryReset'] }, alert: FAILED, button: 'Cancel', locked: true },
  { fault: {}, alert: expect.stringContaining('has been reset'), button: 'Close', locked: false },
])('a reset with $fault tells the truth', async ({ fault, alert, button, locked }) => {
  const { device } = await openScreen('FactoryReset', 'ORB6', { keys: { locked: true } });
  device.fault(fault);
  await tap('Reset Product');
  await answer('Reset', 7500);
  expect([alertTexts(), phone.facilities.shown.loading]).toEqual([[], true]);
  await pass(3000);
  expect([alertTexts(), phone.facilities.shown.loading]).toEqual([[alert], false]);
  expect(device.state.keys.locked).toBe(locked);
  expect(ConnectionStatusFunc.getRefStatus()).toBe(locked ? 'SYNCHRONIZED' : 'NO_A2DP_CONNECTION');
  await answer(button);
});
