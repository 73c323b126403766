import { getDefaultStore } from 'jotai';
import { operations } from '../../../Transports/CommandTransport';
import { byte2Hex } from '../../../Utils/Converters';
import { primaryFirmware } from '../../DeviceUtils/DeviceUtils';
import { resetCell, setAsTold } from '../deviceCells';
import { readSetting } from '../settingAccess';
import { BuildNumberState } from './BuildNumberState';

const NONE = 255;

const store = getDefaultStore();

const toText = (build: number) => byte2Hex(build, false);

export const BuildNumberFunc = {
  init: () => resetCell(BuildNumberState),

  query: () =>
    readSetting(
      operations.getBuildNumber,
      ({ modelInfo }) => modelInfo.hasBuildNumber?.(primaryFirmware()) ?? false,
      ([ofPrimary, ofSecondary]) => {
        const told = {
          ...(Number.isFinite(ofPrimary) && { primary: toText(ofPrimary) }),
          ...(Number.isFinite(ofSecondary) &&
            ofSecondary !== NONE && { secondary: toText(ofSecondary) }),
        };
        setAsTold(BuildNumberState, (before) => ({ ...before, ...told }));
        const { primary, secondary } = store.get(BuildNumberState);
        return `getBuildNumber: primary=${primary} secondary=${secondary}`;
      },
    ),

  getRefPrimaryBuildNumber: () => store.get(BuildNumberState).primary,
  getRefSecondaryBuildNumber: () => store.get(BuildNumberState).secondary,
};
