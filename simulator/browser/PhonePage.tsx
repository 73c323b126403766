import { lazy, type ReactNode, Suspense } from 'react';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { Frame } from './Frame';
import { pageStyle } from './pageStyle';

// Both come after the phone: nobody waits for them.
const Panel = lazy(() => import('./Panel'));
const PhoneFonts = lazy(() => import('./PhoneFonts'));

interface Props {
  phone: SimulatedPhone;
  device: string;
  panel: boolean;
  children: ReactNode;
}

/** The phone, and beside it the hand that holds it. */
export function PhonePage({ phone, device, panel, children }: Props) {
  return (
    <main className="page">
      <style>{pageStyle}</style>
      <Frame phone={phone} device={device}>
        {children}
      </Frame>
      <Suspense>
        <PhoneFonts phone={phone} />
      </Suspense>
      <Suspense>{panel && <Panel phone={phone} device={device} />}</Suspense>
    </main>
  );
}
