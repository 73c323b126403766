import {
  getDeviceAppSetting,
  saveDeviceAppSetting,
} from '../../Logics/ConnectedDevice/DeviceAppSettings';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { EqFunc } from '../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EqUtils, isEqV2 } from '../../Logics/DeviceSettings/Equalizer/EqUtils';
import { EqMode } from '../../Models/Equalizer';
import { DeviceModelType } from '../../Models/ProductIds';
import { logDebug, logDebugError } from '../../Utils/log';
import { navigate } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';

function eqV2Route(device: NkDevice): PlainRoute {
  if (EqUtils.supportsEqV2Easy(device)) {
    return device.modelType === DeviceModelType.NKP_NEK2 ? 'NEK2EasyEq' : 'EasyEq';
  }
  const mode = getDeviceAppSetting('eqV2Mode');
  if (!EqUtils.supportsEqV2Peq(device)) {
    if (!mode) saveDeviceAppSetting('eqV2Mode', EqMode.GEQ).catch(logDebugError);
    return 'EqualizerV2';
  }
  // The graphic editor cannot show a parametric curve, which another phone may have set.
  const mustChoose = !mode || (mode === EqMode.GEQ && !EqFunc.isGeqMode());
  return mustChoose ? 'EqualizerModeSelect' : 'EqualizerV2';
}

function navigateToEqV2Screen(device: NkDevice): void {
  logDebug('START navigateToEqV2Screen');
  navigate(eqV2Route(device));
  logDebug('END  navigateToEqV2Screen');
}

/** Opens the equalizer of the device's generation, in the editing mode that the user chose last. */
export function navigateToEqScreen(device: NkDevice | null | undefined): void {
  if (!device) return;
  if (!EqUtils.canSetEqualizer(device)) navigate('EqualizerTest');
  else if (isEqV2(device)) navigateToEqV2Screen(device);
  else navigate(EqUtils.supportsOnlyPresetEq(device) ? 'EqualizerPresetList' : 'EqualizerPreset');
}
