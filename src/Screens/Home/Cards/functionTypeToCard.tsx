import type { ReactElement } from 'react';
import type { DeviceFunctionType } from '../../../Models/HomeFunctions';
import { AmbienceControlSettingCard } from './AmbienceControlSettingCard';
import { EqualizerSettingCard } from './Equalizer/EqualizerSettingCard';
import { MediaInfoVolumeSettingCard } from './Media/MediaInfoVolumeSettingCard';
import { BgmModeSettingCard, LowLatencyModeSettingCard } from './switchCards';

export const functionTypeToCard = (): Partial<Record<DeviceFunctionType, ReactElement>> => ({
  AmbienceControl: <AmbienceControlSettingCard />,
  Equalizer: <EqualizerSettingCard />,
  BgmMode: <BgmModeSettingCard />,
  LowLatencyMode: <LowLatencyModeSettingCard />,
  MediaInfo: <MediaInfoVolumeSettingCard />,
});
