import { testReaders } from '../simulator/suites/bothPhones/testReaders';

testReaders('ORB6', 'LUN7');
