import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { supportKeyAssignType } from '../../Logics/DeviceUtils/DeviceUtils';
import { keyAssignScreenType } from '../../Models/KeyTypes';
import { navigate } from '../../Utils/navigation';
import type { PlainRoute } from '../../Utils/RouteName';

function keyAssignRoute(device: NkDevice): PlainRoute | null {
  switch (supportKeyAssignType(device)) {
    case keyAssignScreenType.V4:
      return device.modelInfo.ownScreens.keyAssign;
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
