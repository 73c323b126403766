import { getDefaultStore } from 'jotai';
import { useEffect, useMemo, useRef, useState } from 'react';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EqSelectedEntityState } from '../../../Logics/DeviceSettings/Equalizer/EqState';
import { EqUtils } from '../../../Logics/DeviceSettings/Equalizer/EqUtils';
import {
  type AsyncStorageEqV2Library,
  type EqLibraryEntry,
  getEqV2Library,
} from '../../../Logics/DeviceSettings/Equalizer/EqV2Library';
import type { EqParameter } from '../../../Models/EqParameter';
import { type EqMode, type EqV2Entity, EqV2PresetType } from '../../../Models/Equalizer';
import { logDebugError } from '../../../Utils/log';

const selectedEntity = () => getDefaultStore().get(EqSelectedEntityState);

const identify = async (library: AsyncStorageEqV2Library) =>
  EqFunc.selectPlaying(await library.getAll());

const seedings = new WeakMap<AsyncStorageEqV2Library, Promise<void>>();

/** One at a time: two screens that open together would store every preset twice. */
function seed(library: AsyncStorageEqV2Library): Promise<void> {
  const copyPresets = async () => {
    const presets = EqUtils.getAppPresets(getConnectedDevice(), library.type) ?? [];
    if (presets.length === 0 || (await library.getAppPresetEntities()).length > 0) return;
    // A library that cannot be stored still holds them for this run of the app.
    await library.add(...presets).catch(logDebugError);
    await identify(library);
  };
  const seeding = seedings.get(library) ?? copyPresets().finally(() => seedings.delete(library));
  seedings.set(library, seeding);
  return seeding;
}

async function neighbour(library: AsyncStorageEqV2Library | null, step: 1 | -1) {
  const entries = (await library?.getAll()) ?? [];
  // The tap may come before the screen has found out.
  if (!selectedEntity()) EqFunc.selectPlaying(entries);
  const id = selectedEntity()?.id;
  if (id === undefined) return entries.at(step > 0 ? 0 : -1) ?? null;
  const place = entries.findIndex((entry) => entry.id === id);
  return place < 0 ? null : (entries.at((place + step) % entries.length) ?? null);
}

/** Whether a save under this name overwrites the selected entry. */
function canSaveParamToCurrentEq(name?: string): boolean {
  const selected = selectedEntity();
  return selected?.type === EqV2PresetType.CUSTOMIZE && (name ?? selected.name) === selected.name;
}

/** The presets and the user's settings of the connected device in one editing mode. */
export function useEqV2Library(mode: EqMode) {
  const library = useMemo(() => {
    const device = getConnectedDevice();
    return device && getEqV2Library(device.deviceId, mode);
  }, [mode]);
  const [appPresetEqEntities, setPresets] = useState<EqLibraryEntry[]>([]);
  const [customizedEqEntities, setCustomized] = useState<EqLibraryEntry[]>([]);

  const isFirstLoad = useRef(true);
  useEffect(() => {
    let isWanted = true;
    const load = async () => {
      if (!library) return;
      const isUnidentified = isFirstLoad.current && !selectedEntity();
      isFirstLoad.current = false;
      await seed(library);
      const presets = await library.getAppPresetEntities();
      const customized = await library.getCustomizedEqEntities();
      if (!isWanted) return;
      setPresets(presets);
      setCustomized(customized);
      if (isUnidentified && !selectedEntity()) await identify(library);
    };
    load().catch(logDebugError);
    return () => {
      isWanted = false;
    };
  }, [library]);

  /** Shows what the library holds after a change. */
  async function change<T>(operation: (opened: AsyncStorageEqV2Library) => Promise<T>) {
    if (!library) return null;
    const result = await operation(library);
    setCustomized(await library.getCustomizedEqEntities());
    return result;
  }

  /** Null when the library is full or cannot be stored. */
  const newCustomizedEq = (entity: EqV2Entity) =>
    change(async (opened) => (await opened.add(entity))[0] ?? null).catch((error) => {
      logDebugError(error);
      return null;
    });

  async function saveCustomizedEqParam(param: EqParameter): Promise<void> {
    const selected = selectedEntity();
    if (selected?.id === undefined) {
      logDebugError('saveCustomizedEqParam: currentEqEntity has not been identified.');
      return;
    }
    const entry = { ...selected, id: selected.id, param, type: EqV2PresetType.CUSTOMIZE };
    await change((opened) => opened.update(entry));
    EqFunc.updateSelectedEq(entry);
  }

  async function renameCustomizedEq(id: number, name: string): Promise<void> {
    const old = await library?.get(id);
    if (!old) return;
    await change((opened) => opened.update({ ...old, name }));
    const selected = selectedEntity();
    if (selected?.id === id) EqFunc.updateSelectedEq({ ...selected, name });
  }

  async function updateCustomizedEqEntities(entries: EqLibraryEntry[]): Promise<void> {
    setCustomized(entries);
    await library?.updateCustomizedEntities(entries);
  }

  async function removeCustomizedEq(...ids: number[]): Promise<void> {
    await change((opened) => opened.delete(...ids));
    if (ids.some((id) => id === selectedEntity()?.id)) EqFunc.updateSelectedEq(null);
  }

  return {
    appPresetEqEntities,
    customizedEqEntities,
    newCustomizedEq,
    saveCustomizedEqParam,
    renameCustomizedEq,
    canSaveParamToCurrentEq,
    updateCustomizedEqEntities,
    removeCustomizedEq,
    nextEq: () => neighbour(library, 1),
    prevEq: () => neighbour(library, -1),
  };
}
