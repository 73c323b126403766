import '../../../simulator/testing/iosPhone';
import { testHome } from '../../../simulator/testing/testHome';

testHome();
