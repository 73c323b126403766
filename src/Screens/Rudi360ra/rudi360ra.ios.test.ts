import '../../../simulator/testing/iosPhone';
import { testRudi360ra } from '../../../simulator/testing/testRudi360ra';

testRudi360ra();
