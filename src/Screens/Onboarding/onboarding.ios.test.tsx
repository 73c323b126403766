import '../../../simulator/testing/iosPhone';
import { testOnboarding } from '../../../simulator/testing/testOnboarding';

testOnboarding();
