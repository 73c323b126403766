import { useState } from 'react';
import {
  getDeviceAppList,
  saveDeviceAppSetting,
} from '../../../Logics/ConnectedDevice/DeviceAppSettings';
import type { DeviceFunctionType } from '../../../Models/HomeFunctions';
import { logDebug, logDebugError } from '../../../Utils/log';

const KEY = 'homeSettingCardOpenState';
const storedCards = () => getDeviceAppList(KEY) ?? [];

/** Whether a card is open, remembered for each device. */
export function useSettingCardOpenState(
  kind: DeviceFunctionType,
): [boolean, (isOpen: boolean) => void] {
  const isOwn = (card: { function: string }) => card.function === kind;
  const [isShownOpen, showOpen] = useState(() => storedCards().find(isOwn)?.isOpen ?? true);

  const setOpen = (isOpen: boolean) => {
    showOpen(isOpen);
    const before = storedCards();
    const own = { function: kind, isOpen };
    const cards = before.some(isOwn)
      ? before.map((card) => (isOwn(card) ? own : card))
      : [...before, own];
    logDebug(`useSettingCardOpenState: ${JSON.stringify(cards)}`);
    saveDeviceAppSetting(KEY, cards).catch(logDebugError);
  };
  return [isShownOpen, setOpen];
}
