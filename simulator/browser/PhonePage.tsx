/*
 * Lays out the page: its style sheet, the phone's frame around the given children and, if asked
 * for, the panel. The panel's code loads lazily inside its own Suspense, so the phone is on screen
 * while the panel is still missing.
 */
import { type ReactNode, Suspense } from 'react';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { afterApp } from './afterApp';
import { Frame } from './Frame';
import { pageStyle } from './pageStyle';

const Panel = afterApp(() => import('./panel/Panel'));

interface Props {
  phone: SimulatedPhone;
  device: string;
  panel: boolean;
  children: ReactNode;
}

/** The phone, and beside it the hand that holds it. */
export function PhonePage({ phone, device, panel, children }: Props) {
  return (
    <main className={panel ? 'page with-panel' : 'page'}>
      <style>{pageStyle}</style>
      <Frame phone={phone} device={device}>
        {children}
      </Frame>
      <Suspense>{panel && <Panel phone={phone} device={device} />}</Suspense>
    </main>
  );
}
