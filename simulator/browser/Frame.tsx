import { lazy, type ReactNode, Suspense, useEffect, useRef, useState } from 'react';
import { Image } from 'react-native';
import { useLanguage, webLocaleCode } from '../../src/Localization/messages';
import { useShade } from '../../src/Native/useShade';
import type { ShownAlert, SystemDialog } from '../phone/facilities';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { Notices } from './Notices';
import { useSimulatedPhone } from './useSimulatedPhone';

const DocumentPicker = lazy(() => import('./DocumentPicker'));
const OtherAppPage = lazy(() => import('./OtherAppPage'));
const PictureSheet = lazy(() => import('./PictureSheet'));
const SettingsPage = lazy(() => import('./SettingsPage'));

interface Props {
  phone: SimulatedPhone;
  device: string;
  children: ReactNode;
}

/** The phone's body with what its system draws: status bar, alerts, permission dialogs, home screen. */
export function Frame({ phone, device, children }: Props) {
  useSimulatedPhone(phone);
  const { shown, port } = phone.facilities;
  const { inFront } = shown;
  const away = !shown.appOpen || (port.app.state === 'background' && !shown.asking);
  const { sheet } = phone.facilities.pictures;
  const { picker } = phone.facilities.documents;
  const isAsking = shown.alerts.length + shown.dialogs.length > 0 || !!(sheet ?? picker);
  const isDark = useShade(shown.loading);
  const { dark } = phone.state;
  return (
    <section
      className={`phone ${phone.os} ${dark ? 'dark' : 'light'}`}
      aria-label="Simulated phone"
    >
      <StatusBar phone={phone} away={away && !inFront} />
      <AppArea phone={phone} covered={away || shown.loading || isAsking}>
        {shown.appOpen && children}
      </AppArea>
      {away && !inFront && <HomeScreen phone={phone} />}
      <Suspense>
        {inFront?.startsWith('settings') ? (
          <SettingsPage phone={phone} page={inFront} device={device} />
        ) : (
          inFront && <OtherAppPage phone={phone} link={inFront} />
        )}
      </Suspense>
      <Notices phone={phone} isHome={away && !inFront} />
      <Suspense>{sheet && <PictureSheet phone={phone} {...sheet} />}</Suspense>
      <Suspense>{picker && <DocumentPicker phone={phone} {...picker} />}</Suspense>
      {shown.toasts.length > 0 && (
        <output key={shown.toasts.length} className="toast">
          {shown.toasts.at(-1)}
        </output>
      )}
      {isDark && (
        <div className="scrim shade" aria-hidden>
          <span className="spinner" />
        </div>
      )}
      {shown.loading && <div className="loading" role="progressbar" aria-label="Please wait" />}
      {shown.alerts.map((alert) => (
        <AlertBox key={alert.id} alert={alert} />
      ))}
      {shown.dialogs.map((dialog) => (
        <PermissionBox key={dialog.id} dialog={dialog} isIOS={phone.os === 'ios'} />
      ))}
    </section>
  );
}

interface AppAreaProps {
  phone: SimulatedPhone;
  /** By something of the system: neither keyboard nor screen reader get through. */
  covered: boolean;
  children: ReactNode;
}

/** Tells the app the size of its window whenever that changes. */
function AppArea({ phone, covered, children }: AppAreaProps) {
  // Screen readers pronounce the app's texts by their language.
  useLanguage();
  const area = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const element = area.current;
    if (!element) return;
    const measure = () => {
      const { clientWidth: width, clientHeight: height } = element;
      phone.facilities.setWindowSize({ width, height });
    };
    measure();
    const observer = new ResizeObserver(measure);
    observer.observe(element);
    return () => observer.disconnect();
  }, [phone]);
  return (
    <div className="app" lang={webLocaleCode()} ref={area} inert={covered}>
      {children}
    </div>
  );
}

// By hand: the browser's formatter takes longer to load than the whole page to draw.
function timeOf(phone: SimulatedPhone): string {
  const time = new Date(phone.clock.now());
  return [time.getHours(), time.getMinutes()].map((n) => `${n}`.padStart(2, '0')).join(':');
}

