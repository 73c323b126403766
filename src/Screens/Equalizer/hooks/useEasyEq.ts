import { useEffect, useRef, useState } from 'react';
import { useMountEffect } from '../../../Components/useMountEffect';
import { connectedModelName, logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import {
  getDeviceAppList,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import type { EasyEqPreset } from '../../../Models/Equalizer';
import { Lun3EasyEqPreset } from '../../../Models/presets/Lun3';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { byte2Uint16, int2Hex, int16HighByte, int16LowByte } from '../../../Utils/Converters';
import { assert, logDebugError } from '../../../Utils/log';
import { takingTurns } from '../../../Utils/takingTurns';
import { useEqAppParameterId } from '../../accessors/useEq';
import { useEqV2State } from './useEqV2State';

/** A preset and its intensity. */
type Pair = Pick<EasyEqPreset, 'presetId' | 'parameterId'>;

const BEFORE_SAVE_MS = 200;
const AFTER_SWITCH_MS = 500;

const pairOf = (id: number): Pair => ({
  presetId: int16HighByte(id),
  parameterId: int16LowByte(id),
});

const isPair = (one: Pair) => (other: Pair) =>
  one.presetId === other.presetId && one.parameterId === other.parameterId;

const storedPairs = () => getDeviceAppList('easyEqPreset') ?? [];

const withLastIntensity = (presetId: number): Pair =>
  storedPairs().find((pair) => pair.presetId === presetId) ?? { presetId, parameterId: 0 };

function saveId({ presetId, parameterId }: Pair): Promise<void> {
  const pairs = [...storedPairs()];
  const place = pairs.findIndex((pair) => pair.presetId === presetId);
  pairs[place < 0 ? pairs.length : place] = { presetId, parameterId };
  return saveDeviceAppSetting('easyEqPreset', pairs);
}

function report(what: 'PresetId' | 'ParamId', { presetId, parameterId }: Pair): void {
  const device = connectedModelName();
  if (device === undefined) return;
  const parameters = { device, preset: int2Hex(presetId), param: int2Hex(parameterId) };
  logAnalyticsEvent(`SetEasyEq${what}`, parameters);
}

/** The equalizer that is chosen from a grid of named presets, each in several intensities. */
export function useEasyEq() {
  const features = getConnectedDevice()?.modelInfo.supportFeatures;
  const grid = features?.easyEqPresets?.() ?? Lun3EasyEqPreset();
  const [firstEntry] = grid;
  assert(firstEntry, 'useEasyEq: no presets');
  const entryOf = (pair: Pair) => grid.find(isPair(pair)) ?? firstEntry;
  const presetIds = [...new Set(grid.map(({ presetId }) => presetId))];

  const state = useEqV2State();
  const appParameterId = useEqAppParameterId();
  const [isLoading, setLoading] = useState(false);
  const [chosen, setChosen] = useState(() => pairOf(appParameterId));
  useEffect(() => setChosen(pairOf(appParameterId)), [appParameterId]);
  // Id 0 is also that of a device on which nothing has been chosen yet.
  const current = appParameterId === 0 ? chosen : entryOf(chosen);
  // The switch-on after a tap must see the preset of that tap.
  const latestPresetId = useRef(current.presetId);
  latestPresetId.current = current.presetId;
  useMountEffect(() => void saveId(current).catch(logDebugError));

  async function whileLoading(steps: () => Promise<void>): Promise<void> {
    setLoading(true);
    try {
      await steps();
    } finally {
      setLoading(false);
    }
  }

  const writePreset = (presetId: number, parameterId?: number) =>
    whileLoading(async () => {
      const before = pairOf(EqFunc.getRefAppParameterId());
      const paramBefore = EqFunc.getRefCurrentParam();
      let hasNewParam = false;
      const pair =
        parameterId === undefined ? withLastIntensity(presetId) : { presetId, parameterId };
      report(parameterId === undefined ? 'PresetId' : 'ParamId', pair);
      try {
        if (parameterId !== undefined) await saveId(pair);
        latestPresetId.current = presetId;
        setChosen(pair);
        await EqFunc.changeParams(entryOf(pair).param);
        hasNewParam = true;
        await sleep_promise(BEFORE_SAVE_MS);
        await EqFunc.saveParams();
        await EqFunc.mutateAppParameterId(byte2Uint16(pair.presetId, pair.parameterId));
      } catch (error) {
        logDebugError(error);
        setChosen(before);
        // Otherwise the new preset would be heard under the old one's name.
        if (hasNewParam) EqFunc.changeParams(paramBefore).catch(logDebugError);
        throw error;
      }
    });

  /** One after the other: what a refused preset takes back must not undo the next one. */
  const [inTurn] = useState(takingTurns);
  const setEqPreset = (presetId: number, parameterId?: number) =>
    inTurn(() => writePreset(presetId, parameterId));

  const switchBy = (operation: () => Promise<void>) => async () => {
    if (!presetIds.includes(latestPresetId.current)) await setEqPreset(firstEntry.presetId);
    await whileLoading(async () => {
      await operation();
      await sleep_promise(AFTER_SWITCH_MS);
    });
  };
  const enable = switchBy(state.enable);

  const presetList = presetIds.map((presetId) => entryOf(withLastIntensity(presetId)));

  /** Round the list; from a preset that is not in it, to one of its ends. */
  function neighbour(step: 1 | -1): EasyEqPreset {
    const place = presetIds.indexOf(current.presetId);
    const next = place < 0 ? Math.min(step, 0) : (place + step) % presetIds.length;
    return presetList.at(next) ?? entryOf(current);
  }

  const stepBy = (step: 1 | -1) => async () => {
    await setEqPreset(neighbour(step).presetId);
    if (!state.isEnabled) await enable();
  };

  return {
    isEnabled: state.isEnabled,
    enable,
    disable: switchBy(state.disable),
    currentPresetId: current.presetId,
    currentParameterId: current.parameterId,
    currentPresetData: entryOf(current),
    presetList,
    neighbour,
    setEqPreset,
    setNextPreset: stepBy(1),
    setPrevPreset: stepBy(-1),
    isLoading,
    parameterOptions: features?.easyEqParameterIds?.() ?? [{ name: '', id: 0 }],
  };
}

export type EasyEq = ReturnType<typeof useEasyEq>;
