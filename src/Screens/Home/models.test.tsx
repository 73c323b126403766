import { testHome } from '../../../simulator/testing/testHome';

testHome();
