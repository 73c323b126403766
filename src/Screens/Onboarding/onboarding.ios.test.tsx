import '../../../simulator/testing/iosPhone';
import { testOnboarding } from '../../../simulator/suites/bothPhones/testOnboarding';

testOnboarding();
