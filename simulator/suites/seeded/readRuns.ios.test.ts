import '../../testing/iosPhone';
import { readRun } from './readRuns';
import { testFaultRuns } from './testFaultRuns';

testFaultRuns([], readRun, 100);
