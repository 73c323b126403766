import './iosPhone';
import { testFaultRuns } from './testFaultRuns';

testFaultRuns();
