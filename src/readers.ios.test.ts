import '../simulator/testing/iosPhone';
import { testReaders } from '../simulator/suites/bothPhones/testReaders';

testReaders('DAR6', 'NEK2');
