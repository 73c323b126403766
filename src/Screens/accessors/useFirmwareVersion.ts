import { useAtomValue } from 'jotai';
import { FirmwareVersionState } from '../../Logics/DeviceSettings/FirmwareVersion/FirmwareVersionState';
import { int2Hex } from '../../Utils/Converters';
import { useBudsInfo } from './useBudsInfo';

const asText = (version: number) => int2Hex(version, false);

/** The versions by role and by side; 0 where none was read. */
export function useFirmwareVersion() {
  const { primaryVersion, secondaryVersion } = useAtomValue(FirmwareVersionState);
  const isRightPrimary = useBudsInfo().primaryBud === 'R';
  const rchVersion = isRightPrimary ? primaryVersion : secondaryVersion;
  const lchVersion = isRightPrimary ? secondaryVersion : primaryVersion;
  return {
    primaryVersion,
    secondaryVersion,
    rchVersion,
    lchVersion,
    primaryVersionString: asText(primaryVersion),
    secondaryVersionString: asText(secondaryVersion),
    rchVersionString: asText(rchVersion),
    lchVersionString: asText(lchVersion),
  };
}
