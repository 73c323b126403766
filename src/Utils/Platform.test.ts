import { phone, startPhone } from '../../simulator/testing/phone';

/** The platform checks as they load on this phone. */
function on(os: 'ios' | 'android', modelCode?: string): typeof import('./Platform') {
  const { port } = startPhone({ state: { os } });
  phone.provide({ CommonModule: () => ({ IOS_MODEL_CODE: modelCode }) });
  jest.resetModules();
  (require('../Native/phone') as typeof import('../Native/phone')).installPhone(port);
  return require('./Platform');
}

test.each([
  ['iPhone8,4', { old: true, bezelLess: false }],
  ['iPhone9,1', { old: false, bezelLess: false }],
  ['iPhone10,3', { old: false, bezelLess: true }],
  ['iPhone10,4', { old: false, bezelLess: false }],
  ['iPhone16,1', { old: false, bezelLess: false }],
  ['iPad6,11', { old: true, bezelLess: false }],
  ['iPad7,1', { old: false, bezelLess: false }],
  ['iPod9,1', { old: false, bezelLess: false }],
  ['arm64', { old: true, bezelLess: false }],
])('%s', (code, { old, bezelLess }) => {
  const platform = on('ios', code);
  expect(platform.isNotSupportLeDleIosDevice()).toBe(old);
  expect(platform.isBezelLessIosModel()).toBe(bezelLess);
  const { height, height_body } = platform.appSize();
  expect(height - height_body).toBe(bezelLess ? 68 : 44);
});

test('Android layouts leave out the bars of the system', () => {
  const platform = on('android');
  phone.port.window.bars = () => ({ status: 24, softMenu: 48, smartBar: 8 });
  expect(platform.appSize()).toEqual({ width: 390, height: 700, height_body: 644 });
  expect(platform.isNotSupportLeDleIosDevice()).toBe(false);
});

test('a tablet has no more width for a layout than the column that shows the app', () => {
  const platform = on('android');
  phone.port.window.size = () => ({ width: 1280, height: 800 });
  expect(platform.appSize().width).toBe(platform.WIDEST_APP);
});
