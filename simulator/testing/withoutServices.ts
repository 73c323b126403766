/** For tests that mount screens without the app's start. */
import { AppManagerFunc } from '../../src/Logics/AppManager/AppManagerFunc';

const nothing = async () => {};
AppManagerFunc.provide({ startSteps: [], testTour: nothing, startConnectionManager: nothing });
