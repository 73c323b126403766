import { messages, setLanguage } from '../Localization/messages';
import { keysOf } from '../Utils/keysOf';
import type { DeviceModelInfo } from './DeviceModelInfo';
import { DEVICE_MODEL_INFO_LIST } from './DeviceModelInfoList';
import { keyAssignScreenType } from './KeyTypes';
import { Orb8FunctionKeyOperations, Orb8Patterns } from './keyTables/Orb8';
import { modelSwitches } from './modelSwitches';
import { DeviceModelType, splitAdvertisedId } from './ProductIds';

const model = (productId: number): DeviceModelInfo => {
  const found = DEVICE_MODEL_INFO_LIST.get(productId);
  if (!found) throw new Error(`No model ${productId}`);
  return found;
};

afterEach(() => {
  modelSwitches.limitedFeatures = false;
  jest.restoreAllMocks();
});

test('an advertised id tells the model and the side, and only the plain id finds a record', () => {
  expect(splitAdvertisedId(0x8011)).toEqual({ productId: 17, channel: 'L' });
  expect(splitAdvertisedId(0x0011)).toEqual({ productId: 17, channel: 'R' });
  expect(model(17).modelName).toBe('NKP-LUN6');
  for (const id of [0x8011, 0, 1, 24, 27, 28, 29]) {
    expect(DEVICE_MODEL_INFO_LIST.get(id)).toBeUndefined();
  }
});

test('no list of any record has a hole, which an import cycle would leave', () => {
  const holes: string[] = [];
  const walk = (value: unknown, path: string) => {
    const answer = typeof value === 'function' ? value(0xffff, 0xffff) : value;
    if (typeof answer !== 'object' || answer === null) return;
    for (const [key, item] of Object.entries(answer)) {
      if (Array.isArray(answer) && item === undefined) holes.push(`${path}.${key}`);
      walk(item, `${path}.${key}`);
    }
  };
  for (const record of DEVICE_MODEL_INFO_LIST.getAll()) walk(record, record.modelName);
  expect(holes).toEqual([]);
});

test('no Fast Pair id stands for two models', () => {
  const ids = DEVICE_MODEL_INFO_LIST.getAll().flatMap(({ modelName, gfpsColors = {} }) =>
    Object.keys(gfpsColors).map((id) => [id, modelName] as const),
  );
  const owners = new Map(ids);
  expect(ids.filter(([id, modelName]) => owners.get(id) !== modelName)).toEqual([]);
});

test('every product id has its record, but for those of models that were never sold', () => {
  const isUnknown = ([, id]: [string, number]) => !DEVICE_MODEL_INFO_LIST.get(id);
  const unknown = Object.entries(DeviceModelType).filter(isUnknown);
  expect(unknown.map(([name]) => name)).toEqual(['None', 'NKP_LUN2', 'NKQZ_PLT1']);
});

test('whose flags lead to a screen of its own says what that screen shows', () => {
  const missing = DEVICE_MODEL_INFO_LIST.getAll().flatMap((record) => {
    const { keyAssignType, operationLock, leAudio, quickGuideVersion } = record.supportFeatures;
    const needs = (firmware: number) => ({
      keyAssign: keyAssignType?.(firmware) === keyAssignScreenType.V4,
      controlGuide:
        'V2' ===
        (typeof quickGuideVersion === 'function' ? quickGuideVersion(firmware) : quickGuideVersion),
      unlockGuide: operationLock?.(firmware),
      leaPairing: leAudio?.(firmware),
    });
    return [needs(0), needs(0xffff)].flatMap((needed) =>
      keysOf(needed)
        .filter((screen) => needed[screen] && !record.ownScreens[screen])
        .map((screen) => `${record.modelName}: ownScreens.${screen}`),
    );
  });
  expect(missing).toEqual([]);
});

test.each([
  // product id, capability, the last version before the change, answer until then, answer after it
  [9, 'twsPlus', 0x1005, false, true],
  [14, 'hasBuildNumber', 0x1003, false, true],
  [14, 'hasBuildNumber', 0x1004, true, false],
  [6, 'deviceNameSetting', 0x1001, false, true],
  [22, 'budsTimer', 0x0513, false, true],
  [21, 'budsTimer', 0x1006, false, true],
  [21, 'getProductSettings', 0x052f, false, true],
  [19, 'eq', 0x1008, false, true],
  [15, 'codecSetting', 0x1002, false, true],
  [13, 'sidetone', 0x1003, false, true],
  [16, 'keyAssignPattern', 0x1012, true, false],
  [16, 'quickGuideVersion', 0x1012, 'V2', 'NONE'],
  [17, 'keyAssignType', 0x1010, 2, 3],
  [17, 'voiceAssistantKeySetting', 0x1010, false, true],
  [26, 'leAudio', 0x0302, false, true],
  [23, 'hearThroughLevelSteps', 0x0020, 0, 2],
])('model %d, %s: changes after version %d', (productId, name, version, before, after) => {
  const { supportFeatures, ...record } = model(productId);
  const capability = { ...record, ...supportFeatures }[name as 'eq'];
  const ask = (firmware: number) =>
    typeof capability === 'function' ? capability(firmware) : capability;
  expect([ask(version), ask(version + 1)]).toEqual([before, after]);
});

test('developer-only features act at the next question', () => {
  const { codecTypes, deviceNameSetting, touchRegister } = model(22).supportFeatures;
  const renamesLun6 = () => model(17).supportFeatures.deviceNameSetting?.(0);
  const answers = () => [codecTypes?.(0), deviceNameSetting?.(0), touchRegister?.(), renamesLun6()];

  expect(answers()).toEqual([[0, 2], true, false, false]);
  modelSwitches.limitedFeatures = true;
  expect(answers()).toEqual([[0, 2, 3], true, true, true]);
});

test('the texts in records and key tables follow the language', () => {
  const guide = Orb8FunctionKeyOperations[0]?.[0]?.detail[0];
  const shown = () => [
    model(18).supportFeatures.eqInfo?.[0]?.description,
    model(18).supportFeatures.vpSwitchLanguage?.()[1]?.name,
    model(19).supportFeatures.easyEqParameterIds?.()[0]?.name,
    Orb8Patterns[0]?.[2]?.keyName,
    guide?.text,
    guide?.description,
  ];
  const english = shown();
  setLanguage({ languageCode: 'de', countryCode: 'de', languageTag: 'de-DE', isRTL: false });
  expect(shown()).toEqual([
    messages.OP_48_01,
    messages.OP_70_02,
    messages.OP_69_02,
    `${messages.GU_11} L`,
    messages.OP_30_01,
    messages.GU_26,
  ]);
  setLanguage({ languageCode: 'en', countryCode: 'us', languageTag: 'en-US', isRTL: false });
  expect(shown()).toEqual(english);
  expect(english[4]).toBe('Speech Recognition Feature');
});

test('support ends at midnight in Japan: the utility lists drop the model, detection keeps it', () => {
  const now = jest.spyOn(Date, 'now');
  const listed = () => DEVICE_MODEL_INFO_LIST.getProductIdList(true).includes(8);
  now.mockReturnValue(Date.UTC(2025, 2, 31, 14, 59, 59));
  expect(listed()).toBe(true);
  now.mockReturnValue(Date.UTC(2025, 2, 31, 15));
  expect(listed()).toBe(false);
  expect(DEVICE_MODEL_INFO_LIST.getProductIdList()).toContain(8);
});
