import * as jotai from 'jotai';
import { phone, wait } from '../../../simulator/testing/phone';
import type { LegalTexts } from '../../Localization/legalTexts';
import type { AppServices } from './AppManagerFunc';

/** Each start happens once per process, so every case gets a new one. */
async function newProcess(stored: Record<string, string>, services: Partial<AppServices> = {}) {
  jest.resetModules();
  // A second copy of the store would complain.
  jest.doMock('jotai', () => jotai);
  for (const key of phone.storage.keys()) phone.storage.remove(key);
  for (const [key, value] of Object.entries(stored)) phone.storage.set(key, value);
  const port: typeof import('../../Native/phone') = require('../../Native/phone');
  port.installPhone(phone.port);
  const texts: typeof import('../../Localization/messages') = require('../../Localization/messages');
  texts.provideLegalTexts({
    fwUpdateCaution: {} as LegalTexts['fwUpdateCaution'],
    privacyPolicy: {} as LegalTexts['privacyPolicy'],
    eulaVersion: '30',
    privacyPolicyVersion: '10',
  });
  const { AppManagerFunc }: typeof import('./AppManagerFunc') = require('./AppManagerFunc');
  const { AppStatusFunc }: typeof import('./AppStatusFunc') = require('./AppStatusFunc');
  AppManagerFunc.provide({
    startSteps: [],
    testTour: async () => {},
    startConnectionManager: () => {},
    ...services,
  });
  const { AppSetup }: typeof import('./AppSetup') = require('./AppSetup');
  return {
    manager: AppManagerFunc,
    status: AppStatusFunc.getRefStatus,
    loadSetup: () => Promise.all([AppSetup.load(), wait(10)]),
    ...AppStatusFunc,
  };
}

const done = {
  app_tutorial_flag: '0',
  EulaAgreedVersionKey: '30',
  PrivacyPolicyReadVersionKey: '10',
};

test('failing steps keep neither the later ones nor the connection from starting', async () => {
  const ran: string[] = [];
  const step = (name: string, fails = false) => ({
    name,
    run: () => {
      ran.push(name);
      if (fails) throw new Error(name);
    },
  });
  const { manager } = await newProcess(done, {
    startSteps: [
      step('a', true),
      { name: 'b', run: () => Promise.reject(new Error('b')) },
      { ...step('never ends'), run: () => new Promise(() => {}), inBackground: true },
      step('c'),
    ],
    startConnectionManager: () => {
      ran.push('connection');
      return new Promise(() => {});
    },
  });
  manager.notifyAppMounted();
  await manager.start();
  await wait(10);
  manager.notifyAppUnmounted();
  manager.notifyAppMounted();
  await wait(10);
  expect(ran).toEqual(['a', 'c', 'connection']);
});

test.each([
  ['a first start', {}, 'SETUP'],
  ['versions without a finished set-up', { ...done, app_tutorial_flag: null }, 'SETUP'],
  ['an older licence', { ...done, EulaAgreedVersionKey: '29' }, 'SETUP'],
  ['a privacy policy never read', { ...done, PrivacyPolicyReadVersionKey: null }, 'SETUP'],
  ['everything agreed', done, 'ACTIVE'],
])('after the splash, %s', async (_, stored, expected) => {
  const present = Object.entries(stored).filter((entry): entry is [string, string] => !!entry[1]);
  const { manager, status } = await newProcess(Object.fromEntries(present));
  manager.notifyAppMounted();
  expect(status()).toBe('LAUNCHING');
  // The splash may be done before the start has read anything.
  const decided = manager.notifyLaunchComplete();
  await wait(10);
  await decided;
  expect(status()).toBe(expected);
  await manager.notifySetupComplete();
  expect(status()).toBe('ACTIVE');
});

test('in the test mode the tour stands in for the splash', async () => {
  const seen: string[] = [];
  const { manager, status } = await newProcess(
    { ...done, 'E2E Test Mode': 'on' },
    {
      testTour: async () => {
        await manager.notifyLaunchComplete();
        seen.push(`tour in ${status()}`);
      },
      startConnectionManager: () => seen.push(`connection in ${status()}`),
    },
  );
  manager.notifyAppMounted();
  await wait(10);
  expect(seen).toEqual(['tour in LAUNCHING', 'connection in ACTIVE']);
});

test('Android keeps a device connected while the screens are away', async () => {
  const calls: string[] = [];
  let active = true;
  const { manager, status, loadSetup } = await newProcess(done, {
    background: {
      isActive: () => active,
      onScreensReturned: () => calls.push('returned'),
      stopService: () => calls.push('stop'),
    },
  });
  await loadSetup();
  manager.notifyAppMounted();
  expect(status()).toBe('ACTIVE');
  manager.notifyAppUnmounted();
  expect([status(), manager.isAppMounted()]).toEqual(['BACKGROUND_ONLY', false]);
  manager.notifyAppMounted();
  active = false;
  manager.notifyAppUnmounted();
  expect(calls).toEqual(['returned', 'returned', 'stop']);
  manager.notifyAppMounted();
  expect(status()).toBe('LAUNCHING');
});

test.each([
  ['are told to show it', done, 'ACTIVE'],
  ['first ask about newer terms', { ...done, EulaAgreedVersionKey: '29' }, 'SETUP'],
])('screens that return to a device which came without them %s', async (_, stored, expected) => {
  let active = false;
  const nothing = () => {};
  const { manager, setStatus, setOnAppStatusChanged, loadSetup } = await newProcess(stored, {
    background: { isActive: () => active, onScreensReturned: nothing, stopService: nothing },
  });
  await loadSetup();
  manager.notifyAppMounted();
  setStatus('ACTIVE');
  manager.notifyAppUnmounted();
  active = true;
  const told: string[] = [];
  setOnAppStatusChanged((status) => told.push(status));
  manager.notifyAppMounted();
  expect(told.at(-1)).toBe(expected);
});
