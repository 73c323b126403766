/** The roads of the equalizer's screens once more, on the simulated iPhone. */
import '../../../simulator/testing/iosPhone';
import { pickLinkedDevice } from '../../../simulator/testing/connection';
import './Bank/bankScreens.test';
import './Easy/easyScreens.test';
import './V2/editors.test';
import './Sharing/sharing.test';

beforeAll(() => void pickLinkedDevice());
