import { atom } from 'jotai';

export const IsPlayingMediaState = atom(false);
export const PlayingMediaInformationState = atom({ title: '', album: '', artist: '' });
