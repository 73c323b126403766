import { testFaultRuns } from './testFaultRuns';

testFaultRuns([6434]);
