import { useImperativeHandle, useRef } from 'react';
import { POP_MS, POP_SCALE, type PopProps, SWELL_MS } from './popRule';

const FRAMES = { scale: ['1', `${POP_SCALE}`, '1'], offset: [0, SWELL_MS / POP_MS, 1] };

// A layer of its own for good: making and dropping one for each pop costs more than the pop.
const style = { display: 'flex', willChange: 'scale' };

/** By the browser's own animations: those of the kit would draw the view anew in every frame. */
export function Pop({ ref, children }: PopProps) {
  const view = useRef<HTMLDivElement>(null);
  useImperativeHandle(ref, () => ({ play: () => view.current?.animate(FRAMES, POP_MS) }), []);
  return (
    <div ref={view} style={style}>
      {children}
    </div>
  );
}
