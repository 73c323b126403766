import type { ReactElement } from 'react';
import type { DeviceFunctionType } from '../../../Models/HomeFunctions';
import { AmbienceControlSettingCard } from './AmbienceControlSettingCard';
import { EqualizerSettingCard } from './Equalizer/EqualizerSettingCard';
import { MediaInfoVolumeSettingCard } from './Media/MediaInfoVolumeSettingCard';
import { PrivateTimerSettingCard } from './PrivateTimerSettingCard';
import { SoundscapeSettingCard } from './SoundscapeSettingCard';
import { BgmModeSettingCard, LowLatencyModeSettingCard } from './switchCards';

export const functionTypeToCard = (): Record<DeviceFunctionType, ReactElement> => ({
  AmbienceControl: <AmbienceControlSettingCard />,
  Equalizer: <EqualizerSettingCard />,
  BgmMode: <BgmModeSettingCard />,
  LowLatencyMode: <LowLatencyModeSettingCard />,
  PrivateTimer: <PrivateTimerSettingCard />,
  Soundscape: <SoundscapeSettingCard />,
  MediaInfo: <MediaInfoVolumeSettingCard />,
});
