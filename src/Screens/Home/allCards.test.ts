import { testHomeCards } from '../../../simulator/suites/bothPhones/testHomeCards';

testHomeCards();
