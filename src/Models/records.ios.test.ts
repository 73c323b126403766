/*
 * Checks what model records answer on an iPhone. The phone setup is imported ahead of the record
 * list because records can read the platform while loading, as CUB2 does for its misplace
 * threshold.
 */
import '../../simulator/testing/iosPhone';
import { DEVICE_MODEL_INFO_LIST } from './DeviceModelInfoList';
import { modelSwitches } from './modelSwitches';

const features = (productId: number) => DEVICE_MODEL_INFO_LIST.get(productId)?.supportFeatures;

test('on an iPhone some models offer less, and earbuds sound nearer', () => {
  expect(features(5)?.fwUpdate).toBe(false);
  expect(features(14)?.getDeviceName).toBe(false);
  expect(features(16)?.voiceAssistantSettingOptions?.(0x1013)).toEqual([0, 1]);
  expect(features(17)?.voiceAssistantKeySetting?.(0x1011)).toBe(false);
  expect(features(22)?.misplaceThreshold?.primary).toEqual({ low: -85, high: -66 });

  expect([features(18)?.codecSetting?.(0), features(20)?.hiddenCodecSetting?.(0)]).toEqual([
    false,
    true,
  ]);
  // The records look at this switch at each call, so the same two functions now give opposite
  // answers without being loaded again.
  modelSwitches.limitedFeatures = true;
  expect([features(18)?.codecSetting?.(0), features(20)?.hiddenCodecSetting?.(0)]).toEqual([
    true,
    false,
  ]);
});
