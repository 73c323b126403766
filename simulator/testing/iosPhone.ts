/** Import this first in a test that runs on an iPhone. */
import { startPhone } from './phone';

startPhone({ state: { os: 'ios', osVersion: 17.4 } });
