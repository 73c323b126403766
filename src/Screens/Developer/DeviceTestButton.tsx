import { Button, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { isEnabledLimitedFeatures } from '../../Logics/DeveloperSettings/DebugFlags';
import { quietly } from './parts';

/** Runs the test script of the device's model. */
export function DeviceTestButton({ device }: { device: NkDevice }) {
  const { bottom } = useSafeAreaInsets();
  if (!isEnabledLimitedFeatures()) return null;
  const run = async () => (await import('./deviceTests')).doTest(device);
  return (
    <View style={{ paddingBottom: bottom }}>
      <Button title="Do DeviceTest" onPress={quietly(run)} />
    </View>
  );
}
