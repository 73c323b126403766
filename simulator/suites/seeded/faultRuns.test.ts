import { testFaultRuns } from './testFaultRuns';

testFaultRuns([329, 360, 62284]);
