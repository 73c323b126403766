import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import {
  backToHome,
  bankOf,
  control,
  openEqualizer,
  press,
} from '../../../../simulator/testing/areas/equalizer';
import { alertMessages, FAILED } from '../../../../simulator/testing/observed';
import { phone } from '../../../../simulator/testing/phone';
import { openScreen } from '../../../../simulator/testing/screen';
import { testId } from '../../../Components/testId';
import { getCurrentScreenName } from '../../../Utils/navigation';
import { calcBiquadFilter } from '../response/response';
import { calcBandIntensity } from './bandIntensity';
import { HalfModalLayout, layoutAfterDrag } from './sheetLayout';

test('each intensity is a curve of its own, and each preset remembers its last', async () => {
  const { device } = await openEqualizer('LUN3');
  await press('Vocal', 'radio');
  await press('Strong', 'radio');
  expect(device.state.eq.parameterId).toBe(0x0302);
  expect(bankOf(device)).toMatchObject({ gains: [-3, 0.6, 1.6, 4.6, 1.5], saved: true });

  await press('Next');
  expect(device.state.eq.parameterId).toBe(0x0400);
  await backToHome();
  await press('Equalizer: Previous');
  expect(device.state.eq.parameterId).toBe(0x0302);
  screen.getByText('Vocal');
});

test('a refused preset leaves the old one chosen', async () => {
  const { device } = await openEqualizer('LUN3', { eq: { parameterId: 0x0200 } });
  const before = bankOf(device)?.gains;
  device.fault({ refuse: ['saveEqParameter'] });
  await press('Clear', 'radio');
  expect(bankOf(device)?.gains).toEqual(before);
  expect(alertMessages()).toEqual([FAILED]);
  expect(control('radio', 'Dynamic')).toBeChecked();
  expect(phone.facilities.shown.loading).toBe(false);
});

test('back lowers the raised sheet before it closes the screen', async () => {
  await openEqualizer('LUN3');
  await press('Show');
  await press('Show');
  screen.getByText('Bass');
  await press('Back');
  expect(screen.queryByText('Bass')).toBeNull();
  await press('Back');
  expect(getCurrentScreenName()).toBe('DeviceHome');
});

describe('a CUB2 on which nothing was chosen yet', () => {
  const eq = { on: false, parameterId: 0 };

  test('is switched on with the tapped preset', async () => {
    const { device } = await openEqualizer('CUB2', { eq });
    await press('Vocal', 'radio');
    expect(device.state.eq).toMatchObject({ on: true, parameterId: 0x0300 });
  });

  test('gets its first preset from the switch of the card', async () => {
    const { device } = await openScreen('DeviceHome', 'CUB2', { eq });
    expect(screen.queryByText('Bass Boost')).toBeNull();
    await after(
      () => fireEvent(screen.getByTestId(testId.equalizerSettingCardOnOff), 'valueChange', true),
      3000,
    );
    expect(device.state.eq).toMatchObject({ on: true, parameterId: 0x0100 });
    expect(screen.getAllByText('Bass Boost')).not.toHaveLength(0);
  });
});

test('NEK2 limits its leakage, and its card follows the preset chosen after that', async () => {
  const { device } = await openEqualizer('NEK2');
  await press('Limit Sound Leakage', 'checkbox');
  expect(device.state.eq.parameterId).toBe(0x0010);
  expect(bankOf(device)?.bandNum).toBe(6);
  await backToHome();
  await press(/: Equalizer$/);
  await press('Dynamic', 'radio');
  expect(screen.queryByText('Limit Sound Leakage')).toBeNull();
  await backToHome();
  screen.getByText('Dynamic');
  await press('Equalizer: Next');
  expect(device.state.eq.parameterId).toBe(0x0010);
});

const { minimum, half, maximum } = HalfModalLayout;

test.each([
  [minimum, 0.9, -2, half],
  [maximum, 0.1, 2, half],
  [half, 0.5, 2, minimum],
  [minimum, 0.8, 0.5, maximum],
  [maximum, 0.25, 0, minimum],
])('a sheet from %i, released at %d with speed %d, rests at %i', (from, share, speed, rest) => {
  expect(layoutAfterDrag(from, share, speed)).toBe(rest);
});

test.each([
  [0, 6, 1 / 3],
  [3, 6, 2 / 3],
  [3, 12, 1 / 2],
  [-6, 6, 0],
  [-6, 12, 1 / 6],
])('%d dB on a scale of %d reach %d of an axis', (gain, scale, reach) => {
  const response = calcBiquadFilter({ freq: 2000, gain, qFactor: 1 });
  expect(calcBandIntensity(response, 800, 6000, scale)).toBeCloseTo(reach);
});
