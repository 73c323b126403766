import type { ComponentType } from 'react';
import { AppsGroup } from './AppsGroup';
import { CameraGroup } from './CameraGroup';
import type { GroupProps } from './controls';
import { FirmwareGroup } from './FirmwareGroup';
import { KeysGroup } from './KeysGroup';
import { BackgroundGroup, DistanceGroup } from './LocatorGroup';
import { SettingsGroup } from './PhoneGroup';
import { Rudi360raGroup } from './Rudi360raGroup';
import { SoundGroup, VolumeKeysGroup } from './SoundGroup';
import { SoundscapeGroup, TimerGroup } from './SoundscapeGroup';
import { SourcesGroup } from './SourcesGroup';

/** The folded groups of the panel, by the thing that they act on. */
export const things: readonly { title: string; groups: readonly ComponentType<GroupProps>[] }[] = [
  {
    title: 'The earbuds',
    groups: [SoundGroup, SourcesGroup, DistanceGroup, KeysGroup, TimerGroup],
  },
  {
    title: 'The phone',
    groups: [SettingsGroup, VolumeKeysGroup, BackgroundGroup, AppsGroup, CameraGroup],
  },
  { title: 'The web services', groups: [FirmwareGroup, SoundscapeGroup, Rudi360raGroup] },
];
