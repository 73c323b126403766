import type { Coordinates } from '../../src/Native/facilities/Geolocation';
import type { PermissionStatus } from '../../src/Native/facilities/Permissions';
import { MUSIC_APPS } from './otherApps';

/** How the system's permission dialogs are answered; 'ask' draws them. */
export type PermissionAnswer = 'allow' | 'deny' | 'ask';

/** What the phone itself remembers, apart from the app: it outlives a restart of the app. */
export interface PhoneState {
  os: 'android' | 'ios';
  osVersion: number;
  bluetooth: boolean;
  location: boolean;
  network: boolean;
  dark: boolean;
  /** Android: a level up to `ANDROID_TOP_VOLUME`. iOS: from 0 to 1. */
  mediaVolume: number;
  /** Language tags, most wanted first. */
  languages: string[];
  timeZone: string;
  /** Null: the phone finds no position. */
  position: Coordinates | null;
  /** How long a new fix takes. */
  fixMs: number;
  screenOn: boolean;
  /** Android: the installed app is the one for China. */
  chinaBuild: boolean;
  /** The installed app was built with a key for Google's map. */
  googleMapsKey: boolean;
  /** Android: the app's companion devices by address, and whether each is observed. */
  companions: Record<string, boolean>;
  /** Of the installed app. */
  buildNumber: string;
  permissionAnswer: PermissionAnswer;
  /** Permissions that were decided; all others can still be asked for. */
  permissions: Record<string, PermissionStatus>;
  /** Package ids on Android, schemes with their "://" on iOS. */
  installedApps: string[];
  /** Model codes of the devices linked for audio, oldest link first. */
  links: string[];
  /** iOS: what devices were called when they were paired, by address. It goes on calling them so. */
  pairedNames: Record<string, string>;
  /** The devices' own records, by model code. */
  devices: Record<string, unknown>;
  /** What the app service offers, by model code; for other models, the firmware that they come with. */
  latestFirmware: Record<string, number>;
  /** Of the soundscapes that it offers: how long each is, and by id the versions beyond the first. */
  trackSeconds: number;
  trackVersions: Record<string, number>;
  /** Before the front camera, as this platform's detector reports it; null for nobody. */
  face: { width: number; yaw: number; roll: number } | null;
  /** Where the 360 Reality Audio service takes the phone to be. */
  country: string;
  /** How that service's calculations go. */
  hrtfCalculation: 'completes' | 'fails' | 'endless';
  /** Android: the phone measures ears itself. The app asks once, as it starts. */
  certified360ra: boolean;
  /** How often it has done so. */
  hearingProfiles: number;
}

/** Where a new phone is: in the centre of the drawn town. */
export const HOME: Coordinates = { latitude: 52.5208, longitude: 13.4094, accuracy: 10 };

export const FACE_IN_PLACE = { width: 260, yaw: 0, roll: 0 };

/** Made up: the simulated app was built with it, and only the service's stand-in takes it. */
export const RUDI_360RA_KEY = 'Simulated'.padEnd(40, '0');

export const ANDROID_TOP_VOLUME = 15;

export const initialPhoneState = (os: PhoneState['os'] = 'android'): PhoneState => ({
  os,
  osVersion: os === 'ios' ? 17.4 : 34,
  bluetooth: true,
  location: true,
  network: true,
  dark: false,
  mediaVolume: os === 'ios' ? 0.5 : 7,
  languages: ['en-US'],
  timeZone: 'Europe/Berlin',
  position: HOME,
  fixMs: 300,
  screenOn: true,
  chinaBuild: false,
  googleMapsKey: true,
  companions: {},
  buildNumber: '1',
  permissionAnswer: 'allow',
  permissions: {},
  installedApps: MUSIC_APPS.flatMap(({ id }) => id[os] ?? []),
  links: [],
  pairedNames: {},
  devices: {},
  latestFirmware: {},
  trackSeconds: 12,
  trackVersions: {},
  face: FACE_IN_PLACE,
  country: 'DE',
  hrtfCalculation: 'completes',
  certified360ra: false,
  hearingProfiles: 0,
});
