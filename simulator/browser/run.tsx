/** Draws the page: the simulated phone with the app inside it. */
import { lazy, Suspense } from 'react';
import { createRoot } from 'react-dom/client';
import { Dimensions } from 'react-native';
import { App } from '../../src/App';
import { makeDevice, protocolModules } from '../devices';
import { linkFirstDevice, parameters, phone } from './install';
import { PhonePage } from './PhonePage';

phone.provide(protocolModules);
phone.provideDevices(makeDevice);
linkFirstDevice();

// The app's window is the phone's screen, not the browser's.
const { size } = phone.port.window;
Dimensions.get = () => ({ ...size(), scale: devicePixelRatio, fontScale: 1 });

const root = document.getElementById('root');
if (!root) throw new Error('The page has no root element');
const KitPage = lazy(() => import('./KitPage'));
createRoot(root).render(
  parameters.kit ? (
    <Suspense>
      <KitPage />
    </Suspense>
  ) : (
    <PhonePage phone={phone} device={parameters.device} panel={parameters.panel}>
      <App />
    </PhonePage>
  ),
);
