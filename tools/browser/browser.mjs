/** A Chromium for browser tests: one on the PATH, or the one that arrives inside an npm package. */
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

function onPath() {
  const candidates = (process.env.PATH ?? '')
    .split(delimiter)
    .flatMap((folder) => NAMES.map((name) => join(folder, name)));
  return candidates.find((file) => {
    try {
      accessSync(file, constants.X_OK);
      return true;
    } catch {
      return false;
    }
  });
}

/** The packaged one is unpacked by the first call on a machine, which must be over before the next begins. */
export async function findBrowser() {
  const installed = onPath();
  if (installed) return { executablePath: installed };
  const { default: packaged } = await import('@sparticuz/chromium');
  return { executablePath: await packaged.executablePath(), packaged };
}

/** Pages that work `sideBySide` get a process each. `flags` go to its command line. */
export async function openBrowser({ sideBySide = false, flags = [] } = {}) {
  const { executablePath, packaged } = await findBrowser();
  if (!packaged) return chromium.launch({ executablePath, args: flags });
  // Its own flags imitate a graphics card, which takes several times the work of drawing without one.
  const args = packaged.args
    .filter((flag) => !/gpu|-gl=|angle|swiftshader/.test(flag))
    .filter((flag) => !sideBySide || flag !== '--single-process');
  return chromium.launch({ executablePath, args: [...args, '--disable-gpu', ...flags] });
}
