import { useAtomValue } from 'jotai';
import {
  DownloadedIdsState,
  DownloadingIdsState,
  IsPlayingSoundscapeState,
  SelectedIdState,
  SelectedTrackState,
  SoundGroupListState,
  SoundTrackListState,
} from '../../Logics/Soundscape/SoundscapeState';

export const useSoundTrackList = () => useAtomValue(SoundTrackListState);
export const useSoundGroupList = () => useAtomValue(SoundGroupListState);
export const useDownloadingIds = () => useAtomValue(DownloadingIdsState);
export const useDownloadedIds = () => useAtomValue(DownloadedIdsState);
export const useSelectedId = () => useAtomValue(SelectedIdState);
export const useSelectedTrack = () => useAtomValue(SelectedTrackState);
export const useIsPlayingSoundscape = () => useAtomValue(IsPlayingSoundscapeState);
