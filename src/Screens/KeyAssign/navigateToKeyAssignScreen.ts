import { supportKeyAssignType } from '../../Logics/DeviceUtils/DeviceUtils';
import { keyAssignScreenType } from '../../Models/KeyTypes';
import type { NkDevice } from '../../Models/NkDevice';
import { DeviceModelType } from '../../Models/ProductIds';
import { navigate } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';

/** In the fourth generation every model has a screen of its own. */
const OWN_SCREENS: Readonly<Record<number, PlainRoute>> = {
  [DeviceModelType.NKP_LUN3]: 'Lun3KeyAssign',
  [DeviceModelType.NKP_LUN3plus]: 'Lun3plusKeyAssign',
  [DeviceModelType.NKP_LUN6]: 'Lun6KeyAssign',
  [DeviceModelType.NKP_CUB2]: 'Cub2KeyAssign',
  [DeviceModelType.NKP_ORB6]: 'Orb6KeyAssign',
  [DeviceModelType.NKP_ORB8]: 'Orb8KeyAssign',
  [DeviceModelType.NKP_LUN7]: 'Lun7KeyAssign',
};

function keyAssignRoute(device: NkDevice): PlainRoute | undefined {
  switch (supportKeyAssignType(device)) {
    case keyAssignScreenType.V4:
      return OWN_SCREENS[device.modelInfo.productId];
    case keyAssignScreenType.V3:
      return 'KeyAssignV3';
    case keyAssignScreenType.V2:
      return 'KeyAssignV2';
    default:
      return 'KeyAssignV1';
  }
}

export function navigateToKeyAssignScreen(device: NkDevice): void {
  const route = keyAssignRoute(device);
  if (route) navigate(route);
}
