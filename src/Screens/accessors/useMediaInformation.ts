import { useAtomValue } from 'jotai';
import {
  IsPlayingMediaState,
  PlayingMediaInformationState,
} from '../../Logics/DeviceSettings/MediaInformation/MediaInformationState';

export const useIsPlayingMedia = () => useAtomValue(IsPlayingMediaState);
export const usePlayingMediaInformation = () => useAtomValue(PlayingMediaInformationState);
