import '../simulator/testing/iosPhone';
import { testLanguageRoad } from '../simulator/testing/testLanguageRoad';

testLanguageRoad(13);
