import '../../testing/iosPhone';
import { testFaultRuns } from './testFaultRuns';

testFaultRuns([1601, 10069, 11649, 9701010]);
