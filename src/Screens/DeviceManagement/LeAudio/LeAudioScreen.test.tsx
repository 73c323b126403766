import { screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { alertTexts } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { answer, flip, isOn, pass, tap } from '../../../../simulator/testing/user';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionStatusFunc } from '../../../Logics/ConnectionManager/ConnectionStatus/ConnectionStatusFunc';
import { LeAudioMultipointFunc } from '../../../Logics/DeviceSettings/LeAudioMultipoint/LeAudioMultipointFunc';
import { AudioConnectionType } from '../../../Models/AudioConnectionType';
import { goBack } from '../../../Utils/navigation';

const state = () => [ConnectionStatusFunc.getRefStatus(), phone.facilities.shown.loading];
const AT_REST = ['SYNCHRONIZED', false];

describe('LE Audio', () => {
  test('is described once for each device, and its notice stays folded', async () => {
    await openScreen('LeAudio', 'LUN7');
    await tap('Close');
    await tap('Precautions for Use');
    await openScreen('LeAudio', 'LUN7');
    expect(screen.queryByText(/limits playback sound delay|may not be stable/)).toBeNull();
    await tap('Help');
    screen.getByText(/limits playback sound delay/);
  });

  test.each([
    { title: 'Connect via LE Audio', on: true },
    { title: 'Connect via Classic Audio', on: false },
  ])('ends with "$title" and a new connection', async ({ title, on }) => {
    const { device } = await openScreen('LeAudio', 'LUN7');
    await flip('LE Audio');
    await answer('Restart', 6000);
    screen.getByText(title);
    expect(state()).toEqual(['PAUSED', false]);
    await tap('Close', 10_000);
    expect([device.state.leAudio.on, ...state()]).toEqual([on, ...AT_REST]);

    const isOverLe = on && phone.os === 'android';
    expect(getConnectedDevice()?.connectionType !== AudioConnectionType.CLASSIC).toBe(isOverLe);
    const bonded = LeAudioMultipointFunc.getRefLeaBondedDeviceList();
    expect(bonded.some(({ isConnected }) => isConnected)).toBe(isOverLe);
  });

  test.each([{ refuse: ['112/62'] }, { silent: ['112/62'] }])(
    'stays off after %j',
    async (fault) => {
      const { device } = await openScreen('LeAudio', 'LUN7');
      device.fault(fault);
      await flip('LE Audio');
      await answer('Restart', 8000);
      expect(alertTexts()).toEqual(['Error: Failed to change settings.']);
      await answer('Cancel');
      expect([isOn('LE Audio'), ...state()]).toEqual([false, ...AT_REST]);
    },
  );

  test.each([
    { moment: 'the write', afterMs: 200 },
    { moment: 'the guide', afterMs: 3000 },
  ])('resumes the connection when the screen goes during $moment', async ({ afterMs }) => {
    const { device } = await openScreen('LeAudio', 'LUN7');
    device.fault({ delayMs: 2000 });
    await flip('LE Audio');
    await answer('Restart', afterMs);
    await after(goBack, 500);
    device.fault({ delayMs: 0 });
    await pass(20_000);
    expect(state()).toEqual(AT_REST);
  });
});
