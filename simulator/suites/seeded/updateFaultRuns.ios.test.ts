import '../../testing/iosPhone';
import { testFaultRuns } from './testFaultRuns';
import { updateFaultRun } from './updateFaultRuns';

testFaultRuns([400386], updateFaultRun, 50);
