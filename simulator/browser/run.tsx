/** Draws the page: the simulated phone with the app inside it. */
import { lazy, Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { Dimensions } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { App } from '../../src/App';
import { makeDevice, protocolModules } from '../devices';
import { modelByCode, modelCode } from '../devices/newRecord';
import { afterApp } from './afterApp';
import { linkFirstDevice, parameters, phone } from './install';
import { PhonePage } from './PhonePage';

phone.provideLazily(() => protocolModules);
phone.provideDevices((owner, code) => makeDevice(owner, code));

/** The device in the visitor's hand: the one that the address names, if there is such a model. */
function firstDevice(): string {
  const { device } = parameters;
  try {
    if (device) return modelCode(modelByCode(device).modelName);
  } catch (error) {
    console.warn(error);
  }
  return 'ORB6';
}
const device = firstDevice();
linkFirstDevice(device);

// The app's window is the phone's screen, not the browser's.
const { size } = phone.port.window;
Dimensions.get = () => ({ ...size(), scale: devicePixelRatio, fontScale: 1 });

/** The app's part of the screen has no notch: it can draw at once, without measuring first. */
const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };

const root = document.getElementById('root');
if (!root) throw new Error('The page has no root element');
const KitPage = lazy(() => import('./KitPage'));
const PhoneFonts = afterApp(() => import('./PhoneFonts'));
const Loudspeaker = afterApp(() => import('./Loudspeaker'));
createRoot(root).render(
  <>
    <Suspense>
      <PhoneFonts phone={phone} />
      <Loudspeaker phone={phone} />
    </Suspense>
    {parameters.kit ? (
      <Suspense>
        <KitPage />
      </Suspense>
    ) : (
      <PhonePage phone={phone} device={device} panel={parameters.panel}>
        <SafeAreaInsetsContext value={NO_INSETS}>
          <App />
        </SafeAreaInsetsContext>
      </PhonePage>
    )}
  </>,
);
