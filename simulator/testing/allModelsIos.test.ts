import './iosPhone';
import { testAllModels } from './testAllModels';

testAllModels();
