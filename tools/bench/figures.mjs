/** The figures that the README states: each a ratio against a yardstick measured in the same run. */

import { slowFramesOfFader } from './fader.mjs';
import { scriptTimeRatio, startScriptRatio } from './firstScreen.mjs';
import { slowFramesOfGraph } from './handleDrag.mjs';
import { heapRatio } from './heap.mjs';
import { ambienceRedrawRatio, redrawRatio, timerRedrawRatio } from './redraws.mjs';
import { synchronisationRatio } from './synchronisation.mjs';
import { tapRatio } from './tap.mjs';

export const figures = [
  {
    name: 'script time to the first screen, against a one-screen app',
    goal: 1.5,
    measure: scriptTimeRatio,
  },
  {
    name: 'size of the start scripts, against that app’s',
    goal: 2.5,
    measure: startScriptRatio,
  },
  {
    name: 'synchronisation, against the replies that it waits for',
    goal: 1.05,
    measure: synchronisationRatio,
  },
  {
    name: 'from a tap to the native call, against a bare button',
    goal: 2,
    measure: tapRatio,
  },
  {
    name: 'components redrawn by a battery notification, against those that show it',
    goal: 1.5,
    measure: redrawRatio,
  },
  {
    name: 'components redrawn by an ambience notification, against those that show it',
    goal: 1.5,
    measure: ambienceRedrawRatio,
  },
  {
    name: 'components redrawn by a second of a running timer, against those that show the time',
    goal: 1.5,
    measure: timerRedrawRatio,
  },
  {
    name: 'per cent of frames over 20 ms in a drag on the equalizer’s graph, processor slowed four times',
    goal: 5,
    measure: slowFramesOfGraph,
  },
  {
    name: 'per cent of frames over 20 ms in a drag of the volume fader, processor slowed four times',
    goal: 5,
    measure: slowFramesOfFader,
  },
  {
    name: 'heap after opening and closing every screen twenty times, against that after the first time',
    goal: 1.05,
    measure: heapRatio,
  },
];
