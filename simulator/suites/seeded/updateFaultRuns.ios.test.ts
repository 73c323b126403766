import '../../testing/iosPhone';
import { testFaultRuns } from './testFaultRuns';
import { updateFaultRun } from './updateFaultRuns';

testFaultRuns([], updateFaultRun, 50);
