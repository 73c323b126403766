import { testLanguageRoad } from '../simulator/suites/bothPhones/testLanguageRoad';

testLanguageRoad(12);
