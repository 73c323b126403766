import { lazy, type ReactNode, Suspense } from 'react';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { Frame } from './Frame';
import { pageStyle } from './pageStyle';

/** Comes after the phone: nobody waits for it. */
const Panel = lazy(() => import('./Panel'));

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
      <Frame phone={phone}>{children}</Frame>
      <Suspense>{panel && <Panel phone={phone} device={device} />}</Suspense>
    </main>
  );
}
