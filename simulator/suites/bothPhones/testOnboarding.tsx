import { fireEvent, screen } from '@testing-library/react-native';
import { getDefaultStore } from 'jotai';
import { testId } from '../../../src/Components/testId';
import { DeviceColor } from '../../../src/Logics/DeviceSettings/DeviceColor/DeviceColor';
import { ShouldSetListState } from '../../../src/Logics/Onboarding/OnboardingState';
import { getCurrentScreenName, goBack } from '../../../src/Utils/navigation';
import { after } from '../../testing/after';
import { launchApp } from '../../testing/app';
import { measureEars, openCamera } from '../../testing/areas/earPhotos';
import { HEALTHY, pickLinkedDevice } from '../../testing/connection';
import { alertMessages } from '../../testing/observed';
import { phone } from '../../testing/phone';
import { answer, pass, tap } from '../../testing/user';

const { shown } = phone.facilities;
const press = (title: string, ms?: number) =>
  after(() => fireEvent.press(screen.getByText(title)), ms);
const stillToSet = () => getDefaultStore().get(ShouldSetListState);
const keyOf = (code: string) => `DEVICE_APP_SETTINGS_${phone.device(code).state.address}`;

async function connect(code: string): Promise<string> {
  for (const linked of phone.state.links) await after(() => phone.unlink(linked), 20_000);
  await after(() => phone.link(code), 30_000);
  return getCurrentScreenName();
}

