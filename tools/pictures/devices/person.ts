/*
 * Models an ear and a head as fields of soft solids, which are melted together, hollowed out and
 * only then turned into a surface by `blob`. The ear is described once, as a right ear; the head
 * shrinks it and mirrors it for the other side, and the worn bud enlarges it.
 */
import { below, blob, carve, egg, type Field, hollow, limb, melt, rod } from '../render/blob.ts';
import { enlarge, join, mirror, place, type Solid } from '../render/solid.ts';
import { along, pose } from '../render/vector.ts';
import { type BudShape, bud } from './earbuds.ts';

/** A right ear seen from the side: x to the back of the head, y up, z away from it. */
function earField(): Field {
  const shell = egg([92, 140, 26], [8, 6, -6], 2.2);
  const lobe = egg([40, 44, 20], [-18, -122, 2]);
  const bowl = egg([46, 62, 34], [-14, -22, 26]);
  const groove = egg([34, 60, 20], [34, 66, 26]);
  const helix = limb(
    10,
    [
      [-38, 20, 10],
      [-62, 52, 18],
      [-58, 104, 22],
      [-8, 142, 24],
      [52, 128, 26],
      [90, 74, 28],
      [92, 6, 26],
      [64, -62, 22],
      [24, -108, 16],
      [-8, -130, 12],
    ],
    (t) => 17 - 4 * t,
  );
  const inner = limb(
    12,
    [
      [22, 92, 12],
      [38, 46, 20],
      [42, -10, 22],
      [20, -62, 20],
      [-14, -80, 16],
    ],
    () => 15,
  );
  const tragus = egg([18, 30, 20], [-58, -26, 14]);
  // The hollows are cut before the ridges are melted on; otherwise the groove would eat into
  // `inner` and the bowl into `tragus`, which lie partly within them.
  return melt(
    16,
    carve(12, carve(14, melt(24, shell, lobe), hollow(bowl)), hollow(groove)),
    helix,
    inner,
    tragus,
  );
}

export const ear = (): Solid => ({
  ...blob(earField(), [130, 190, 80], 'skin'),
  blockers: [],
});

/** A left ear with its bud, of whose tip nothing shows. */
export const wornBud = (shape: BudShape): Solid =>
  join(enlarge(ear(), 2.8), place(bud(shape, 'L'), pose({ turn: 8, nod: 4 }, [-42, -58, 92])));

/** A faceless head, as in a shop window, looking at the viewer. */
export function head(): Solid {
  const skull = egg([118, 132, 140], [0, 52, -16]);
  const face = egg([94, 126, 96], [0, -22, 32], 2.2);
  const chin = egg([46, 36, 40], [0, -128, 66]);
  const nose = rod([0, 24, 112], [0, -32, 134], 8, 15);
  const brow = rod([-40, 34, 98], [40, 34, 98], 20);
  const neck = rod([0, -110, -26], [0, -250, -40], 50, 60);
  const slope = (hand: number) => rod([hand * 30, -290, -46], [hand * 175, -350, -50], 62, 62);
  // The shoulders reach down to -412, their centre at -350 less the radius of 62, and are cut off
  // level at -352.
  const bust = carve(10, melt(70, neck, slope(-1), slope(1)), below([0, -1, 0], 352));
  const body = melt(46, melt(40, skull, face, chin, brow), bust);
  const whole = blob(melt(30, body, nose), [290, 440, 220], 'skin', 4);
  // At 0.36 the ear's half height of 140 shrinks to about 50.
  const right = place(enlarge(ear(), 0.36), along([0.93, 0, 0.37], [112, 4, -10]));
  // One ball of radius 90 replaces the blockers of the joined parts.
  return { ...join(whole, right, mirror(right)), blockers: [{ at: [0, 0, 0], radius: 90 }] };
}
