import { fireEvent, screen } from '@testing-library/react-native';
import { after } from '../../../../simulator/testing/after';
import { openMenu, shown, tap, tapId } from '../../../../simulator/testing/areas/menu';
import { phone } from '../../../../simulator/testing/phone';
import { navigateToDeviceFaqWithQuery } from '../../../Logics/SupportContents/deviceSupport';
import type { DeviceModelInfo } from '../../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../../Models/DeviceModelInfoList';
import { LUN7_MODEL_INFO } from '../../../Models/records/LUN7';
import { ORB8_MODEL_INFO } from '../../../Models/records/ORB8';
import { getCurrentScreenName, navigate } from '../../../Utils/navigation';

const search = (text: string) =>
  after(() => fireEvent(screen.getByRole('searchbox'), 'submitEditing', { nativeEvent: { text } }));

const modelRows = () => screen.queryAllByRole('button', { name: /^NKP?-/ });

beforeEach(async () => {
  await openMenu();
  await tap('FAQ');
});

test('the list has what is sold and supported here; a model with its FAQ on the web opens the browser', async () => {
  const isListed = ({ modelName }: DeviceModelInfo) =>
    screen.queryByRole('button', { name: modelName }) !== null;
  // All that are sold everywhere, but for the two whose support has ended.
  const other = DEVICE_MODEL_INFO_LIST.getAll().filter(
    (model) => isListed(model) === Boolean(model.salesRegion),
  );
  expect(other.map(({ modelName }) => modelName)).toEqual(['NKP-DAR1', 'NKP-MEL2']);
  await tap('NKP-LUN3+');
  expect(getCurrentScreenName()).toBe('FAQStep1');
  expect(shown.opened).toEqual(['https://www.norvek.co.jp/document/NKP-LUN3plus-faq/Default.html']);
});

test('a model is searched for as it was typed', async () => {
  await search('  ');
  expect(getCurrentScreenName()).toBe('FAQStep1');
  for (const [query, count] of [
    ['lun3', 2],
    ['3+', 1],
    ['nkp lun6', 0],
    ['lun6 ', 0],
    ['L.N', 0],
    ['(', 0],
  ] as const) {
    await search(query);
    expect([query, modelRows().length]).toEqual([query, count]);
    expect(screen.queryAllByText('Product could not be found.')).toHaveLength(count ? 0 : 1);
    await after(() => phone.back());
  }
  await search('orb');
  await tapId('Close');
  expect(getCurrentScreenName()).toBe('Menu');
});

test('a word of an answer finds its question, is marked in it, and the way there is reported', async () => {
  await tap('NKP-LUN6');
  await search('COTTON');
  await tap('The product does not charge or turn on');
  expect(screen.getByText('cotton')).toHaveStyle({ backgroundColor: '#FFFF7A' });
  await after(() => {}, 1500);
  await tapId('Close');
  expect(getCurrentScreenName()).toBe('FAQStep1');

  const faqDevice = 'NKP-LUN6';
  expect(shown.analytics.events.map(({ name, parameters }) => [name, parameters])).toEqual([
    ['OpenFAQTop', { device: 'null' }],
    ['OpenFAQDevice', { device: 'null', faqDevice }],
    ['FaqSearchWord', { faqDevice, word: 'COTTON', hit: 1 }],
    ['FaqSearchResultSelected', { faqDevice, word: 'COTTON', questionId: 19 }],
    [
      'OpenFAQQuestion',
      {
        device: 'null',
        faqDevice,
        questionId: 19,
        isDetect: true,
        browsingTime: expect.closeTo(3, -0.3),
        answerLength: expect.any(Number),
      },
    ],
  ]);
});

test('entered from elsewhere with a search, the close button returns there', async () => {
  await after(() => navigate('UserManual'));
  await after(() => navigateToDeviceFaqWithQuery(ORB8_MODEL_INFO, 'Firmware update'));
  await tap(/fails or stops/);
  screen.getByText('Search results : Firmware update');
  await tapId('Close');
  expect(getCurrentScreenName()).toBe('UserManual');
});

test('a model without questions has an empty list, in which nothing is found', async () => {
  await after(() =>
    navigate('FAQStep2', { title: 'NKP-LUN7', modelInfo: LUN7_MODEL_INFO, popNum: 1 }),
  );
  expect(screen.queryByText(/\?$/)).toBeNull();
  await search('pair');
  screen.getByText('No results matched the keywords.');
});
