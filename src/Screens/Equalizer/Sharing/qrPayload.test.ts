import { decodeQrParam, encodeQrParam } from './qrPayload';

const PRODUCT = 15;
const SETTING = {
  name: 'Abc',
  param: {
    bandNum: 5,
    gains: [0, 1.5, -2, 0, 4.1],
    freq: [80, 250, 1000, 4000, 12500],
    q: [0.83, 0.67, 0.67, 0.67, 0.83],
    globalGain: -6,
  },
};
const HEAD = '002D 000F 01 05 FE98 FFFFFFFF';
const FOUR_BANDS = '000000F00D47FF 005A02EE0AB8FF FF880BB80AB8FF 00002EE00AB8FF';
const PARAM = `${HEAD} ${FOUR_BANDS} 00F5927C0D47FF`;
const NAME = '0106 004100620063';

const textOf = (hex: string) =>
  Buffer.concat([Buffer.from('NK-Quellin'), Buffer.from(hex.replaceAll(' ', ''), 'hex')]).toString(
    'base64',
  );

test('the writer cuts toward zero, and the reader takes the records in any order', () => {
  expect(encodeQrParam(SETTING, PRODUCT, 'PEQ')).toBe(textOf(PARAM + NAME));
  expect(decodeQrParam(textOf(NAME + PARAM), PRODUCT)).toEqual({
    name: 'Abc',
    param: { ...SETTING.param, gains: [0, 1.5, -2, 0, 245 / 60] },
  });
});

test('values at the limits pass', () => {
  const param = {
    bandNum: 5,
    gains: [6, -6, 0, 0, 0],
    freq: [20, 20000, 100, 100, 100],
    q: [0.4, 8.65, 1, 1, 1],
    globalGain: 12,
  };
  const shared = { name: '低音 🎧', param };
  expect(decodeQrParam(encodeQrParam(shared, PRODUCT, 'GEQ'), PRODUCT)).toEqual(shared);
});

test.each([
  ['Header', ''],
  ['Header', btoa('Some other app')],
  ['Record is missing', textOf('')],
  ['Record is missing', textOf(NAME)],
  ['Record is missing', textOf(PARAM)],
  ['cut short', textOf(NAME + PARAM.slice(0, -2))],
  ['cut short', textOf(`${PARAM} 01`)],
  ['data type', textOf(`${PARAM} ${NAME} 0200`)],
  ['Product unmatched', textOf(PARAM.replace('000F', '0010') + NAME)],
  ['param length', textOf(`${HEAD.replace('002D', '0026')} ${FOUR_BANDS} ${NAME}`)],
  ['param length', textOf(PARAM.replace('01 05', '01 06') + NAME)],
  ['global gain', textOf(PARAM.replace('FE98', 'FE97') + NAME)],
  ['global gain', textOf(PARAM.replace('FE98', '02D1') + NAME)],
  ['gain params  value=6.05', textOf(PARAM.replace('005A', '016B') + NAME)],
  ['freq params', textOf(PARAM.replace('927C', 'EA61') + NAME)],
  ['q params value=8.66', textOf(PARAM.replace('0D47', '8A8F') + NAME)],
])('%#: refused with "%s"', (problem, text) => {
  expect(() => decodeQrParam(text, PRODUCT)).toThrow(problem);
});
