/** The same roads on an iPhone, and the one link that only it has. */
import '../../../simulator/testing/iosPhone';
import './fullCustom/fullCustom.test';
import './guides/guides.test';
import './older/older.test';
import './patterns/patterns.test';
import './voiceAssistant/voiceAssistant.test';
import { pickLinkedDevice } from '../../../simulator/testing/connection';
import { failureOf } from '../../../simulator/testing/operations';
import { phone } from '../../../simulator/testing/phone';
import { openGoogleAssistantDeviceSetting } from './voiceAssistant/assistantApps';

beforeAll(() => void pickLinkedDevice());

test.each([
  { installedApps: ['googleassistant://'], link: /^googleassistant:.*deviceUUID=AB-12$/ },
  { installedApps: [], link: /^https:\/\/apps\.apple\.com/ },
])('Google Assistant is opened by $link', async ({ installedApps, link }) => {
  phone.set({ installedApps });
  expect(await failureOf(openGoogleAssistantDeviceSetting('AB-12'))).toBeUndefined();
  expect(phone.facilities.shown.opened.at(-1)).toMatch(link);
});
