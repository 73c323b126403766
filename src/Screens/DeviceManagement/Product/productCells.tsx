import { Pressable } from '../../../Components/pressables';
import { InformationSvg } from '../../../Icons/system';
import { messages } from '../../../Localization/messages';
import { showSecondaryStateError } from '../../../Logics/Alerts/Alerts';
import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import { incrementDebugCounter1 } from '../../../Logics/DeveloperSettings/DebugFlags';
import { getColor } from '../../../Logics/Theme/getColor';
import { ServiceType } from '../../../Models/ServiceType';
import type { PlainRoute } from '../../../Utils/RouteName';
import { useBudsInfo } from '../../accessors/useBudsInfo';
import { useBuildNumber } from '../../accessors/useBuildNumber';
import { useConnectedDeviceColor } from '../../accessors/useConnectedDeviceColor';
import { useDeviceName } from '../../accessors/useDeviceName';
import { useFirmwareVersion } from '../../accessors/useFirmwareVersion';
import { useSecondaryBudError } from '../../accessors/useSecondaryBudError';
import { colorName } from './colors';
import { InfoRow } from './InfoRow';

export interface CellProps {
  device: NkDevice | null;
  open: (route: PlainRoute) => void;
}

type OfDevice = Pick<CellProps, 'device'>;
type Leading = Pick<CellProps, 'open'>;

export const DeviceModelCell = ({ device }: OfDevice) => (
  <InfoRow
    name={messages.OP_11}
    value={device?.modelInfo.modelName ?? ''}
    icon={<InformationSvg color={getColor('$textSecondary')} />}
  />
);

export function DeviceNameCell({ open }: Leading) {
  const isBlocked = useSecondaryBudError(ServiceType.ChangeName);
  return (
    <InfoRow
      name={messages.OP_12}
      value={useDeviceName()}
      isBlocked={isBlocked}
      onPress={isBlocked ? showSecondaryStateError : () => open('ChangeDeviceName')}
    />
  );
}

export const DeviceColorCell = ({ open }: Leading) => (
  <InfoRow
    name={messages.FU_CU_10}
    value={colorName(useConnectedDeviceColor())}
    onPress={() => open('ColorSelect')}
  />
);

export function FirmWareVersionCell({ device }: OfDevice) {
  const { primaryVersionString, rchVersionString, lchVersionString } = useFirmwareVersion();
  const value = device?.modelInfo.supportFeatures.getSlaveVersion
    ? `R ${rchVersionString}\nL ${lchVersionString}`
    : primaryVersionString;
  return (
    // Its taps count towards the hidden menu, and must not give that away.
    <Pressable
      accessible={false}
      tabIndex={-1}
      android_disableSound
      onPress={incrementDebugCounter1}
    >
      <InfoRow name={messages.OP_14} value={value} />
    </Pressable>
  );
}

export function BuildNumberCell({ device }: OfDevice) {
  const { primaryBud } = useBudsInfo();
  const { primary, secondary: told } = useBuildNumber();
  if (!primary) return null;
  const secondary = told || '00';
  const [right, left] = primaryBud === 'R' ? [primary, secondary] : [secondary, primary];
  const hasTwo = device?.modelInfo.isTw && !device.modelInfo.twMirroring;
  return <InfoRow name={messages.OP_31} value={hasTwo ? `R ${right}\nL  ${left}` : primary} />;
}

export function FactoryResetCell({ open }: Leading) {
  const { isSecondaryConnected } = useBudsInfo();
  return (
    <InfoRow
      name={messages.BU_51}
      isBlocked={!isSecondaryConnected}
      onPress={isSecondaryConnected ? () => open('FactoryReset') : showSecondaryStateError}
    />
  );
}
