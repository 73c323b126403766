import { testLanguageRoad } from '../simulator/testing/testLanguageRoad';

testLanguageRoad(12);
