import '../../testing/iosPhone';
import { testAllModels } from './testAllModels';

testAllModels();
