import '../../../simulator/testing/iosPhone';
import { testHomeCards } from '../../../simulator/testing/testHomeCards';

testHomeCards();
