import type { ChosenFile } from '../../phone/documents';
import { hex4 } from '../bytes';
import { modelByCode } from '../newRecord';
import type { SimulatedDevice } from '../SimulatedDevice';
import { imageBytes } from './firmwareImage';

/** The version after the device's own, as a firmware developer would hand it to a tester. */
export function nextFirmwareFile({ code, state }: SimulatedDevice): ChosenFile {
  const version = state.firmware.primary + 1;
  return {
    name: `${code}_v${hex4(version)}.bin`,
    content: imageBytes({ model: modelByCode(code).modelName, version }),
  };
}
