import { SettingOptionCell } from '../../Components/SettingOptionCell';
import { ToggleSwitch } from '../../Components/ToggleSwitch/ToggleSwitch';
import { testId } from '../../Components/testId';
import { LocatorSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { showErrorPopup } from '../../Logics/Alerts/Alerts';
import { MisplaceAlertFunc } from '../../Logics/MisplaceAlert/MisplaceAlertFunc';
import { MisplaceAlertUtils } from '../../Logics/MisplaceAlert/MisplaceAlertUtils';
import { getColor } from '../../Logics/Theme/Theme';
import { NoSecondaryBudError } from '../../Models/errors';
import { logDebugError } from '../../Utils/log';
import { useConnectedDevice } from '../accessors/useConnectedDevice';
import { useMisplaceAlertState } from '../accessors/useMisplaceAlert';
import { useProductLocatorSetting } from '../accessors/useProductLocatorSetting';
import { useShowDeviceLoading } from '../accessors/useShowDeviceLoading';

function change(isOn: boolean): void {
  MisplaceAlertFunc.setIsEnabled(isOn).catch((error: unknown) => {
    logDebugError(error);
    showErrorPopup(error instanceof NoSecondaryBudError ? messages.ME_091 : messages.ME_088);
  });
}

export function MisplaceAlertOptionCell() {
  useShowDeviceLoading();
  const device = useConnectedDevice();
  const isOn = useMisplaceAlertState();
  const { isEnabled: hasLocator } = useProductLocatorSetting();
  return (
    <SettingOptionCell
      image={<LocatorSvg iconSize={32} color={getColor('$textSecondary')} style={{ margin: 6 }} />}
      title={messages.MISPLACE_ALERT}
      note={`${MisplaceAlertUtils.createNoteMessage(device)}\n`}
      inactive={!hasLocator}
      actionElement={
        <ToggleSwitch
          isSwitchOn={isOn}
          onChangeSwitch={change}
          disable={!hasLocator}
          testId={testId.toggleMisplaceAlert}
        />
      }
    />
  );
}
