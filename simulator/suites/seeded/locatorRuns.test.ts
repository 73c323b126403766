import { locatorRun } from './locatorRuns';
import { testFaultRuns } from './testFaultRuns';

testFaultRuns([], locatorRun, 100);
