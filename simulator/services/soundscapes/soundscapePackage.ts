import type { Publisher } from '../Package';
import { compose } from './sounds';
import { GROUPS, TRACKS, type Track } from './tracks';
import { wavOf } from './wav';

const composed = new Map<string, Uint8Array>();

function soundOf(track: Track, version: number, seconds: number): Uint8Array {
  const key = `${track.info.id}/${version}/${seconds}`;
  const bytes = composed.get(key) ?? wavOf(compose(track.recipe, seconds, track.hue + version));
  composed.set(key, bytes);
  return bytes;
}

function iconOf({ hue, lines }: Track, isDark: boolean): string {
  const [ground, pen] = isDark ? ['30%,24%', '75%,78%'] : ['65%,92%', '55%,34%'];
  return (
    '<svg xmlns="http://www.w3.org/2000/svg" width="88" height="88" viewBox="-4 -4 32 32">' +
    `<rect x="-4" y="-4" width="32" height="32" rx="7" fill="hsl(${hue},${ground})"/>` +
    `<path d="${lines}" fill="none" stroke="hsl(${hue},${pen})" stroke-width="1.3" ` +
    'stroke-linecap="round" stroke-linejoin="round"/></svg>'
  );
}

export const soundscapePackage: Publisher = ({ state, facilities }, appCode) => {
  if (appCode !== 'quellin-soundscape-v0002') return undefined;
  const trackData = TRACKS.map(({ info }) =>
    facilities.faults.trackList ? { ...info, group: [] } : info,
  );
  const sounds = TRACKS.map((track) => {
    const version = state.trackVersions[track.info.id] ?? 1;
    return [`${track.info.id}_v${version}.wav`, soundOf(track, version, state.trackSeconds)];
  });
  const icons = TRACKS.flatMap((track) => [
    [`${track.info.id}_icon.png`, iconOf(track, false)],
    [`${track.info.id}Dicon.png`, iconOf(track, true)],
  ]);
  return {
    version: '2',
    files: {
      'soundTrackInfo.json': JSON.stringify({ groupData: GROUPS, trackData }),
      ...Object.fromEntries(sounds),
    },
    drawings: Object.fromEntries(icons),
  };
};