function StatusBar({ phone, away }: { phone: SimulatedPhone; away: boolean }) {
  const [time, setTime] = useState(() => timeOf(phone));
  useEffect(() => {
    const timer = setInterval(() => setTime(timeOf(phone)), 5000);
    return () => clearInterval(timer);
  }, [phone]);
  const { bluetooth, location, network } = phone.state;
  const letters = away ? 'light' : phone.facilities.shown.statusBar;
  return (
    <div className={`status ${letters}-letters ${away ? 'away' : ''}`} aria-hidden>
      <span>{time}</span>
      <span className="signs">
        {location && <Sign path="M8 14S3.5 9.4 3.5 6.3a4.5 4.5 0 0 1 9 0C12.5 9.4 8 14 8 14Z" />}
        {bluetooth && <Sign path="m4.5 5 7 6L8 14V2l3.5 3-7 6" />}
        {network && <Sign path="M2 6.5a9 9 0 0 1 12 0M4.5 9.3a5 5 0 0 1 7 0M8 12.3v.1" />}
        <Sign path="M2 5h10.5v6H2zM14.2 7v2M4 8h6.5" />
      </span>
    </div>
  );
}

const Sign = ({ path }: { path: string }) => (
  <svg width="16" height="16" viewBox="0 0 16 16" aria-hidden="true">
    <path d={path} fill="none" stroke="currentColor" strokeWidth="1.4" strokeLinecap="round" />
  </svg>
);

/** The light one, since the wallpaper is dark. */
const icon = require('../../assets/pictures/home_icon_dark.webp');

function HomeScreen({ phone }: { phone: SimulatedPhone }) {
  return (
    <div className="home">
      <button type="button" className="launcher" onClick={() => phone.foreground()}>
        <Image source={icon} style={{ width: 62, height: 62 }} />
        Norvek
      </button>
    </div>
  );
}

/** A dialog takes the keyboard, and gives it back to the control that had it. */
function useKeyboard() {
  const footer = useRef<HTMLElement>(null);
  useEffect(() => {
    const before = document.activeElement;
    footer.current?.querySelector('button')?.focus();
    return () => {
      if (before instanceof HTMLElement) before.focus();
    };
  }, []);
  return footer;
}

function AlertBox({ alert }: { alert: ShownAlert }) {
  const footer = useKeyboard();
  return (
    <div className="scrim">
      <button
        type="button"
        className="outside"
        aria-label="Outside"
        tabIndex={-1}
        onClick={alert.dismiss}
      />
      <div className="alert" role="alertdialog" aria-label={alert.title || alert.message}>
        {alert.title && <strong>{alert.title}</strong>}
        {alert.message && <p>{alert.message}</p>}
        <footer ref={footer}>
          {alert.buttons.map(({ text, style }) => (
            <button
              type="button"
              key={text}
              className={style ?? 'default'}
              onClick={() => alert.press(text)}
            >
              {text}
            </button>
          ))}
        </footer>
      </div>
    </div>
  );
}

const QUESTIONS: Array<[test: RegExp, wish: string]> = [
  [/ios.*BLUETOOTH/, 'use Bluetooth'],
  [/BLUETOOTH/, 'find, connect to and determine the position of nearby devices'],
  [/BACKGROUND_LOCATION|ALWAYS/, 'access this phone’s location all the time'],
  [/LOCATION/, 'access this phone’s location'],
  [/CAMERA/, 'take pictures'],
  [/RECORD_AUDIO|MICROPHONE/, 'record audio'],
  [/notifications/i, 'send you notifications'],
  [/./, 'access photos and files on this phone'],
];

function PermissionBox({ dialog, isIOS }: { dialog: SystemDialog; isIOS: boolean }) {
  const footer = useKeyboard();
  const wish = QUESTIONS.find(([test]) => test.test(dialog.permission))?.[1];
  const allow = (
    <button key="allow" type="button" onClick={() => dialog.answer(true)}>
      Allow
    </button>
  );
  const refuse = (
    <button key="refuse" type="button" onClick={() => dialog.answer(false)}>
      Don’t allow
    </button>
  );
  return (
    <div className="scrim">
      <div className="alert permission" role="alertdialog" aria-label="Permission">
        <p>
          {isIOS ? (
            <strong>“Norvek” would like to {wish}</strong>
          ) : (
            <>
              Allow <strong>Norvek</strong> to {wish}?
            </>
          )}
        </p>
        <footer ref={footer}>{isIOS ? [refuse, allow] : [allow, refuse]}</footer>
      </div>
    </div>
  );
}
