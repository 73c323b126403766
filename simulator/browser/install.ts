/** Puts the simulated phone under the app, in a browser. The entry loads this before the app. */
import { installPhone } from '../../src/Native/phone';
import { browserClock } from '../clock';
import { phoneModules } from '../modules/phoneModules';
import { initialPhoneState, type PhoneState } from '../phone/PhoneState';
import { SimulatedPhone } from '../phone/SimulatedPhone';
import { browserStorage } from '../phone/storage';
import { browserDisk } from './browserDisk';
import { pageParameters } from './parameters';

const STATE = 'norvek-phone';
const RESTARTING = 'norvek-restarting';
const KILLED = 'norvek-killed';

export const parameters = pageParameters(location.search);

/** A restart reloads the page: phone and storage go on as they were, whatever the address asks. */
const restarted = sessionStorage.getItem(RESTARTING) !== null;
sessionStorage.removeItem(RESTARTING);
const killed = sessionStorage.getItem(KILLED);
sessionStorage.removeItem(KILLED);

const storage = browserStorage('norvek-app/');
const disk = browserDisk(parameters.fresh && !restarted);

function startState(): PhoneState {
  const stored = localStorage.getItem(STATE);
  const saved = stored ? (JSON.parse(stored) as PhoneState) : undefined;
  if (restarted && saved) return saved;
  const { os, permissions, locale, dark, fresh } = parameters;
  if (fresh) for (const key of storage.keys()) storage.remove(key);
  const first = { ...initialPhoneState(os), permissionAnswer: 'ask' as const };
  const kept = fresh || !saved || (os && saved.os !== os) ? first : saved;
  return {
    ...kept,
    ...(permissions && { permissionAnswer: permissions }),
    ...(locale && { languages: [locale] }),
    ...(dark !== undefined && { dark }),
  };
}

export const phone = new SimulatedPhone({
  clock: browserClock(parameters.speed),
  state: startState(),
  storage,
  disk,
  // As with real earbuds: otherwise the screens on the way to the device pass unseen.
  pace: { connectMs: 2500, replyMs: 100 },
  onRestart: endProcess,
  onKill: (notices) => {
    sessionStorage.setItem(KILLED, JSON.stringify(notices));
    endProcess();
  },
  ...(killed && { killed: JSON.parse(killed) }),
});

function endProcess(): void {
  save();
  sessionStorage.setItem(RESTARTING, '1');
  void disk.written().then(() => location.reload());
}

const save = () => localStorage.setItem(STATE, JSON.stringify(phone.state));
addEventListener('pagehide', save);

phone.provide(phoneModules);
phone.facilities.internet.provide(async () => (await import('../services')).services);
phone.facilities.pictures.provideOptics(async () => (await import('./optics')).optics);
phone.facilities.pictures.loadDarkroom = async () => {
  // Nothing but a photo is pinched.
  (await import('./shiftPinch')).pinchWithShift();
  return (await import('./canvasDarkroom')).canvasDarkroom;
};
phone.facilities.pictures.sound = (name) =>
  void import('./cameraSounds').then(({ playCameraSound }) => playCameraSound(name));
installPhone(phone.port);
Object.assign(globalThis, { phone });

/** Devices read the model catalogue, so they come once the phone is installed. */
export function linkFirstDevice(code: string): void {
  if (parameters.linked && !restarted) phone.link(code);
}
