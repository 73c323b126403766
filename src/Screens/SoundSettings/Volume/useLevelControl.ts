/** Ties a slider to a volume: the user moves the volume, and the volume moves an untouched slider. */
import { useEffect, useRef, useState } from 'react';
import type { CustomSlider } from '../../../Components/Slider/CustomSlider';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { phone } from '../../../Native/phone';
import { logDebug } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import { useOsVolumeControl } from './useOsVolumeControl';
import { useVolumeLevelUseCase } from './useVolumeLevelUseCase';

interface Volume {
  level: number;
  maxLevel: number;
  isBlocking?: boolean;
  write: (level: number) => void;
  /** How long reports of earlier levels may still come after the finger has left. */
  echoMs: number;
}

/** A new scale counts once the level has been told in it, or the thumb would jump twice. */
function useSettledMaxLevel(level: number, maxLevel: number): number {
  const [settled, setSettled] = useState({ level, maxLevel });
  const isNewScale = maxLevel !== settled.maxLevel;
  if (level !== settled.level || (isNewScale && level === 0)) setSettled({ level, maxLevel });

  useEffect(() => {
    if (!isNewScale) return;
    const { timers } = phone();
    const timer = timers.setTimeout(() => setSettled({ level, maxLevel }), isIOS() ? 1000 : 500);
    return () => timers.clearTimeout(timer);
  }, [isNewScale, level, maxLevel]);
  return settled.maxLevel;
}

function useLevelControl({ level, maxLevel: newestMax, isBlocking, write, echoMs }: Volume) {
  const maxLevel = useSettledMaxLevel(level, newestMax);
  const slider = useRef<CustomSlider>(null);
  /** What the user has asked for, while that counts more than the volume's own level. */
  const [wanted, setWanted] = useState<number>();
  const [isTouched, setIsTouched] = useState(false);
  const releaseTimer = useRef<number>(undefined);
  const follows = !isTouched && !isBlocking;
  const shown = Math.min(follows ? level : (wanted ?? level), maxLevel);

  useEffect(() => {
    slider.current?.setSliderRange({ min: 0, max: maxLevel });
  }, [maxLevel]);
  useEffect(() => {
    if (!follows) return;
    slider.current?.setCurrentValue(Math.min(level, maxLevel));
    setWanted(undefined);
  }, [follows, level, maxLevel]);
  useEffect(() => () => phone().timers.clearTimeout(releaseTimer.current), []);

  function touch(): void {
    phone().timers.clearTimeout(releaseTimer.current);
    setIsTouched(true);
  }

  function change(next: number): void {
    touch();
    setWanted(next);
    write(next);
  }

  function release(): void {
    const { timers } = phone();
    timers.clearTimeout(releaseTimer.current);
    releaseTimer.current = timers.setTimeout(() => {
      logDebug('onComp');
      setIsTouched(false);
    }, echoMs);
  }

  /** For buttons. The slider knows the newest level, also when presses come faster than drawings. */
  function step(by: number, isHeld: boolean): void {
    logDebug(`${by > 0 ? 'increment' : 'decrement'}: ${isHeld}`);
    const next = (slider.current?.getCurrentValue() ?? shown) + by;
    if (next < 0 || next > maxLevel) return;
    slider.current?.setCurrentValue(next);
    change(next);
  }

  // Made once, as the slider reads its numbers only once: a new level need not draw it again.
  const latest = useRef({ change, release });
  latest.current = { change, release };
  const [sliderProps] = useState(() => ({
    ref: slider,
    min: 0,
    max: maxLevel,
    step: 1,
    value: shown,
    onSlideStart: touch,
    onChange(next: number): void {
      logDebug(`SoundSlider sliderChange: _tmpVolume=${next}`);
      latest.current.change(next);
    },
    onComplete(): void {
      logDebug('SoundSlider onSlidingComplete');
      latest.current.release();
    },
  }));

  return { shown, maxLevel, step, release, sliderProps };
}

export type LevelControl = ReturnType<typeof useLevelControl>;

export function useDeviceLevelControl(): LevelControl {
  const { volumeLevel, maxLevel, isBlocking, setVolumeLevel } = useVolumeLevelUseCase();
  return useLevelControl({
    level: volumeLevel,
    maxLevel,
    isBlocking,
    write: (level) => setVolumeLevel(level).catch(showSettingErrorPopup),
    echoMs: 400,
  });
}

export function useOsLevelControl(): LevelControl {
  const { volume, maxLevel, setOsVolume } = useOsVolumeControl();
  return useLevelControl({ level: Math.round(volume), maxLevel, write: setOsVolume, echoMs: 300 });
}
