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

/** Pages that work `sideBySide` get a process each. `flags` go to its command line. */
export async function openBrowser({ sideBySide = false, flags = [] } = {}) {
  const installed = onPath();
  if (installed) return chromium.launch({ executablePath: installed, args: flags });
  const { default: packaged } = await import('@sparticuz/chromium');
  // Its own flags imitate a graphics card, which takes several times the work of drawing without one.
  const args = packaged.args
    .filter((flag) => !/gpu|-gl=|angle|swiftshader/.test(flag))
    .filter((flag) => !sideBySide || flag !== '--single-process');
  return chromium.launch({
    executablePath: await packaged.executablePath(),
    args: [...args, '--disable-gpu', ...flags],
  });
}
