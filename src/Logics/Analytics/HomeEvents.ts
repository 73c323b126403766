import { DeviceFunctionType } from '../../Models/HomeFunctions';
import { TapHomeTryTimes } from '../../Utils/Constants';
import { logDebugError } from '../../Utils/log';
import { getDataWithKey, setDataWithKey } from '../../Utils/storage';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { connectedModelName, logAnalyticsEvent, logDeviceEvent } from './logAnalyticsEvent';
import { AMBIENCE_MODES } from './settingEvents';

async function countTap(kind: 'Single' | 'Long'): Promise<void> {
  const tryTimes = (await getDataWithKey(TapHomeTryTimes)) ?? '0';
  logDeviceEvent(`Tap${kind}HomeDeviceImage`, { tryTimes });
  await setDataWithKey(String(Number(tryTimes) + 1), TapHomeTryTimes);
}

/** The picture of the device was tapped or held. */
export function tapHomeDeviceImage(kind: 'Single' | 'Long'): void {
  countTap(kind).catch(logDebugError);
}

export const tapSettingCardOpenClose = (isOpen: boolean, item: string): void =>
  logDeviceEvent('TapSettingCardOpenClose', { status: isOpen ? 'open' : 'close', item });

/** With the device of the card, since the answer may come after it has gone. */
export const setAmbienceOnHome = (device: NkDevice | null, mode: number): void =>
  logDeviceEvent('SetAmbienceOnHome', {
    device: device?.modelInfo.modelName ?? '',
    settingValue: AMBIENCE_MODES[mode],
  });

const CARD_PARAMETERS = {
  ambienceCard: DeviceFunctionType.AmbienceControl,
  equalizerCard: DeviceFunctionType.Equalizer,
  lowLatencyCard: DeviceFunctionType.LowLatencyMode,
  privateTimerCard: DeviceFunctionType.PrivateTimer,
  soundscapeCard: DeviceFunctionType.Soundscape,
  bgmModeCard: DeviceFunctionType.BgmMode,
  mediaInfoCard: DeviceFunctionType.MediaInfo,
};

/** Each card's place from 1; 0 for a hidden card, -1 for one that the model does not offer. */
export function editHomeOrderFirebaseEvent(
  cards: readonly { function: DeviceFunctionType; isEnabled: boolean }[],
): void {
  const device = connectedModelName();
  if (device === undefined) return;
  const place = (kind: DeviceFunctionType) => {
    const index = cards.findIndex((card) => card.function === kind);
    return cards[index]?.isEnabled === false ? 0 : index < 0 ? -1 : index + 1;
  };
  const places = Object.entries(CARD_PARAMETERS).map(([name, kind]) => [name, place(kind)]);
  logAnalyticsEvent('EditHomeOrder', { device, ...Object.fromEntries(places) });
}
