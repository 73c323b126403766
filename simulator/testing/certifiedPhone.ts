/** Import this first in a test that runs on an Android phone with its own 360 Reality Audio. */
import { startPhone } from './phone';

startPhone({ state: { certified360ra: true } });
