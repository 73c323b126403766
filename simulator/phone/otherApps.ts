/** The apps beside ours that a link can lead to. */
import type { Phone } from '../../src/Native/phone';

interface PhoneWithApps {
  os: Phone['os'];
  installedApps: readonly string[];
}

export interface OtherApp {
  name: string;
  /** As `installedApps` lists it. Without an id the app is part of that system. */
  id: Partial<Record<Phone['os'], string>>;
  /** The links that it takes. */
  links: RegExp;
}

export const ALEXA: OtherApp = {
  name: 'Amazon Alexa',
  id: { android: 'com.amazon.dee.app', ios: 'alexa://' },
  links: /^alexa:|^https:\/\/alexa\.amazon\./,
};

export const GOOGLE_ASSISTANT: OtherApp = {
  name: 'Google Assistant',
  id: { ios: 'googleassistant://' },
  links: /^google(assistant|app):/,
};

const BAIDU_MAPS: OtherApp = {
  name: 'Baidu Maps',
  id: { android: 'com.baidu.BaiduMap', ios: 'baidumap://' },
  links: /^baidumap:/,
};

/** Comes with some Android phones, and takes its own scheme. */
const TONARA: OtherApp = {
  name: 'Tonara Music',
  id: { android: 'example.tonara.music' },
  links: /^tonara:/,
};

/** Behind a tracking link, which wraps the query. */
const WAVEBAY: OtherApp = {
  name: 'Wavebay',
  id: { android: 'example.wavebay.player' },
  links: /^https:\/\/go\.wavebay\.example\//,
};

const STAGELINK: OtherApp = {
  name: 'Stagelink',
  id: { android: 'example.stagelink.app' },
  links: /^https:\/\/stagelink\.example\//,
};

/** Invented ones, one for each way in which a link can start a music app. */
export const MUSIC_APPS: readonly OtherApp[] = [TONARA, WAVEBAY, STAGELINK];

/** Those that the user may or may not have. */
export const OPTIONAL_APPS: readonly OtherApp[] = [ALEXA, GOOGLE_ASSISTANT, BAIDU_MAPS];

const SYSTEM_APPS: readonly OtherApp[] = [
  { name: 'App Store', id: {}, links: /^https:\/\/apps\.apple\.com\// },
  { name: 'Play Store', id: {}, links: /^https:\/\/play\.google\.com\// },
  { name: 'Maps', id: {}, links: /^(geo|maps):/ },
  { name: 'Browser', id: {}, links: /^https?:/ },
];

export function isInstalled({ os, installedApps }: PhoneWithApps, app: OtherApp): boolean {
  const id = app.id[os];
  return id === undefined || installedApps.includes(id);
}

/** The first app on the phone that takes the link. */
export const appFor = (state: PhoneWithApps, url: string): OtherApp | undefined =>
  [...OPTIONAL_APPS, ...MUSIC_APPS, ...SYSTEM_APPS].find(
    (app) => app.links.test(url) && isInstalled(state, app),
  );
