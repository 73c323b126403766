import { readdirSync, statSync } from 'node:fs';
import { join } from 'node:path';

const RUNS = 9;
const SCRIPTS = '_expo/static/js/web';

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

/** Milliseconds of script until the element stands there, in a browser that knows nothing yet. */
async function scriptTime(browser, address, element) {
  const context = await browser.newContext({ viewport: { width: 1200, height: 900 } });
  const page = await context.newPage();
  const session = await context.newCDPSession(page);
  await session.send('Performance.enable');
  await page.goto(address, { waitUntil: 'commit' });
  await page.locator(element).first().waitFor();
  const { metrics } = await session.send('Performance.getMetrics');
  await context.close();
  return metrics.find(({ name }) => name === 'ScriptDuration').value * 1000;
}

/** The script that the page itself names; what is loaded later does not count. */
function startScriptSize({ folder }) {
  const scripts = join(folder, SCRIPTS);
  const [entry] = readdirSync(scripts).filter((file) => /^index-.*\.js$/.test(file));
  return statSync(join(scripts, entry)).size;
}

export const figures = [
  {
    name: 'script time to the first screen, against a one-screen app',
    goal: 1.5,
    async measure({ browser, app, yardstick }) {
      const times = { app: [], yardstick: [] };
      for (let round = 0; round < RUNS; round += 1) {
        times.app.push(
          await scriptTime(browser, `${app.address}/?fresh=1`, '[data-testid$="id/Splash"]'),
        );
        times.yardstick.push(
          await scriptTime(browser, yardstick.address, '[data-testid="first-screen"]'),
        );
      }
      return median(times.app) / median(times.yardstick);
    },
  },
  {
    name: 'size of the start script, against that app’s',
    goal: 2.5,
    measure: async ({ app, yardstick }) => startScriptSize(app) / startScriptSize(yardstick),
  },
];
