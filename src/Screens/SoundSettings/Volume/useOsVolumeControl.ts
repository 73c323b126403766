import { useEffect, useState } from 'react';
import { VolumeStepUtils } from '../../../Logics/DeviceSettings/VolumeStep/VolumeStepUtils';
import {
  MusicController,
  registerMusicControllerVolumeEvent,
} from '../../../Logics/MusicController/MusicController';
import { nativeEvents } from '../../../Native/phone';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebug, logDebugError } from '../../../Utils/log';
import { androidMaxLevel, isIOS } from '../../../Utils/Platform';
import { useVolumeStep } from '../../accessors/useVolumeStep';

/** Until an iPhone tells the volume that it has announced. */
const IOS_DELAY_MS = 300;

function followPhoneVolume(onVolume: (volume: number) => void): () => void {
  async function read(line: string): Promise<void> {
    const volume = await MusicController.getMusicVolume();
    logDebug(line, volume);
    onVolume(volume);
  }
  read('getVolume:').catch(logDebugError);
  const subscription = isIOS()
    ? registerMusicControllerVolumeEvent(() => {
        logDebug('addVolumeListener');
        sleep_promise(IOS_DELAY_MS)
          .then(() => read('MusicController getVolume'))
          .catch(logDebugError);
      })
    : nativeEvents('MusicController').addListener('musicVolumeChanged', (event) => {
        logDebug('musicVolumeChanged', event);
        onVolume(event.value);
      });
  return () => subscription.remove();
}

/**
 * The phone's media volume, for devices whose own the app cannot set. An iPhone knows no levels, so its
 * volume is shown in the device's steps and need not be a whole number.
 */
export function useOsVolumeControl() {
  const deviceMaxLevel = VolumeStepUtils.toMaxLevel(useVolumeStep());
  const [phoneVolume, setPhoneVolume] = useState(0);
  useEffect(() => followPhoneVolume(setPhoneVolume), []);
  const levelsPerUnit = isIOS() ? deviceMaxLevel : 1;

  return {
    volume: phoneVolume * levelsPerUnit,
    maxLevel: isIOS() ? deviceMaxLevel : androidMaxLevel,
    setOsVolume(level: number): void {
      setPhoneVolume(level / levelsPerUnit);
      MusicController.setMusicVolume(level / levelsPerUnit);
    },
  };
}
