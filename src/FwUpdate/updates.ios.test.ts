import '../../simulator/testing/iosPhone';
import { testAllUpdates } from '../../simulator/testing/update/testAllUpdates';

testAllUpdates();
