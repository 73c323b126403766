import '../../testing/iosPhone';
import { locatorRun } from './locatorRuns';
import { testFaultRuns } from './testFaultRuns';

testFaultRuns([93], locatorRun, 100);
