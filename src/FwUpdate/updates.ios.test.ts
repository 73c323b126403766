import '../../simulator/testing/iosPhone';
import { testAllUpdates } from '../../simulator/suites/bothPhones/testAllUpdates';

testAllUpdates();
