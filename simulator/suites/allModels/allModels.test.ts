import { testAllModels } from './testAllModels';

testAllModels();
