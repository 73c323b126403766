import '../simulator/testing/iosPhone';
import { testLanguageRoad } from '../simulator/suites/bothPhones/testLanguageRoad';

testLanguageRoad(13);
