/** All of it once more on an iPhone. */
import '../../../simulator/testing/iosPhone';
import { pickLinkedDevice } from '../../../simulator/testing/connection';
import './Calls/calls.test';
import './LeAudio/LeAudioScreen.test';
import './Multipoint/MultipointManagementScreen.test';
import './Product/product.test';
import './smallSettings.test';

pickLinkedDevice();
