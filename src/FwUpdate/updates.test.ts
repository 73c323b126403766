import { testAllUpdates } from '../../simulator/suites/bothPhones/testAllUpdates';

testAllUpdates();
