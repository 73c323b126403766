import type { ComponentType } from 'react';
import { AppsGroup } from './AppsGroup';
import type { GroupProps } from './controls';
import { BackgroundGroup, DistanceGroup } from './LocatorGroup';

/** The folded groups of the panel, by the thing that they act on. */
export const groups: readonly ComponentType<GroupProps>[] = [
  // The device
  DistanceGroup,
  // The phone
  BackgroundGroup,
  AppsGroup,
  // The services
];
