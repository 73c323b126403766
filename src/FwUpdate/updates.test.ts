import { testAllUpdates } from '../../simulator/testing/update/testAllUpdates';

testAllUpdates();
