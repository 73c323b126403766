import { testOnboarding } from '../../../simulator/testing/testOnboarding';

testOnboarding();
