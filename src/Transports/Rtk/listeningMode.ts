import { DeviceModelType } from '../../Models/ProductIds';
import { AmbienceMode } from '../../Models/SoundTypes';
import { logDebug } from '../../Utils/log';

/** How the device tells its ambience mode. */
export interface Listening {
  listeningMode: number;
  scenarioIndex: number;
}

const NOISE_CANCELLING = 2;
const PASS_THROUGH = 3;

/** Scenarios of the pass-through mode that stand for another mode on one model only. */
const modelScenarios: Partial<Record<DeviceModelType, Record<number, AmbienceMode>>> = {
  [DeviceModelType.NKP_ORB6]: { 4: AmbienceMode.OFF },
  [DeviceModelType.NKP_LUN3plus]: { 3: AmbienceMode.NOISE_CANCEL },
  [DeviceModelType.NKP_CUB2]: { 3: AmbienceMode.OFF },
};

export function toAmbienceMode(model: DeviceModelType, listening: Listening): AmbienceMode {
  const { listeningMode, scenarioIndex } = listening;
  logDebug(
    `_listeningModeToAmbienceMode: listeningMode=${listeningMode} scenarioIndex=${scenarioIndex}`,
  );
  if (listeningMode === NOISE_CANCELLING) return AmbienceMode.NOISE_CANCEL;
  if (listeningMode !== PASS_THROUGH) return AmbienceMode.OFF;
  if (scenarioIndex === 0) return AmbienceMode.HEAR_THROUGH;
  return modelScenarios[model]?.[scenarioIndex] ?? AmbienceMode.UNSPECIFIED;
}

export function toListening(model: DeviceModelType, mode: AmbienceMode): Listening {
  if (mode === AmbienceMode.HEAR_THROUGH) return { listeningMode: PASS_THROUGH, scenarioIndex: 0 };
  if (mode !== AmbienceMode.NOISE_CANCEL) return { listeningMode: 0, scenarioIndex: 0 };
  return model === DeviceModelType.NKP_LUN3plus
    ? { listeningMode: PASS_THROUGH, scenarioIndex: 3 }
    : { listeningMode: NOISE_CANCELLING, scenarioIndex: 0 };
}
