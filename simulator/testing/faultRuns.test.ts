import { testFaultRuns } from './testFaultRuns';

testFaultRuns();
