import type { PhoneState } from '../../phone/PhoneState';
import { playSeed } from './playSeed';
import { differences } from './world';

type Life = Awaited<ReturnType<typeof playSeed>>;

/** Runs seeds on one kind of phone, and keeps count of where they have been. */
export function monkeyOn(os: PhoneState['os']) {
  const reached = new Set<string>();
  let plain: Life | undefined;

  /** What the user did not mean and the app did all the same. */
  async function unaskedDeeds({ seed, blindTaps }: Life): Promise<string[]> {
    const deeds: string[] = [];
    for (const { number, told, world } of blindTaps) {
      const without = (await playSeed(seed, os, 'monkey', number)).blindTaps.at(-1);
      const done = differences(without?.world ?? {}, world);
      if (done.length > 0) deeds.push([`Unasked ${told}`, ...done].join('\n  '));
    }
    return deeds;
  }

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
      played.problems.push(...(await unaskedDeeds(played)));
      return played;
    },
    neverReached: () => plain?.allRoutes.filter((route) => !reached.has(route)) ?? [],
  };
}
