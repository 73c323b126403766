import { testHomeCards } from '../../../simulator/testing/testHomeCards';

testHomeCards();
