import { Button, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isEnabledLimitedFeatures } from '../../Logics/DeveloperSettings/DebugFlags';
import type { NkDevice } from '../../Models/NkDevice';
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
