import type { ComponentType } from 'react';
import { AppsGroup } from './AppsGroup';
import { CameraGroup } from './CameraGroup';
import type { GroupProps } from './controls';
import { FirmwareGroup } from './FirmwareGroup';
import { KeysGroup } from './KeysGroup';
import { BackgroundGroup, DistanceGroup } from './LocatorGroup';
import { Rudi360raGroup } from './Rudi360raGroup';
import { SoundGroup, VolumeKeysGroup } from './SoundGroup';
import { SoundscapeGroup, TimerGroup } from './SoundscapeGroup';
import { SourcesGroup } from './SourcesGroup';

/** The folded groups of the panel, by the thing that they act on. */
export const groups: readonly ComponentType<GroupProps>[] = [
  // The device
  SoundGroup,
  SourcesGroup,
  DistanceGroup,
  KeysGroup,
  TimerGroup,
  // The phone
  VolumeKeysGroup,
  BackgroundGroup,
  AppsGroup,
  CameraGroup,
  // The services
  FirmwareGroup,
  Rudi360raGroup,
  SoundscapeGroup,
];
