import { phone, wait } from '../../../simulator/testing/phone';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from '../../Models/DeviceModelInfoList';
import { navigateToDeviceFaq, navigateToDeviceFaqWithQuery, openManual } from './deviceSupport';

const { opened } = phone.facilities.shown;
const models = DEVICE_MODEL_INFO_LIST.getAll();

async function pagesOf(open: () => void) {
  opened.length = 0;
  open();
  await wait(10);
  return [...opened];
}

const SITE = 'https://www.norvek.co.jp';

test.each([
  ['NKP-LUN3+', '/document/NKP-LUN3plus/Default.html'],
  ['NKP-DAR1', '/support/download/NKP-DAR1/data/NKP-DAR1_UM_EN.pdf'],
  ['NK-SPK4', '/support/download/NK-SPK4/data/NK-SPK4_UM_JA.pdf'],
])('the manual of %s', async (modelName, path) => {
  const model = { modelName } as DeviceModelInfo;
  expect(await pagesOf(() => openManual(model))).toEqual([SITE + path]);
});

test('every model on offer has a manual, and a name without one opens nothing', async () => {
  for (const model of models) {
    if (!model.diabledUtility) expect(await pagesOf(() => openManual(model))).toHaveLength(1);
  }
  expect(await pagesOf(() => openManual({ modelName: 'NKP-NEW1' } as DeviceModelInfo))).toEqual([]);
});

test('a browser that does not open is no failure of the app', async () => {
  const openUrl = jest.spyOn(phone.port, 'openUrl').mockRejectedValue(new Error('No browser'));
  const web = models.find(({ hasWebFaq }) => hasWebFaq) as DeviceModelInfo;
  await pagesOf(() => navigateToDeviceFaq(web));
  expect(openUrl).toHaveBeenCalledTimes(1);
  openUrl.mockRestore();
});

test.each([
  [
    'NKP-LUN3+',
    '/document/NKP-LUN3plus-faq/en/Content/True-Wireless/NKP-LUN3plus/faq-connect.html',
  ],
  ['NKP-WDN1', '/document/NKP-WDN1-faq/en/Content/Wireless/NKP-WDN1/faq-connect.html'],
])('a search in the web FAQ of %s opens its page on connections', async (name, path) => {
  const model = models.find(({ modelName }) => modelName === name) as DeviceModelInfo;
  expect(await pagesOf(() => navigateToDeviceFaqWithQuery(model, 'any'))).toEqual([SITE + path]);
});
