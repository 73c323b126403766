import { testFaultRuns } from './testFaultRuns';
import { updateFaultRun } from './updateFaultRuns';

testFaultRuns([217], updateFaultRun, 50);