/** The first connection of a device, the same on each kind of phone. */
export function testOnboarding(): void {
  beforeAll(() => void pickLinkedDevice());
  beforeEach(async () => {
    for (const key of phone.storage.keys())
      if (key.startsWith('DEVICE_APP')) phone.storage.remove(key);
    phone.device('ORB6').fault(HEALTHY);
    phone.device('ORB6').change({ multipoint: false });
    await launchApp();
  });
  afterEach(async () => {
    for (const linked of phone.state.links) await after(() => phone.unlink(linked), 20_000);
  });

  test('ORB6 gets a second source and the out-of-range alert, and goes on after a lost link', async () => {
    const device = phone.device('ORB6');
    expect(await connect('ORB6')).toBe('Onboarding');
    await press('Configure Settings');
    await press('Next');
    await answer('Enable Multipoint', 5000);
    await press('Add', 15_000);
    await press('Done');
    expect(device.state.sources.filter(({ connected }) => connected)).toHaveLength(2);
    expect(getCurrentScreenName()).toBe('OnboardingMisplaceAlert');

    expect(await connect('ORB6')).toBe('Onboarding');
    await press('Configure Settings');
    screen.getByRole('button', { name: 'Set', disabled: true });
    await press('Configure Settings');
    expect(getCurrentScreenName()).toBe('LocatorSetting');
    const location = [
      'android.permission.ACCESS_BACKGROUND_LOCATION',
      'ios.permission.LOCATION_WHEN_IN_USE',
      'ios.permission.LOCATION_ALWAYS',
    ];
    phone.set({
      permissions: {
        ...phone.state.permissions,
        ...Object.fromEntries(location.map((name) => [name, 'granted'] as const)),
      },
    });
    await after(
      () => void fireEvent(screen.getByTestId(testId.toggleLocatorSetting), 'valueChange', true),
      3000,
    );
    await after(goBack);
    await press('Set');
    if (phone.os === 'android') await press('Close');
    await press('Done');
    expect([getCurrentScreenName(), stillToSet()]).toEqual(['DeviceHome', []]);
    expect(await connect('ORB6')).toBe('DeviceHome');
  });

  test('multipoint that the device does not switch on is told, and the step stays', async () => {
    await connect('ORB6');
    await press('Configure Settings');
    await press('Next');
    phone.device('ORB6').fault({ silent: true });
    await answer('Enable Multipoint', 12_000);
    expect(alertMessages()).toEqual(['Failed to change settings.']);
    await answer('Cancel');
    screen.getByText('Next');
  });

  test.each(['while the question is open', 'before the next tap'])(
    'a second source that comes by itself %s ends the step',
    async (moment) => {
      const device = phone.device('ORB6');
      await connect('ORB6');
      const [own, laptop] = device.state.sources;
      if (!own || !laptop) throw new Error('The device knows no second source');
      const bringLaptop = () =>
        after(() => device.change({ sources: [own, { ...laptop, connected: laptop.profiles }] }));
      await press('Configure Settings');
      await press('Next');
      if (moment === 'while the question is open') await bringLaptop();
      await answer('Enable Multipoint', 5000);
      if (moment === 'before the next tap') {
        await bringLaptop();
        await press('Add');
      }
      expect(getCurrentScreenName()).toBe('OnboardingMisplaceAlert');
      device.change({ sources: [own, laptop] });
    },
  );

  test('two taps on "Add" leave no dialog behind when the device refuses to pair', async () => {
    const device = phone.device('ORB6');
    await connect('ORB6');
    await press('Configure Settings');
    await press('Next');
    await answer('Enable Multipoint', 5000);
    device.fault({ refuse: true, delayMs: 1500 });
    await press('Add', 700);
    await press('Add', 5000);
    expect(alertMessages()).toEqual(['Connection failure']);
    expect(screen.queryByText('Waiting for connection.')).toBeNull();
    await answer('Cancel');
  });

  test('what is still to be set is that of the device, also when it connects during a call', async () => {
    await connect('ORB6');
    await press('Later');
    const inCall = async (code: string) => {
      phone.device(code).change({ call: { active: true } });
      await connect(code);
      phone.device(code).change({ call: { active: false } });
      return stillToSet();
    };
    expect(await inCall('ORB8')).toEqual([]);
    expect(await inCall('ORB6')).toEqual(['OnboardingMultipoint', 'OnboardingMisplaceAlert']);
  });

  test('"Later" leads home for good, and what was put off is still to be set', async () => {
    await connect('ORB6');
    await press('Later');
    expect(await connect('ORB6')).toBe('DeviceHome');
    expect(stillToSet()).toEqual(['OnboardingMultipoint', 'OnboardingMisplaceAlert']);
  });

  test.each([
    ['the key of an older release', '{"multipointGuide":true}', ['OnboardingMisplaceAlert']],
    [
      'a record that is no list',
      '{"onboardingCompletion":7}',
      ['OnboardingMultipoint', 'OnboardingMisplaceAlert'],
    ],
  ])('with %s', async (_, stored, open) => {
    phone.storage.set(keyOf('ORB6'), stored);
    expect([await connect('ORB6'), stillToSet()]).toEqual(['Onboarding', open]);
  });

  test('LUN1 keeps its first colour, which counts as a choice', async () => {
    const { state } = phone.device('LUN1');
    expect(await connect('LUN1')).toBe('Onboarding');
    await press('Configure Settings');
    await press('Next');
    expect(getCurrentScreenName()).toBe('DeviceHome');
    expect(DeviceColor.isFirstSetting(state.address)).toBe(false);
  });

  async function reachRudi360ra(): Promise<void> {
    await connect('ORB8');
    await press('Configure Settings');
    expect(getCurrentScreenName()).toBe('OnboardingVoiceAssistant');
    await press('Next');
    await press('Later');
    expect(getCurrentScreenName()).toBe('OnboardingRudi360ra');
    await tap('Supported Services', 2000);
    screen.getByText('Wavebay');
    await tap('Start Configuration', 2000);
  }

  test('ORB8 passes the voice assistant and the personalisation, and puts off 360 Reality Audio', async () => {
    await reachRudi360ra();
    await tap('Back');
    expect(getCurrentScreenName()).toBe('OnboardingRudi360ra');
    await tap('Start Configuration', 2000);
    await tap('Later');
    expect([getCurrentScreenName(), stillToSet()]).toEqual([
      'DeviceHome',
      ['OnboardingNcPersonalize'],
    ]);
  });

  test('ORB8 loses its link in the camera, and later comes back from a music app', async () => {
    await reachRudi360ra();
    await tap(/Measure Your Ear Shape/);
    await openCamera('Left ear');
    await tap('Begin capturing', 6000);
    expect([await connect('ORB8'), shown.loading]).toEqual(['Onboarding', false]);

    await tap('Configure Settings', 2000);
    await tap('Supported Services');
    await tap('Start Configuration', 2000);
    await measureEars();
    await tap('Optimize');
    await tap('Open app and optimize');
    await after(() => phone.foreground(), 0);
    await pass(3000);
    screen.getByText('You are now ready to enjoy 360 Reality Audio.');
    await tap('Done');
    expect(getCurrentScreenName()).toBe('DeviceHome');
    expect(await connect('ORB8')).toBe('DeviceHome');
  });

  test('without a network 360 Reality Audio is not offered', async () => {
    phone.set({ network: false });
    await connect('ORB8');
    phone.set({ network: true });
    expect(stillToSet()).toEqual(['OnboardingNcPersonalize']);
  });
}
