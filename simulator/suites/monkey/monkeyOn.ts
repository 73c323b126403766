import type { PhoneState } from '../../phone/PhoneState';
import { playSeed } from './playSeed';

/** Runs seeds on one kind of phone, and keeps count of where they have been. */
export function monkeyOn(os: PhoneState['os']) {
  const reached = new Set<string>();
  let plain: Awaited<ReturnType<typeof playSeed>> | undefined;

  return {
    async run(seed: number) {
      plain ??= await playSeed(1, os, 'plain');
      if (!plain.holdings) throw new Error(`Even a plain run fails: ${plain.problems}`);
      const played = await playSeed(seed, os, 'monkey');
      for (const route of played.routes) reached.add(route);
      for (const [name, count] of Object.entries(played.holdings ?? {})) {
        const more = count - (plain.holdings[name] ?? 0);
        if (more > 0) played.problems.push(`Left over: ${more} of ${name}`);
      }
      return played;
    },
    neverReached: () => plain?.allRoutes.filter((route) => !reached.has(route)) ?? [],
  };
}
