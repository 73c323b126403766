import { ScrollPage } from '../../../Components/ScrollPage';
import { messages } from '../../../Localization/messages';
import { DeviceColorUtils } from '../../../Logics/DeviceSettings/ColorId/DeviceColorUtils';
import { DeviceNameUtils } from '../../../Logics/DeviceSettings/DeviceName/DeviceNameUtils';
import { SystemControlUtils } from '../../../Logics/DeviceSettings/SystemControl/SystemControlUtils';
import { pushSafe, useNavigation } from '../../../Utils/navigation';
import type { PlainRoute } from '../../../Utils/RouteName';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { Page } from '../../Base/Page';
import { useScreenBase } from '../../Base/useScreenBase';
import { DeveloperCells } from './DeveloperCells';
import {
  BuildNumberCell,
  DeviceColorCell,
  DeviceModelCell,
  DeviceNameCell,
  FactoryResetCell,
  FirmWareVersionCell,
} from './productCells';

export function ProductInfoScreen() {
  useScreenBase();
  const navigation = useNavigation();
  const device = useConnectedDevice();
  const open = (route: PlainRoute) => pushSafe(navigation, route);

  return (
    <Page title={messages.FU_CU_08}>
      <ScrollPage>
        <DeviceModelCell device={device} />
        {DeviceNameUtils.canChangeDeviceName() && <DeviceNameCell open={open} />}
        {DeviceColorUtils.isColorSelectModel() && <DeviceColorCell open={open} />}
        <FirmWareVersionCell device={device} />
        <BuildNumberCell device={device} />
        {SystemControlUtils.canFactoryReset(device) && <FactoryResetCell open={open} />}
        <DeveloperCells device={device} open={open} />
      </ScrollPage>
    </Page>
  );
}
