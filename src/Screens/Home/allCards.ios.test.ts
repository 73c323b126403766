import '../../../simulator/testing/iosPhone';
import { testHomeCards } from '../../../simulator/suites/bothPhones/testHomeCards';

testHomeCards();
