/** Import this first in a test that runs on an iPhone. */
import { usePhone } from './phone';

usePhone({ state: { os: 'ios', osVersion: 17.4 } });
