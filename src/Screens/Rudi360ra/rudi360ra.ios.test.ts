import '../../../simulator/testing/iosPhone';
import { testRudi360ra } from '../../../simulator/suites/bothPhones/testRudi360ra';

testRudi360ra();
