import { deviceCell } from '../deviceCells';

export const IsPlayingMediaState = deviceCell(false);
export const PlayingMediaInformationState = deviceCell({ title: '', album: '', artist: '' });
