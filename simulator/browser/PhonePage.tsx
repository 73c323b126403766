import type { ReactNode } from 'react';
import type { SimulatedPhone } from '../phone/SimulatedPhone';
import { Frame } from './Frame';
import { Panel } from './Panel';
import { pageStyle } from './pageStyle';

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
      {panel && <Panel phone={phone} device={device} />}
    </main>
  );
}
