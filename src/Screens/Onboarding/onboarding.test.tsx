import { testOnboarding } from '../../../simulator/suites/bothPhones/testOnboarding';

testOnboarding();
