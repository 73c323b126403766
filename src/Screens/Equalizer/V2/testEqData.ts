import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import {
  getEqV2Library,
  MAX_CUSTOMIZED_EQS,
} from '../../../Logics/DeviceSettings/Equalizer/EqV2Library';
import { EqMode, EqV2PresetType } from '../../../Models/Equalizer';
import { GEQ_PRESET, PEQ_PRESET } from '../../../Models/presets/Opa1Stv2';
import { range } from '../../../Utils/Converters';
import { logDebugError } from '../../../Utils/log';

const SAMPLES = {
  [EqMode.GEQ]: { prefix: 'GeqSettings', preset: GEQ_PRESET[1] },
  [EqMode.PEQ]: { prefix: 'PeqSettings', preset: PEQ_PRESET[1] },
};

async function fill({ deviceId }: NkDevice, mode: EqMode): Promise<void> {
  const { prefix, preset } = SAMPLES[mode];
  const library = getEqV2Library(deviceId, mode);
  const { length: present } = await library.getCustomizedEqEntities();
  const numbers = range(MAX_CUSTOMIZED_EQS).slice(present + 1);
  if (!preset || numbers.length === 0) return;
  const type = EqV2PresetType.CUSTOMIZE;
  await library.add(...numbers.map((number) => ({ ...preset, name: prefix + number, type })));
}

/** For developers: fills both libraries up to one entry below their limit. */
export async function addTestEqData(device: NkDevice): Promise<void> {
  await fill(device, EqMode.GEQ).catch(logDebugError);
  await fill(device, EqMode.PEQ).catch(logDebugError);
}
